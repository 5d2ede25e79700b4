/*
 * Finds out what the runner stands on by casting a ray down and turning the tag of what it hits
 * into a RunPositions value. The landing event calls UpdateGroundTag, and UpdateInAirRunPosition,
 * called in each running frame, marks him as in the air and asks again if he is grounded but still
 * marked so. Vehicle roofs go on to LandedOnTrain, which feeds the statistics and tasks.
 */
namespace Laneway;

public sealed partial class Running
{
    const int GrindedTrainsBufferSize = 5;

    /// <summary>Roofs that already count as ridden over by board.</summary>
    readonly Queue<Collider> GrindedTrains = [];

    /// <summary>What he has landed on.</summary>
    void UpdateGroundTag(Node characterTransform)
    {
        // Begins one unit above his position, so that the ray starts over the surface at his feet;
        // he himself is left out of the cast.
        var from = characterTransform.Position + Vector3.UnitY;
        if (!Physics.RayCast(from, -Vector3.UnitY, float.MaxValue, out var hit, characterTransform))
            return;
        RunPositions? landed = hit.Collider.Node.Tag switch
        {
            "Ground" => RunPositions.ground,
            "Station" => RunPositions.station,
            "HitFlowerBed" => RunPositions.flowerBed,
            "HitTrain" => RunPositions.train,
            "HitMovingTrain" => RunPositions.movingTrain,
            "HitBus" => RunPositions.bus,
            "HitMovingBus" => RunPositions.movingBus,
            "HitCar" => RunPositions.car,
            "HitMovingCar" => RunPositions.movingCar,
            _ => null,
        };
        // An unknown tag keeps the old value; if that is air, UpdateInAirRunPosition asks again in
        // the next frame.
        currentRunPosition = landed ?? currentRunPosition;
        // Takes in buses and cars too, by the order of the enum; null fails the test.
        if (landed is >= RunPositions.train and <= RunPositions.movingCar)
            LandedOnTrain(hit.Collider);
    }

    void LandedOnTrain(Collider trainCollider)
    {
        if (character.helmet.IsActive && !GrindedTrains.Contains(trainCollider))
        {
            if (GrindedTrains.Count > GrindedTrainsBufferSize)
                GrindedTrains.Dequeue();
            GrindedTrains.Enqueue(trainCollider);
            stats.grindedTrains++;
        }
        // Counts each landing, with or without the board, even on a roof already in the queue.
        TasksManager.Instance.PlayerDidThis(TaskTarget.LandOnTrainInRow, 1);
    }

    void UpdateInAirRunPosition()
    {
        if (!characterController.Grounded)
            currentRunPosition = RunPositions.air;
        // who rolls off a roof lands without a word
        else if (currentRunPosition == RunPositions.air && character.IsGrounded.Value)
            UpdateGroundTag(character.Node);
    }
}
