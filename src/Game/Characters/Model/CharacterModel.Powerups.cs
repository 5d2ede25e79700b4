namespace Laneway;

partial class CharacterModel
{
    /// <summary>The magnet in his hand, the waves around it, and the one on the mine's cart.</summary>
    public Node meshCoinMagnet = new("Magnet");
    public Node coinMagnetPs = new("MagnetWaves");
    public Node meshMineCoinMagnet = new("CartMagnet");
    public Node mineCar = new("Cart");
    public Particles mineCarLandingParticle = null!;
    public Node meshFlypack = new("Flypack");

    /// <summary>Where the flypack's fire comes out.</summary>
    public Node flypackCloudPosition = new("Nozzles");

    /// <summary>One on each foot.</summary>
    public Node[] meshSuperShoes = [];

    /// <summary>Where a board hangs.</summary>
    public Node helmetRoot = new("Board");
    public Node raftRoot = new("Raft");

    public Node? currentHelmet { get; private set; }
    public Node? currentRaft { get; private set; }

    /// <summary>Brings the board that the player rides; none when it cannot be had.</summary>
    public void AddHelmetModel(Action<Node?>? callback)
    {
        currentHelmet = null;
        HelmetModelPreviewFactory.Instance.GetHelmet(board =>
        {
            currentHelmet = board;
            if (board is not null)
                Hang(board, helmetRoot);
            callback?.Invoke(board);
        });
    }

    /// <summary>Puts him on another board.</summary>
    public void SetNewHelmet(Node board, bool superShoes)
    {
        currentHelmet.OrNone()?.Destroy();
        currentHelmet = board;
        Hang(board, helmetRoot);
        board.SetLayer(Node.Layer);
        showSuperShoes(superShoes);
    }

    public void SetRaft(Node raft)
    {
        currentRaft = raft;
        Hang(raft, raftRoot);
    }

    public void RemoveRaft()
    {
        currentRaft?.Active = false;
        currentRaft = null;
    }

    public void showSuperShoes(bool show)
    {
        foreach (var shoe in meshSuperShoes)
        {
            shoe.Active = show;
            shoe.Get<ClipPlayer>()!.Stop();
            shoe.Get<Renderer>()!.Materials[0]["_Factor"] = 1;
        }
    }

    /// <summary>They are about to end: they flicker.</summary>
    public void showSuperShoesShanGuang()
    {
        foreach (var shoe in meshSuperShoes)
            shoe.Get<ClipPlayer>()!.Play();
    }

    static void Hang(Node thing, Node place)
    {
        place.Add(thing);
        thing.LocalPosition = default;
        thing.LocalRotation = Quaternion.Identity;
        thing.LocalScale = Vector3.One;
        thing.Active = true;
    }
}
