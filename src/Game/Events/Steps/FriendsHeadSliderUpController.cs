using System.Globalization;

namespace Laneway;

/// <summary>Others on the same way, who run above its bar: every second time that the player looks, some have come on.</summary>
/// <param name="minYvalue">Where the bar begins.</param>
/// <param name="maxYvalue">Where it ends.</param>
public sealed class FriendsHeadSliderUpController(float minYvalue, float maxYvalue) : Component
{
    const int Count = 10;
    const float Size = 40;
    readonly List<Sprite> friendHeadItems = [];

    /// <summary>Shows those of an event.</summary>
    /// <param name="opened">How often they were seen; 0 draws them anew.</param>
    /// <param name="heads">Kept by number and face, with the place of each.</param>
    /// <returns>How often they were seen by now.</returns>
    public int freshFriendHeadItems(int opened, Dictionary<string, int> heads)
    {
        if (opened == 0 || heads.Count == 0)
        {
            initNewFriendHeadItems(heads);
            opened = 0;
        }
        else if (opened % 2 == 0)
            foreach (var head in heads.Keys.ToArray())
                if (World.Random.Next(2) == 0)
                    heads[head] = (int)float.Lerp(heads[head], maxYvalue, World.Random.NextSingle());
        Place(heads);
        PlayerInfo.Instance.SaveIfImmediatelyDirty();
        return opened + 1;
    }

    /// <summary>All of them set out in the first half.</summary>
    void initNewFriendHeadItems(Dictionary<string, int> heads)
    {
        heads.Clear();
        for (var i = 0; i < Count; i++)
            heads[string.Create(CultureInfo.InvariantCulture, $"{i}_{NameTools.GetHeadIDRandom()}")] =
                (int)float.Lerp(minYvalue, maxYvalue, World.Random.NextSingle() / 2);
    }

    void Place(Dictionary<string, int> heads)
    {
        foreach (var (i, (head, place)) in heads.Index())
        {
            if (i == friendHeadItems.Count)
            {
                Node.Add(Kit.Box(out var face, "", default, new(Size)));
                friendHeadItems.Add(face);
            }
            friendHeadItems[i].Name = NameTools.GetHeadSprite(head[(head.IndexOf('_') + 1)..]);
            friendHeadItems[i].Node.LocalPosition = new(place, 0, 0);
        }
    }
}
