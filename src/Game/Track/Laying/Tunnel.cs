namespace Laneway;

/// <summary>A stretch through a tunnel or on stairs: camera, light and the runner's ways to move follow it.</summary>
public sealed partial class Tunnel : Component
{
    const float Sewer = .2f;
    const float Underground = .5f;
    const float Shadow = .5f;

    public TunnelType type;

    /// <summary>Height won per unit of way. Foot and top of stairs give it, and the length, where both are set.</summary>
    public float slope = 1;
    public Node? start;
    public Node? end;

    /// <summary>Up to here it grows dark on the way down, from here on bright on the way up. Stairs without it stay in the open.</summary>
    public Node? fadeInOut;

    float tunnelLength;
    bool inTunnel;

    static float RunnerZ => Character.Instance.Node.Position.Z;

    static IStairWay State => MineCar.Instance.isActive ? MineCar.Instance : Running.Instance;

    /// <summary>How high the way is, so far from its start.</summary>
    public float GetYFromZ(float z) => z < tunnelLength ? (start?.Position.Y ?? 0) + GetDeltaY(z) : GetEndY();

    public float GetDeltaY(float way) => slope * way;

    public float GetEndY() => end?.Position.Y ?? 0;

    protected override void Wake()
    {
        tunnelLength = Node.Get<Collider>()!.Bounds.Size.Z;
        if (start is null || end is null)
            return;
        var way = end.Position - start.Position;
        tunnelLength = way.Z;
        slope = way.Y / way.Z;
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Node.Tag != "Player")
            return;
        inTunnel = true;
        switch (type)
        {
            case TunnelType.Tunnel:
                State.StartTunnel(tunnelLength);
                break;
            case TunnelType.Upstair:
                State.StartUpstair(tunnelLength, slope);
                Fade(Underground, 1, fadeInOut, end);
                break;
            case TunnelType.Downstair:
                State.StartDownstair(tunnelLength, slope);
                if (!MineCar.Instance.isActive)
                    Fade(1, Underground, start, fadeInOut);
                InitAssets.Instance.SetCharacterShadowColor(0);
                break;
            case TunnelType.CitytoSewer:
                Running.Instance.StartDownstair(tunnelLength, slope);
                Fade(1, Sewer, start, fadeInOut);
                InitAssets.Instance.RetSetSihouette();
                InitAssets.Instance.SetCharacterShadowColor(0);
                break;
            case TunnelType.SewertoCity:
                Running.Instance.StartUpstair(tunnelLength, slope);
                TrackController.Instance.SetSkyBg(Sewer);
                Fade(Sewer, 1, fadeInOut, end);
                break;
        }
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Node.Tag != "Player")
            return;
        inTunnel = false;
        switch (type)
        {
            case TunnelType.Upstair:
                State.EndUpstair();
                break;
            case TunnelType.Downstair:
                InitAssets.Instance.SetCharacterShadowColor(Shadow);
                State.EndDownstair();
                break;
            case TunnelType.CitytoSewer:
                Running.Instance.EndDownstair();
                InitAssets.Instance.SetCharacterShadowColor(Shadow);
                break;
            case TunnelType.SewertoCity:
                Running.Instance.EndUpstair();
                break;
        }
    }

    void Fade(float from, float to, Node? first, Node? last)
    {
        StopRoutines();
        if (first is not null && last is not null)
            StartRoutine(FadeOnTheWay(from, to, first.Position.Z, last.Position.Z));
    }

    /// <summary>
    /// Sky and fog change with the runner's way. Who is back before its beginning has started a new run, in full light; so is who flies.
    /// </summary>
    Steps FadeOnTheWay(float from, float to, float first, float last)
    {
        while (inTunnel && RunnerZ < first)
            yield return Wait.Frame;
        for (var share = 0f; share < 1 && RunnerZ >= first && !Game.Instance.IsInFlypackMode;)
        {
            share = inTunnel ? pMath.Lerp(first, last, RunnerZ, 0, 1) : 1;
            InitAssets.Instance.ApplySkyFogRate(float.Lerp(from, to, Ease.InOut(share)));
            yield return Wait.Frame;
        }
    }
}
