using System.Diagnostics;
using Gallery;

namespace Bench;

/// <summary>An evening on the runners' page: what the process holds while all are looked at in all their outfits, and afterwards.</summary>
static class Wardrobe
{
    /// <summary>Pictures of each; after the last one half a minute goes by.</summary>
    const int Looks = 40;
    const int After = 3700;

    /// <summary>False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["wardrobe"])
            return false;
        using var studio = StreetBenchmark.IsPossible ? new Studio() : null;
        using var world = new World(Contents.Catalog);
        Device.Resize(540, 960);
        Rehearsal.Open(world, "Paris");
        UIScreenController.Instance.SwitchScreen("CharacterScreen");
        Watch(300);
        Tell("before");
        var seen = 0;
        foreach (var (who, record) in Characters.characterData)
            for (var outfit = 0; outfit <= (CharacterThemes.TryGetCustomThemesForChar(who)?.Count ?? 0); outfit++)
            {
                UIModelController.Instance.ActivateTrialRoleModel(who, outfit);
                Watch(Looks);
                if (++seen % 50 == 0)
                    Tell($"{seen} seen");
            }
        Watch(After);
        Tell("half a minute later");
        return true;

        void Watch(int pictures)
        {
            for (var i = 0; i < pictures; i++)
            {
                world.Step();
                studio?.Show(world, 540, 960);
            }
        }
    }

    static void Tell(string moment)
    {
        const float Mega = 1 << 20;
        var held = GC.GetTotalMemory(false) / Mega;
        var all = Process.GetCurrentProcess().WorkingSet64 / Mega;
        Console.WriteLine(
            $"{moment,-20} managed {held,5:0} MB, of them used {GC.GetTotalMemory(true) / Mega,5:0} MB, process {all,5:0} MB");
    }
}
