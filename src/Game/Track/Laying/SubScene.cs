namespace Laneway;

/// <summary>A stretch of a city with its own pieces, music and rules.</summary>
public sealed class SubScene
{
    readonly Dictionary<TrackPieceType, List<TrackPiece>> trackPieces = [];

    public required int order;
    public required string mainMusic;

    /// <summary>The stretch may end after so much way.</summary>
    public int minLength = int.MaxValue;

    /// <summary>The stretch must end after so much way.</summary>
    public int maxLength = int.MaxValue;

    /// <summary>A portal to another city may come.</summary>
    public bool allowCityEnd;
    public bool allowFlypack;

    /// <summary>By kind, the earliest first.</summary>
    public IReadOnlyDictionary<TrackPieceType, List<TrackPiece>> TrackPieces => trackPieces;

    public void Clear() => trackPieces.Clear();

    public void AddToDict(TrackPiece piece)
    {
        if (!trackPieces.TryGetValue(piece.trackPieceType, out var list))
        {
            list = [];
            trackPieces[piece.trackPieceType] = list;
        }
        var later = list.FindIndex(other => other.zMinimum >= piece.zMinimum);
        list.Insert(later < 0 ? list.Count : later, piece);
    }

    /// <summary>Parks all pieces, unless the runner still sees them behind him.</summary>
    public void Restart(bool isChangeCity)
    {
        if (isChangeCity)
            return;
        foreach (var piece in trackPieces.Values.SelectMany(static list => list))
            piece.Node.Position = piece.Node.Position with { Y = TrackPiece.ParkedY };
    }
}
