/*
 * Builds the node tree that is shown while the game loads. Build lines up the global helpers first
 * and puts the loading screen last. LoadingScreen makes its widgets before the LoadScene
 * component, because that component is handed the slider, the tip label and the sparkle node as
 * direct references. Runner and Sparkle supply the figure and the icons around it.
 */
using Art;

namespace Laneway;

/// <summary>The first picture: the hero runs while the game loads.</summary>
static class StartScene
{
    /// <summary>
    /// The query is lazy: Cities.All is filtered when Build spreads it into citiesScenename, and
    /// again on each further Build.
    /// </summary>
    static readonly IEnumerable<string> towns = Cities.All.Where(static city => !city.IsForEvents).Select(static city => city.Name);

    public static Node Build() =>
        new("Start")
        {
            new Node("GlobalInit") { new GlobalInit { citiesScenename = [.. towns] } },
            new Node("ServeTimeUpdate") { new ServeTimeUpdate() },
            new Node("SecondManager") { new SecondManager() },
            new Node("CountryCodeUpdate") { new CountryCodeUpdate() },
            LoadingScreen(),
        };

    static Node LoadingScreen()
    {
        var bar = Kit.Bar(out var slider, "sun", Canvas.At(360, 1060), new(520, 34));
        var tip = Kit.Text(out var tipLabel, Canvas.At(360, 1140), 26, room: 600, lines: 2);
        var title = Kit.Text(out var name, Canvas.At(360, 230), 124, TextStyle.Gold);
        name.Text = "Laneway";
        // One node in two roles: a child of the screen and the particle of LoadScene, so both must
        // get this same instance.
        var sparkle = Sparkle();
        var screen = new Node("LoadingScreen")
        {
            new Canvas(),
            new Panel { Layer = 9 },
            new LoadScene
            {
                slider = slider,
                tipLabel = tipLabel,
                particle = sparkle,
                tipLabelKeys = ["LOADING_TIPS_LAB_01", "LOADING_TIPS_LAB_02", "LOADING_TIPS_LAB_03", "LOADING_TIPS_LAB_04"],
            },
            Kit.Box("backdrop", default, new(Canvas.Widest, 2 * Canvas.Height)),
            // light fills a wide window, too
            Kit.Box(out var rays, "rays", Canvas.At(360, 620), new(2400)),
            title,
            sparkle,
            Runner(),
            bar,
            tip,
        };
        rays.Alpha = .4f;
        return screen;
    }

    static Node Runner()
    {
        // The model must be in the catalog and carry a ClipPlayer, and the clip must be there,
        // too; the code has no other path.
        var figure = Skeleton.Build(Contents.Catalog.Model("Models/Figures/slick")!);
        var player = figure.Get<ClipPlayer>()!;
        player.Add("run", Contents.Catalog.Clip("Clips/run")!);
        player.Play();
        // Turn and scale go on an outer node, so the figure keeps the transform that the skeleton
        // was built with.
        var place = new Node("Runner", Canvas.At(360, 900)) { figure };
        place.LocalRotation = Angles.ToQuaternion(new(-8, 150, 0));
        place.LocalScale = new(44);
        return place;
    }

    /// <summary>Coins hop along on both sides.</summary>
    static Node Sparkle() =>
        new("Sparkle")
        {
            Kit.Icon("coin", Canvas.At(110, 820), 84),
            Kit.Icon("coin", Canvas.At(610, 640), 64),
            Kit.Icon("star", Canvas.At(140, 520), 60),
        };
}
