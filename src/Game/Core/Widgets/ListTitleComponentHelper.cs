namespace Laneway;

/// <summary>The heading of a list: what it is, and a few words about it.</summary>
public sealed class ListTitleComponentHelper : Component
{
    public Label? bigLabel;
    public Label? smallLabel;

    public void Setup(string title, string description)
    {
        bigLabel?.Text = title;
        smallLabel?.Text = description;
    }
}
