/*
 * Checks which pieces TrackController lays and where. Most tests hand their own pieces to a
 * TestRun, which makes them the stock of the street, then either let the runner run or call the
 * laying methods directly. The controller keeps trackPieceZ, the place where the next piece
 * begins, and activeTrackPieces, the pieces now laid, and the tests read both. A piece is one node
 * that is moved when it is used again, so its changing Z tells how often it was laid.
 */
using static Tests.TestRun;

namespace Tests;

/// <summary>Which piece of track comes next.</summary>
public sealed class LayingTests
{
    /// <summary>
    /// In units of Z; both the floor and zSize use it, so that pieces laid end to end leave no gap
    /// to fall through.
    /// </summary>
    const float Length = 300;

    static TrackController Track => TrackController.Instance;

    /// <summary>
    /// Made 1000 below the street, where it is out of the way until it is laid. The floor is 10
    /// thick around Y -5, so its top is at 0, and 60 wide for the three lanes.
    /// </summary>
    static Node Piece(string name, int probability = 1, bool changeCityOnce = false) =>
        new(name, at: new(0, -1000, 0))
        {
            new TrackPiece { zSize = Length, zMinimum = 1, probability = probability, changeCityOnce = changeCityOnce },
            Box("Floor", "Ground", new(0, -5, Length / 2), new(60, 10, Length), Layers.Default),
        };

    /// <summary>The street has neither chests nor a way to another stretch.</summary>
    [Fact]
    public void TheStreetGoesOnWhenWhatMustComeIsNotThere()
    {
        using var run = new TestRun(speed: 220);
        // A change of stretch is due after 1000, long before the 6000 he has to run.
        Track.GetCurrentSubScene()!.maxLength = 1000;
        // It ends early if less than 600 is laid ahead of him, and the next check tells which of
        // the two it was. At 220 the 40 seconds allow 8800 units.
        Assert.True(run.World.RunUntil(() => run.Place.Z > 6000 || Track.trackPieceZ < run.Place.Z + 600, 40));
        Assert.Equal((true, true), (run.Place.Z > 6000, run.OnGround));
    }

    [Fact]
    public void ANewStretchBringsItsSong()
    {
        var way = Piece("Way");
        way.Get<TrackPiece>()!.trackPieceType = TrackPieceType.SubsceneTransition;
        using var run = new TestRun(pieces: [way, Piece("Plain"), Piece("Plain")]);
        // Laid by hand, so the test does not depend on when the street would choose it.
        Track.LayTrackPiece(way.Get<TrackPiece>()!);
        Track.GetCurrentSubScene()!.mainMusic = "next street"; // the plain one follows itself
        Assert.True(run.World.RunUntil(() => run.Place.Z > way.Position.Z + Length));
        // The song is started once, even though he has run the whole length of the piece.
        Assert.Equal(["next street"], run.Loops);
    }

    /// <summary>Two long flights lead past the places of two chests, and a stretch has only one.</summary>
    [Fact]
    public void TheStreetHasNoHoleWhereTwoChestsAreDue()
    {
        var chest = Piece("Chest");
        chest.Get<TrackPiece>()!.trackPieceType = TrackPieceType.Chest;
        var flight = Piece("Flight");
        flight.Get<TrackPiece>()!.trackPieceType = TrackPieceType.Jetpack;
        // Only the length that is reckoned with grows, not the floor; nobody runs here, as the
        // loop passes places of its own.
        flight.Get<TrackPiece>()!.zSize = 12_000;
        using var run = new TestRun(pieces: [chest, flight, .. Enumerable.Range(0, 7).Select(static _ => Piece("Plain"))]);
        Track.LayTrackPiece(flight.Get<TrackPiece>()!);
        var places = new HashSet<float>();
        // Starts 500 before the end of what is laid, so that the flight is followed by new pieces,
        // and goes on in steps of 100.
        for (var z = Track.trackPieceZ - 500; z < 16_000; z += 100)
        {
            Track.LayTrackPieces(z);
            places.Add(chest.Position.Z);
            // Pairs each piece with the one after it: where one ends the next must begin exactly.
            foreach (var (piece, next) in Track.activeTrackPieces.Zip(Track.activeTrackPieces.Skip(1)))
                Assert.Equal(piece.Node.Position.Z + piece.zSize, next.Node.Position.Z);
        }
        // The set keeps a place once however often it is seen, so 2 means that the one chest was
        // moved and not laid twice at the same spot.
        Assert.Equal(2, places.Count);
    }

    /// <summary>They come in their order, and a last one ends them.</summary>
    [Fact]
    public void AWayFromOneKindOfStreetToAnotherIsLaidInOrder()
    {
        string[] names = ["First", "Second", "Third"];
        var pieces = names.Select(static name => Piece(name)).Append(Piece("End")).ToArray();
        foreach (var (place, piece) in pieces.Index())
        {
            piece.Get<TrackPiece>()!.trackPieceType = TrackPieceType.Transition;
            // The order is set by zMinimum: 0, 1 and 2 for the names, 3 for the end, which gets
            // its own type below.
            piece.Get<TrackPiece>()!.zMinimum = place;
        }
        pieces[^1].Get<TrackPiece>()!.trackPieceType = TrackPieceType.TransitionEnd;
        using var run = new TestRun(pieces: [.. pieces, .. Enumerable.Range(0, 7).Select(static _ => Piece("Plain"))]);
        // Kept before laying, so that pieces already on the street can be left out of the
        // comparison.
        var start = Track.trackPieceZ;
        Track.LayTransitionPieces(start);
        Track.LayTransitionEndPeice();
        Assert.Equal(
            [.. names, "End"],
            Track.activeTrackPieces.Where(piece => piece.Node.Position.Z >= start).Select(static piece => piece.Node.Name));
    }

    [Fact]
    public void WhatComesOnceInACityComesAgainInTheNextRun()
    {
        // With 30 against seven times 1 it would come again and again if the limit did not hold.
        var rare = Piece("Rare", probability: 30, changeCityOnce: true);
        using var run = new TestRun(speed: 220, pieces: [rare, .. Enumerable.Range(0, 7).Select(static _ => Piece("Plain"))]);
        Assert.Equal(1, Count());
        run.Game.StartTopMenu();
        run.World.Run(1);
        run.Game.StartGame();
        Assert.Equal(1, Count());

        int Count()
        {
            HashSet<float> places = [];
            // Reckoned from now, so that the second call also watches a full 20 seconds, about
            // 4400 units at speed 220.
            var end = run.World.Clock.Now + 20;
            while (run.World.Clock.Now < end)
            {
                run.World.Step();
                if (Track.activeTrackPieces.Contains(rare.Get<TrackPiece>()!))
                    places.Add(rare.Position.Z);
            }
            return places.Count;
        }
    }
}
