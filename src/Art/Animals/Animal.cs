namespace Art;

/// <summary>Builds animals from their looks.</summary>
public static class Animal
{
    public const float Height = AnimalBuilder.Height;
    public const float CrocodileHeight = CrocodileBuilder.Height;

    public static Model Build(AnimalLook look) =>
        AnimalSkeleton.Finish(simplified => new AnimalBuilder(look, simplified).Build(), AnimalBuilder.Joint);

    public static Model Crocodile() =>
        AnimalSkeleton.Finish(simplified => new CrocodileBuilder(simplified).Build(), CrocodileBuilder.Joint);
}
