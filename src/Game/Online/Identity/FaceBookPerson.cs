namespace Laneway;

/// <summary>The player as a social network knows him.</summary>
/// <param name="picture">Where his picture lies.</param>
public sealed record FaceBookPerson(string id, string name, string picture);
