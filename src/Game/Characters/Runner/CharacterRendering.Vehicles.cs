namespace Laneway;

public sealed partial class CharacterRendering
{
    /// <summary>He rides it: his clips are those of the board until he gets off.</summary>
    Node? currentHelmet;

    /// <summary>Moves with him; none on a rigid board.</summary>
    HelmetRendering? helmetRendering;

    /// <summary>Which lane's floating planks carry him.</summary>
    readonly bool[] waterBoards = new bool[3];

    bool IsOnWaterBoard => waterBoards.Contains(true);

    void ListenToVehicles()
    {
        helmet.OnSwitchToHelmet += OnSwitchToHelmet;
        helmet.OnEndHelmet += OnSwitchToRunning;
        helmet.OnRun += () => Fade(Act.Run, .3f);
        raft.OnSwitchToRoft += OnSwitchToRaft;
        raft._OnEndRaft += OnEndRaft;
        SuperShoes.Instance.OnSwitchToSuperShoes += OnSwitchToSuperShoes;
        SuperShoes.Instance.SuperShoesOnStop += OnSwitchToSuperShoes;
        WaterBoard.GetOnWaterBoard += OnGetOnWaterBoard;
        WaterBoard.GetOffWaterBoard += OnGetOffWaterBoard;
    }

    /// <summary>On foot, in whatever shoes and on whatever ground.</summary>
    void OnSwitchToRunning()
    {
        currentHelmet = null;
        helmetRendering = null;
        animations.Use(ClipSets.defaultAnimations);
        if (SuperShoes.Instance.IsActive)
            animations.Use(ClipSets.SuperShoesAnimations);
        else if (IsOnWaterBoard)
            animations.Use(ClipSets.WaterBoardAnimations);
    }

    void OnSwitchToHelmet(Node? board)
    {
        currentHelmet = board;
        helmetRendering = board?.Get<HelmetRendering>();
        animations.Use(ClipSets.Riding(board?.Name));
        Fade(Act.GetOn, .1f);
        hangtimeAnimation = animations.GetRandomAnimationName(Act.Hangtime);
        if (character.IsFalling || character.IsJumping)
            Fade(hangtimeAnimation, .2f);
        else
            Queue(Act.Run, .2f);
    }

    void OnSwitchToRaft(Node model)
    {
        helmetRendering = model.Get<HelmetRendering>();
        animations.Use(ClipSets.Raft);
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
            OnSwitchToHelmet(currentHelmet);
        else
            OnSwitchToRunning();
    }

    void OnSwitchToSuperShoes()
    {
        if (currentHelmet is not null)
            return;
        OnSwitchToRunning();
        if (!character.IsRolling)
            OnRun();
    }

    void OnGetOnWaterBoard(int lane)
    {
        if (character.IsStumbling)
            character.StopStumble();
        waterBoards[lane] = true;
        if (currentHelmet is not null)
            return;
        animations.Use(ClipSets.WaterBoardAnimations);
        Fade(Act.Run, .1f);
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
