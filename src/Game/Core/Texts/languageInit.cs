namespace Laneway;

/// <summary>The languages that a player can choose.</summary>
public enum languageInit
{
    English,
    Chinese,
    Chinese_Traditional,
    Japanese,
    Portuguese,
    Spanish,
    Turkish,
    Russian,
    Indonesian,
    French,
    German,
    Portuguese_Brasil,
    Hindi,
}
