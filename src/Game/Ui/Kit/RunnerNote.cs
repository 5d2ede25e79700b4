using static Engine.Canvas;

namespace Laneway;

/// <summary>A small popup for which a runner speaks: he stands in a light of his own, below are a few words and what to do.</summary>
static class RunnerNote
{
    /// <param name="stage">Who stands there is put there as the popup shows.</param>
    /// <param name="parts">Below the view, from 600 on.</param>
    public static Node Build(string name, UIBaseScreen popup, string view, out Label title, out Node stage, params ReadOnlySpan<Node> parts)
    {
        stage = new("Stage", At(360, 540));
        return Kit.Popup(
            name,
            popup,
            [
                Kit.Panel(Kit.In(24, 196, 672, 790), new(672, 790), 56),
                Kit.Ribbon(out title, At(360, 200), new(470, 90), 46),
                Kit.Box("view/" + view, At(360, 424), new(608, 312)),
                stage,
                .. parts,
                Kit.Close(out _, At(676, 212)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
            ]);
    }

    public static void Present(this Node stage, Characters.CharacterType who, string clip) =>
        stage.Put(Kit.Box("podium/sky", default, new(280, 78)), Kit.Runner(who.ToString(), new(0, 6, 0), 16.5f, clip, room: 244));
}
