/*
 * Draws one city of the map and plays the moment its lock comes off. Build has to run first, since
 * it creates the sprites and labels that the other methods write to. Map then calls Refresh at
 * each change of level, and starts Unlock as a routine for a city whose required level has just
 * been reached.
 */
namespace Laneway;

/// <summary>A city on the map.</summary>
sealed class MapItem(int order)
{
    Sprite frame = null!;
    Sprite texture = null!;
    Sprite lockedGo = null!;
    Label title = null!;
    Label unlockLevel = null!;

    /// <summary>The number of the city.</summary>
    public int Order => order;

    public Node Node => frame.Node;

    public void Refresh(City city, int level, bool isNext)
    {
        var isLocked = level < city.lockedTaskSet;
        frame.Name = isNext ? "day/today" : "day";
        texture.Name = "icon/" + city.cityImage;
        texture.Color = isLocked ? Tint.Of(0x8FA3C8) : Vector4.One;
        lockedGo.Enabled = isLocked;
        // Unlock leaves the lock at nearly twice its size, so the scale is put back here before
        // the lock can be seen again.
        lockedGo.Node.LocalScale = Vector3.One;
        title.Text = Strings.Get(city.CityName);
        unlockLevel.Text = isLocked ? Strings.Fill(LanguageKey.RANK_SCREEN_LV_LABEL, city.lockedTaskSet) : "";
    }

    public Steps Unlock()
    {
        // At this level Refresh already draws the city as open, so the locked look is restored
        // before it is taken away.
        lockedGo.Enabled = true;
        texture.Color = Tint.Of(0x8FA3C8);
        yield return Wait.RealSeconds(.8f);
        AudioPlayer.Found?.PlaySound("pack_unlock");
        texture.Color = Vector4.One;
        // Real time drives this for half a second: at t = .5 the lock has 1.5 times its size and
        // half its opacity.
        for (var t = 0f; t < 1; t += World.Current.Clock.RealDelta / .5f)
        {
            lockedGo.Node.LocalScale = new(1 + t);
            lockedGo.Alpha = 1 - t;
            yield return Wait.Frame;
        }
        lockedGo.Enabled = false;
        lockedGo.Alpha = 1;
    }

    public Node Build(Vector3 at)
    {
        var name = Kit.Text(out title, new(0, -54, 0), 22, TextStyle.Dark, 126);
        var level = Kit.Text(out unlockLevel, new(0, -14, 0), 24, room: 126);
        title.MayBreak = true;
        unlockLevel.MayBreak = true;
        return Kit.Box(out frame, "day", at, new(132, 186))
            .With(
            [
                Kit.Icon(out texture, "city_paris", new(0, 24, 0), 112),
                Kit.Icon(out lockedGo, "lock", new(0, 24, 0), 64),
                name,
                level,
            ]);
    }
}
