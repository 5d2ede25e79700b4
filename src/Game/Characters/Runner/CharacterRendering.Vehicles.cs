namespace Laneway;

public sealed partial class CharacterRendering
{
    /// <summary>Moves with him; none on a rigid board.</summary>
    HelmetRendering? helmetRendering;

    /// <summary>Which lane's floating planks carry him.</summary>
    readonly bool[] waterBoards = new bool[3];

    bool IsOnWaterBoard => waterBoards.Contains(true);

    void ListenToVehicles()
    {
        helmet.OnSwitchToHelmet += _ => OnSwitchToHelmet();
        helmet.OnEndHelmet += OnSwitchToRunning;
        helmet.OnRun += () => ChangeStride(.3f);
        raft.OnSwitchToRoft += _ => OnSwitchToRaft();
        raft._OnEndRaft += OnEndRaft;
        SuperShoes.Instance.OnSwitchToSuperShoes += OnSwitchToSuperShoes;
        SuperShoes.Instance.SuperShoesOnStop += OnSwitchToSuperShoes;
        WaterBoard.GetOnWaterBoard += OnGetOnWaterBoard;
        WaterBoard.GetOffWaterBoard += OnGetOffWaterBoard;
    }

    /// <summary>The clips of what carries him now: a raft, a board, or his feet, in whatever shoes and on whatever ground.</summary>
    void OnSwitchToRunning()
    {
        var ride = raft.IsActive ? characterModel.currentRaft : helmet.IsActive ? characterModel.currentHelmet : null;
        helmetRendering = ride?.Get<HelmetRendering>();
        animations.Use(ClipSets.defaultAnimations);
        if (raft.IsActive)
            animations.Use(ClipSets.Raft);
        else if (helmet.IsActive)
            animations.Use(ClipSets.Riding(ride?.Name));
        else if (SuperShoes.Instance.IsActive)
            animations.Use(ClipSets.SuperShoesAnimations);
        else if (IsOnWaterBoard)
            animations.Use(ClipSets.WaterBoardAnimations);
    }

    /// <summary>On with the stride that counts now. A roll lasts as long as its clip, and leads to it by itself.</summary>
    void ChangeStride(float fade)
    {
        if (!character.IsRolling)
            Fade(Act.Run, fade);
    }

    void OnSwitchToHelmet()
    {
        OnSwitchToRunning();
        hangtimeAnimation = animations.GetRandomAnimationName(Act.Hangtime);
        if (character.IsRolling || raft.IsActive)
            return;
        Fade(Act.GetOn, .1f);
        if (character.IsFalling || character.IsJumping)
            Fade(hangtimeAnimation, .2f);
        else
            Queue(Act.Run, .2f);
    }

    void OnSwitchToRaft()
    {
        OnSwitchToRunning();
        Fade(Act.GetOn, .2f);
        Queue(Act.Run, .2f);
    }

    /// <summary>He hops off.</summary>
    void OnEndRaft()
    {
        GoOnAsBefore();
        OnJump();
    }

    /// <summary>What carried him is gone: back onto the board, if he has one, or to his feet.</summary>
    void GoOnAsBefore()
    {
        if (helmet.IsActive)
            OnSwitchToHelmet();
        else
            OnSwitchToRunning();
    }

    void OnSwitchToSuperShoes()
    {
        if (helmet.IsActive || raft.IsActive)
            return;
        OnSwitchToRunning();
        OnRun();
    }

    void OnGetOnWaterBoard(int lane)
    {
        if (character.IsStumbling)
            character.StopStumble();
        waterBoards[lane] = true;
        if (helmet.IsActive)
            return;
        animations.Use(ClipSets.WaterBoardAnimations);
        ChangeStride(.1f);
    }

    void OnGetOffWaterBoard(int lane)
    {
        waterBoards[lane] = false;
        // he may have drowned on the way, or fly
        if (helmet.IsActive || !game.IsInRunningMode)
            return;
        OnSwitchToRunning();
        OnRun();
    }
}
