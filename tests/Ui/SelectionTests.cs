namespace Tests;

public sealed class SelectionTests
{
    /// <summary>Dragged over from before the text to behind it.</summary>
    [Fact]
    public void AMarkedTextIsCopiedWithoutItsColours()
    {
        using var world = new World(Contents.Catalog);
        var text = Kit.Text(out var label, default, 30);
        label.Markup = true;
        label.Text = "Hi [FF8040]you[-], all";
        world.Add(new Node("Interface") { new Canvas(), new Panel(), StringSelectionLabel.Over(text, new(600, 60)) });
        world.Step();
        Keys.Press(Key.Copy);
        world.Run(.1f);
        Assert.NotEqual("Hi you, all", Device.Clipboard);

        var middle = Device.Screen / 2;
        var way = new Vector2(.35f * Device.Screen.X, 0);
        world.Pointer.Set(middle - way, true);
        world.Step();
        world.Pointer.Set(middle, true);
        world.Step();
        world.Pointer.Set(middle + way, true);
        world.Step();
        world.Pointer.Set(middle + way, false);
        world.Step();
        Keys.Press(Key.Copy);
        world.Run(.1f);
        Assert.Equal("Hi you, all", Device.Clipboard);
    }
}
