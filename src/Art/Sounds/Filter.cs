namespace Art.Sounds;

public enum Filter { None, Low, High, Band }
