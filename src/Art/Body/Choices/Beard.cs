namespace Art;

/// <summary>Hair on lip and chin.</summary>
public enum Beard
{
    None,
    Moustache,
    Full,
    Long,
}
