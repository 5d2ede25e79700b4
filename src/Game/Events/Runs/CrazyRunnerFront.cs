namespace Laneway;

/// <summary>Stands for the menu in an event's street: as it comes the run begins.</summary>
public sealed class CrazyRunnerFront : UIBaseScreen
{
    public const string Name = "FrontUI_CrazyRunner";

    public override void Show()
    {
        base.Show();
        InitAssets.Instance.SetCharacterShadowLight(InitAssets.MenuLight);
        StartRoutine(Begin());
    }

    /// <summary>The screen of the run follows when this one is there.</summary>
    static Steps Begin()
    {
        yield return Wait.Frame;
        CrazyRunner.Instance.StartGame();
    }

    /// <summary>The template "Prefabs/screens/FrontUI_CrazyRunner".</summary>
    public static Node Build() => new(Name) { new Panel(), new CrazyRunnerFront() };
}
