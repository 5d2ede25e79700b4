/*
 * Checks what Copy does with references. Those into the copied tree must lead to the copy's own
 * parts, in fields, arrays, lists, dictionaries and the targets of delegates, while those to
 * outside objects stay shared. Cell holds one of each kind and counts calls, which shows whom a
 * delegate reached.
 */
namespace Tests;

public sealed class CopyTests
{
    [Fact]
    public void ACopyHasTheValuesOfTheMomentAndItsOwnParts()
    {
        using var world = new World();
        var icon = new Node("Icon");
        var box = new HitBox();
        var screen = new Screen();
        var cell = new Cell
        {
            box = box,
            icons = [icon],
            order = [icon],
            all = [icon],
            byName = new(StringComparer.OrdinalIgnoreCase) { ["star"] = icon },
        };
        box.Click = cell.OnClick;
        cell.OnPaid = cell.Count;
        // One delegate now has a target inside the tree and one outside, and a copy has to treat
        // the two differently.
        cell.OnPaid += screen.Count;
        var original = world.Add(new Node("Cell", at: new(0, 3, 0)) { box, cell, icon });
        cell.clicks = 5;

        var copy = original.Copy();
        var twin = copy.Get<Cell>()!;
        var own = copy.Find("Icon")!;
        Assert.Equal(("Cell(Clone)", original.Position, original.Parent), (copy.Name, copy.Position, copy.Parent));
        Assert.Same(copy.Get<HitBox>(), twin.box);
        // Looking up STAR also proves that the dictionary's comparer, which ignores letter case,
        // came along.
        Assert.All([twin.icons[0], twin.order[0], twin.all[0], twin.byName["STAR"]], node => Assert.Same(own, node));
        Assert.Same(icon, cell.icons[0]);

        copy.Get<HitBox>()!.Click!(copy);
        twin.OnPaid.Raise();
        // The twin began with the 5 clicks of the original, then got one from the box and one from
        // OnPaid, which makes 7; the shared screen heard OnPaid once.
        Assert.Equal((5, 7, 1, "copied,awake"), (cell.clicks, twin.clicks, screen.clicks, twin.told));
    }

    sealed class Cell : Component
    {
        public int clicks;
        public string told = "";
        public required HitBox box;
        public required Node[] icons;
        public required List<Node> order;
        public required IReadOnlyList<Node> all;
        public required Dictionary<string, Node> byName;
        public Action? OnPaid;

        public void OnClick(Node button) => clicks++;

        public void Count() => clicks++;

        /// <summary>
        /// Both fields must lead to the same icon by now; if just one had been redirected, the text
        /// would differ.
        /// </summary>
        protected override void Copied() => told = byName["star"] == icons[0] ? "copied" : "too early";

        protected override void Wake() => told += told == "" ? "" : ",awake";
    }

    sealed class Screen
    {
        public int clicks;

        public void Count() => clicks++;
    }
}
