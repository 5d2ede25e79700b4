using Engine.Desktop;
using Raylib_cs;

namespace Tests;

public sealed class SwipeTests
{
    /// <param name="touches">( the finger comes down, U D L R it has moved so far, ) it goes, . a third of a second passes.</param>
    [Theory]
    [InlineData("()()", "tap")]
    [InlineData("().().", "")]
    [InlineData("()..()()", "tap")] // a lone tap does not spoil the next two
    [InlineData("()()()()", "tap tap")]
    [InlineData("(U)", "Up")]
    [InlineData("(LR)", "Left")] // one touch is one swipe
    [InlineData("(L)(L)(D)", "Left Left Down")]
    [InlineData("()(R)()()", "Right tap")]
    [InlineData("(.R", "Right")] // however slow it was, and while the finger is still down
    public void TouchesAreSwipesAndDoubleTaps(string touches, string heard)
    {
        using var run = new TestRun();
        var listener = Listen(run);
        var pixel = new Vector2(360, 640);
        var down = false;
        foreach (var sign in touches)
        {
            down = sign == '(' || down && sign != ')';
            pixel += 50 * sign switch
            {
                'U' => Vector2.UnitY,
                'D' => -Vector2.UnitY,
                'L' => -Vector2.UnitX,
                'R' => Vector2.UnitX,
                _ => default,
            };
            run.World.Pointer.Set(pixel, down);
            run.World.Run(sign == '.' ? .35f : 1 / 60f);
        }

        Assert.Equal(heard, string.Join(' ', listener.heard));
    }

    [Fact]
    public void AKeyCountsInTheNextStep()
    {
        using var run = new TestRun();
        var listener = Listen(run);
        var hand = new Hand(run.World.Pointer);
        new Keyboard(hand).Press(KeyboardKey.Left);
        hand.Step();
        run.World.Step();
        Assert.Equal(["Left"], listener.heard);
    }

    static Listener Listen(TestRun run)
    {
        var listener = new Listener();
        run.World.Add(new Node("Listener") { listener });
        run.Game.ChangeState(listener);
        return listener;
    }

    sealed class Listener : CharacterState
    {
        public readonly List<string> heard = [];

        public override Steps Begin()
        {
            for (; ; )
            {
                Game.Instance.HandleControls();
                yield return Wait.Frame;
            }
        }

        public override void HandleSwipe(SwipeDir swipeDir) => heard.Add(swipeDir.ToString());

        public override void HandleDoubleTap() => heard.Add("tap");
    }
}
