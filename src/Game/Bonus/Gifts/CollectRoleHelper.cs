namespace Laneway;

/// <summary>The way to the swap shop, while a collection is on.</summary>
public sealed class CollectRoleHelper : IFrontUiPosContoller
{
    Countdown timeLbl = null!;
    Sprite icon = null!;
    CollectUpgradeManager.Pack? Pack;

    public override bool getActive()
    {
        var before = Pack;
        Pack = CollectUpgradeManager.Instance.GetActiveRolePack();
        if (Pack is not null && Pack != before)
        {
            timeLbl.End = Pack.endPackTime;
            icon.Name = CollectUpgradeManager.GetCollect(Pack.title)!.Sprite;
        }
        return Pack is not null;
    }

    public static CollectRoleHelper Build(Vector3 at)
    {
        var helper = new CollectRoleHelper();
        var picture = Kit.Icon(out helper.icon, "lollipop", new(0, 4, 0), 66);
        Kit.Pressable(out _, "Collection", "square", "leaf", at, new(104), picture)
            .With(Countdown.OnEdge(out helper.timeLbl))
            .With(helper)
            .With(new MyAniButton
            {
                screenChangeType = UIButtonChangeScreen.ScreenChangeType.PushPopup,
                ScreenNameToOpen = "ActiviteCollectionPopup",
            });
        return helper;
    }
}
