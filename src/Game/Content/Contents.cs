namespace Laneway;

/// <summary>All names that the game may ask the catalog for.</summary>
public static class Contents
{
    public static void AddTo(Catalog catalog) => StreetModels.AddTo(catalog);
}
