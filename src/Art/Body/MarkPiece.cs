namespace Art;

/// <summary>One outline of a <see cref="Mark"/>; pieces that stand higher cover others.</summary>
readonly record struct MarkPiece(Vector2[] Outline, bool IsSecond = false, float Higher = 0);
