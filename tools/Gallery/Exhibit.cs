namespace Gallery;

/// <summary>Something worth a picture: it is staged in a fresh world, which then plays for some seconds.</summary>
sealed record Exhibit(string Name, Action<World> Stage, float Seconds = 0, int Width = 540, int Height = 960);
