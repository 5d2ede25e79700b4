namespace Laneway;

/// <summary>Makes the models of boards: below a runner, in lists and on their own.</summary>
public sealed class HelmetModelPreviewFactory : Component
{
    const string Models = "Models/Boards/";

    /// <summary>Where the thrusters end.</summary>
    static readonly Vector3[] thrusters = [new(-1, -.9f, -5.3f), new(1, -.9f, -5.3f)];

    /// <summary>Kept for the moment when the player gets on.</summary>
    Model? prepared;

    /// <summary>Has the board made that will be ridden; the one before it is let go.</summary>
    public void PrepareHelmet(Helmets.HelmType oldType) =>
        Load(HelmetManager.Instance.CurrentlyEquippedHelmet, (_, model) => prepared = model);

    /// <summary>The board that the player rides; none when it cannot be had.</summary>
    public void GetHelmet(Action<Node?> done)
    {
        var name = NameOf(HelmetManager.Instance.CurrentlyEquippedHelmet);
        if (name is not null)
            prepared = Catalog.Model(Models + name);
        var board = name is null ? null : Make(name, prepared);
        if (Helmets.helmData.GetValueOrDefault(HelmetManager.Instance.CurrentlyEquippedHelmet).effect)
            foreach (var thruster in thrusters)
                board?.Add(new Node("Trail", thruster)
                {
                    new Trail { Width = .9f, EndWidth = .15f, Seconds = .24f, Color = Tint.Of(0xFFF3A0), EndColor = Tint.Of(0xFF8AD8, 0) },
                });
        done(board);
    }

    /// <summary>Puts a board below somebody in a menu.</summary>
    /// <param name="updateAnimation">He gets on and rides it.</param>
    public void ChangeHelmet(Helmets.HelmType helmType, CharacterModel rider, bool updateAnimation) =>
        Load(helmType, (name, model) =>
        {
            if (!rider.Node.Exists())
                return;
            var board = Make(name, model);
            rider.SetNewHelmet(board, Helmets.helmData[helmType].useSuperShoes);
            board.Get<ClipPlayer>()?.RealTime = rider.characterAnimation.RealTime;
            if (!updateAnimation)
                return;
            rider.StopIdleAnimations();
            Ride(rider.characterAnimation, board);
        });

    /// <summary>In a cell of a list.</summary>
    public void GetHelmetModelForScroll(string modelName, Node parent, Action<Node>? callback = null) =>
        World.LoadModel(Models + modelName, model =>
        {
            if (model is null || !parent.Exists())
                return;
            var board = new Node(modelName) { new Renderer(Models + modelName) { Model = model } };
            board.LocalRotation = GetHelmetDefaultRotation(modelName);
            board.LocalPosition = new(0, HelmetModelMenuData.Of(modelName).menuYPos, 0);
            parent.Add(board);
            board.SetLayer(parent.Layer);
            callback?.Invoke(board);
        });

    /// <summary>On its own, below a new object that the caller hangs up.</summary>
    public void GetHelmetModelForScrollView(string modelName, Action<Node> callback)
    {
        var place = new Node("Helmet: " + modelName);
        GetHelmetModelForScroll(modelName, place, _ => callback(place));
    }

    public Quaternion GetHelmetDefaultRotation(string modelName) => Angles.ToQuaternion(HelmetModelMenuData.Of(modelName).eulerAngles);

    /// <summary>Takes a board away that it has made.</summary>
    public void UnLoadTemplate(Node board, bool force = false) => board.Destroy();

    void Load(Helmets.HelmType board, Action<string, Model?> done)
    {
        if (NameOf(board) is { } name)
            World.LoadModel(Models + name, model => done(name, model));
        else if (board != Helmets.HelmType.notset)
            World.Log.Error($"could not find sample character model for '{board}'.");
    }

    static string? NameOf(Helmets.HelmType board) => Helmets.helmData.GetValueOrDefault(board).helmModelName;

    static Node Make(string name, Model? model)
    {
        var board = new Node(name) { new Renderer(Models + name) { Model = model } };
        if (model is not null)
            HelmetRendering.Fit(board, model);
        return board;
    }

    /// <summary>As in a run: on some boards one sits.</summary>
    void Ride(ClipPlayer rider, Node board)
    {
        var clips = ClipSets.Riding(board.Name);
        var getOn = clips[Act.GetOn][0];
        var ride = clips[Act.Run][0];
        rider.Add(getOn, Catalog.Clip("Clips/" + getOn)!);
        rider.Add(ride, Catalog.Clip("Clips/" + ride)!);
        rider.Play(getOn);
        rider.Queue(ride, .2f);
        board.Get<HelmetRendering>()?.Play(getOn);
        board.Get<HelmetRendering>()?.Queue(ride, .2f);
    }
}
