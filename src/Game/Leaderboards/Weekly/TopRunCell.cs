/*
 * Fills one row of the weekly ranking from a TopRun. RefreshUI keeps the run and the info that
 * InfoOf makes of it, then hands both to the RankRow and the flag. RankTable fills the same cell
 * again with other runs as the list scrolls, so a refresh has to overwrite whatever the last run
 * left. WinnersStand takes names, flags and faces from InfoOf and FaceOf too, which keeps podium
 * and rows alike.
 */
using SkiaSharp;

namespace Laneway;

/// <summary>One of the week's runners, with his flag.</summary>
public sealed class TopRunCell : RankCell
{
    RankRow row = null!;
    Sprite countrySpr = null!;
    Picture headTxt = null!;
    /// <summary>
    /// Null until the first RefreshUI; RefreshImage then shows no picture.
    /// </summary>
    TopRunInfo? info;

    public TopRun? data { get; private set; }

    public override void RefreshUI(object item)
    {
        // Throws for an item that is not a TopRun.
        data = (TopRun)item;
        info = InfoOf(data);
        row.Show(data.rank, FaceOf(data), info.playerName, LevelOf(info), data.highestScore, data.IsMe, info.isVip == "yes");
        countrySpr.Name = Flags.Of(info.countryCode);
        // Comes after info is set, or the picture of the row's former runner would stay.
        RefreshImage();
    }

    /// <summary>A picture of his own covers the drawn face as soon as it is there.</summary>
    public void RefreshImage() => headTxt.Image = info is null ? null : PictureOf(info);

    /// <summary>The player sees himself as he is now, not as the server knew him.</summary>
    public static TopRunInfo InfoOf(TopRun run) =>
        run.IsMe
            ? new()
            {
                playerName = ServerManager.Instance.GetPlayerName(),
                playerLevel = $"{PlayerInfo.Instance.amountOfLevel}",
                isVip = "yes",
                countryCode = ServerManager.Instance.CountryCode?.Value ?? "NotSet",
                pictureUrl = ServerManager.Instance.PictureUrl?.Value ?? "",
            }
            : run.playerName != "" ? new() { playerName = run.playerName, playerLevel = $"{run.level}", countryCode = run.country }
            : ServerManager.Instance.GetTopRunInfo(run);

    public static string FaceOf(TopRun run) =>
        run.IsMe ? NameTools.GetHeadSprite(NameTools.GetHeadID()) : NameTools.GetHeadSprite(run.headId);

    /// <summary>
    /// "12" gives 12; empty or unreadable text gives 1.
    /// </summary>
    static int LevelOf(TopRunInfo info) => int.TryParse(info.playerLevel, out var level) ? level : 1;

    static SKImage? PictureOf(TopRunInfo info) => info.pictureUrl == "" ? null : ImageManager.Instance.GetTexture(info.pictureUrl);

    public static Node Build(float width)
    {
        var cell = new TopRunCell();
        var node = RankRow.Build(out cell.row, default, width);
        // Counted from the row's middle: a width of 600 puts the face at 134 - 300 = -166 and the
        // flag at -200.
        var face = 134 - width / 2;
        return node.With([
                new("Picture", new(face, 3, 0)) { (cell.headTxt = new() { Size = new(70) }) },
                Kit.Box(out cell.countrySpr, "", new(face - 34, -27, 0), new(39, 26)),
            ])
            .With(cell);
    }
}
