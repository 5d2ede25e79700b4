namespace Art;

/// <summary>Builds figures from their looks.</summary>
public static class Figure
{
    public static Model Build(Look look) => new BodyBuilder(look).Build();
}
