/*
 * Builds the three forms of a table line, all served by one cell class: the title of a level, a
 * runner with his badge of last season, and a runner of the scoring challenge with a prize box.
 * Each form sets only the sprites and labels it has, so a title needs the Refresh that takes a
 * RankReward, and the other two need the one that takes a runner. That one sees by BoxSpr which of
 * the two it has and leaves out the badge when there is a box.
 */
namespace Laneway;

public sealed partial class HornorRewardCell
{
    public const float Height = 96;

    /// <summary>A level: what it takes and what it pays.</summary>
    public static Node BuildTitle(out HornorRewardCell cell, float width, InfoBubble? bubble)
    {
        cell = new() { bubble = bubble };
        // Places are counted from the middle. With a width of 600 the disc lies at -256, the
        // reward icon at 174 and its amount at 206.
        var left = -width / 2;
        var disc = Kit.Box(out cell.Line, "disc/sun", new(left + 44, 0, 0), new(64));
        var node = Kit.Box("well", default, new(width, Height))
            .With([
                disc.With(Kit.Icon(out cell.headbg, "crown", new(0, 1, 0), 50)),
                Kit.Text(out cell.name, new(left + 90, 16, 0), 28, TextStyle.Dark, width - 260, align: 0),
                Kit.Text(out cell.score, new(left + 90, -17, 0), 24, TextStyle.Soft, width - 256, align: 0),
                Kit.Icon(out cell.RewardSpr, "coin", new(-left - 126, 0, 0), 52),
                Kit.Text(out cell.RewardNum, new(-left - 94, 0, 0), 30, TextStyle.Dark, 86, align: 0),
            ])
            .With(cell);
        // A lambda can't capture an out parameter, so the handler finds the cell through the node
        // to which it was added above. Without a bubble there is nothing to explain and no hit
        // box.
        if (bubble is not null)
            node.Add(new HitBox { Click = static node => node.Get<HornorRewardCell>()!.onClickTitleIcon(), Lead = -1, InRow = true });
        return node;
    }

    /// <summary>A runner, with his flag and what the last season has made of him.</summary>
    public static Node BuildRow(out HornorRewardCell cell, float width, InfoBubble? bubble)
    {
        cell = new() { bubble = bubble };
        var node = RankRow.Build(out cell.row, default, width);
        // The face lies 134 from the left edge: for a width of 600 at -166, with the flag at -200
        // and the badge at -142.
        var face = 134 - width / 2;
        // worn like a badge: a disc as large as that of a title would put him under it
        var honour = Kit.Box(out cell.HornorSpr, "disc/sun", new(face + 24, -25, 0), new(34))
            .With(Kit.Icon(out cell.headbg, "crown", default, 25));
        if (bubble is not null)
        {
            // A local copy, because the lambda may not capture the out parameter.
            var of = cell;
            honour.Add(new HitBox { Size = new(80, 90), Click = _ => of.onClickHornorIcon(), Lead = -1, InRow = true });
        }
        var flag = Kit.Box(out cell.CountrySpr, "", new(face - 34, -27, 0), new(39, 26));
        return node.With([Picture(out cell.headtopTex, face), flag, honour]).With(cell);
    }

    /// <summary>A runner of the scoring challenge, with the prize of his place.</summary>
    public static Node BuildScoringRow(out HornorRewardCell cell, float width, InfoBubble? bubble)
    {
        const float Room = 84;
        cell = new() { bubble = bubble };
        // The row gives up 84 at its right and moves left by half of that, so its left edge stays.
        // Of a width of 600 it covers -300 to 216, and the box lies at 262 in the strip left over.
        var row = RankRow.Build(out cell.row, new(-Room / 2, 0, 0), width - Room);
        var face = 134 - (width - Room) / 2;
        var of = cell;
        row.With([Picture(out cell.headtopTex, face), Kit.Box(out cell.CountrySpr, "", new(face - 34, -27, 0), new(39, 26))]);
        var box = Kit.Icon(out cell.BoxSpr, "gift", new((width - Room) / 2 + 4, 0, 0), 74);
        box.Add(new HitBox { Size = new(Room, Height), Click = _ => of.onClickBox(), Lead = -1, InRow = true });
        // The cell goes on the outer node, so that its node holds both the row and the box.
        return new Node("Row") { row, box }.With(cell);
    }

    static Node Picture(out Picture picture, float x) => new("Picture", new(x, 3, 0)) { (picture = new() { Size = new(70) }) };
}
