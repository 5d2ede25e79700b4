namespace Laneway;

/// <summary>Comes the other way round half the time.</summary>
public sealed class Mirror : BaseO
{
    Node[] children = [];

    protected override void Wake()
    {
        children = [.. Node.Children];
        base.Wake();
    }

    public override void OnActivate()
    {
        if (World.Random.Next(2) == 0)
            foreach (var child in children)
                child.LocalPosition *= new Vector3(-1, 1, 1);
    }
}
