namespace Laneway;

/// <summary>Explains a step that is still ahead when the player taps it; the next tap takes the words away.</summary>
public sealed class StepTip(Label text) : Component
{
    LadderRow? shown;

    protected override void TurnedOn() => Close();

    public void Tap(LadderRow row, float points)
    {
        if (shown == row || !row.IsAhead)
        {
            Close();
            return;
        }
        shown = row;
        text.Text = Strings.Fill(LanguageKey.DAILY_TASK_SCORE_TIP_DES02, ((int)points).Grouped());
        Node.LocalPosition = row.Node.LocalPosition + new Vector3(20, 62, 0);
        Node.LocalScale = Vector3.One;
    }

    public void Close()
    {
        shown = null;
        Node.LocalScale = default;
    }

    public static Node Build(out StepTip tip)
    {
        var bubble = Kit.Box("bubble", default, new(400, 76)).With(Kit.Text(out var text, new(0, 2, 0), 26, TextStyle.Dark, 370));
        var node = new Node("Tip") { new Panel { Depth = 3, Deaf = true }, bubble, (tip = new(text)) };
        // else it would count as the upper end of the list
        tip.Close();
        return node;
    }
}
