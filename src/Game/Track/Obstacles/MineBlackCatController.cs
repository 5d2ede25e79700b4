namespace Laneway;

/// <summary>
/// A black cat blows up the way of the carts. Another camera shows it, and the runner cannot steer until a jump has carried him into a new
/// cart.
/// </summary>
public sealed partial class MineBlackCatController : BaseO
{
    static readonly Quaternion toRunner = Angles.ToQuaternion(new(0, 180, 0));

    public Camera? cameraBC;
    public AnimationAndClips? charAni;
    public AnimationAndClips? boomAni;
    public Particles[] particleSystems = [];

    /// <summary>The scene begins some seconds before the runner is here.</summary>
    public bool hide;
    public float interval = 1.5f;

    /// <summary>The object stands the other way round.</summary>
    public bool hasTurnZ_180;
    public BoxCollider? boxCollider;
    public bool IsBalckCat;
    public Node? blackCatTrans;

    /// <summary>So many seconds it runs along after its deed.</summary>
    public float hideBlackCatTime = 4;

    /// <summary>What the explosion leaves.</summary>
    public Node? boomCopy;

    /// <summary>One cart for each lane, before a descent.</summary>
    public Node[] mineCarObj = [];

    Vector3 blackOriPos;
    Area window;

    protected override void Wake()
    {
        boxCollider ??= Node.Get<BoxCollider>();
        blackOriPos = blackCatTrans?.LocalPosition ?? default;
        window = cameraBC?.Viewport ?? default;
        cameraBC?.Enabled = false;
        base.Wake();
    }

    /// <summary>A run that ends before the cat is gone takes its picture along.</summary>
    public override void OnDeactivate()
    {
        StopRoutines();
        cameraBC?.Enabled = false;
    }

    public override void OnActivate()
    {
        OnDeactivate();
        foreach (var cart in mineCarObj)
            cart.Active = true;
        if (boxCollider is null)
            return;
        MineCar.Instance.IntoNewCar = false;
        if (IsBalckCat)
        {
            PutCatBack();
            boomCopy?.Active = false;
            boomAni?.curAnimation.Node.Active = true;
        }
        if (hide)
            boxCollider.Center = boxCollider.Center with { Z = (hasTurnZ_180 ? interval : -interval) * Game.Instance.currentLevelSpeed };
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Node.Tag != "Player")
            return;
        MineCar.Instance.IntoNewCar = true;
        cameraBC?.Viewport = CameraState.Inset(window);
        cameraBC?.Enabled = true;
        StartRoutine(Cat());
        StartRoutine(Explosion());
        foreach (var particles in particleSystems)
            particles.Play();
        AudioPlayer.Instance.PlaySound("mine_boss");
    }

    /// <summary>Only that in the runner's lane stays: the camera would sink through the others.</summary>
    public void HideMineCar()
    {
        for (var i = 0; i < mineCarObj.Length; i++)
            mineCarObj[i].Active = i == Character.Instance.TrackIndex;
    }

    Steps Cat()
    {
        yield return Wait.For(PlayInTurn(charAni));
        cameraBC?.Enabled = false;
        if (blackCatTrans is null)
            yield break;
        blackCatTrans.LocalRotation = Quaternion.Identity;
        var way = 0f;
        for (var time = 0f; time < hideBlackCatTime; time += Clock.Delta)
        {
            way += Game.Instance.currentLevelSpeed * Clock.Delta;
            blackCatTrans.LocalPosition = blackOriPos + new Vector3(0, 0, way);
            yield return Wait.Frame;
        }
        PutCatBack();
    }

    Steps Explosion()
    {
        yield return Wait.For(PlayInTurn(boomAni));
        boomCopy?.Active = true;
        boomAni?.curAnimation.Node.Active = false;
    }

    Steps PlayInTurn(AnimationAndClips? chain)
    {
        yield return Wait.Frame;
        foreach (var clip in chain?.clips ?? [])
        {
            chain!.curAnimation.Fade(clip);
            yield return Wait.Seconds(chain.curAnimation[clip].Length);
        }
    }

    void PutCatBack()
    {
        blackCatTrans?.LocalPosition = blackOriPos;
        blackCatTrans?.LocalRotation = toRunner;
    }
}
