/*
 * Drives a Hand by keys and mouse and checks which touches reach the world's pointer. Keys go in
 * through Keyboard, the mouse through Hand.Point; neither shows up in the pointer until Play steps
 * the hand and then the world. Play notes the pointer's touch after each step in the shared list,
 * which the tests then read as a sequence of phases. The list starts empty in each case, because
 * xUnit makes a new instance of the class for it.
 */
using Engine.Desktop;
using Raylib_cs;

namespace Tests;

/// <summary>Keys play the game through the same finger as the mouse.</summary>
public sealed class HandTests
{
    readonly List<Touch> touches = [];

    [Theory]
    [InlineData(KeyboardKey.Left, -1, 0)]
    [InlineData(KeyboardKey.Right, 1, 0)]
    [InlineData(KeyboardKey.Up, 0, 1)]
    [InlineData(KeyboardKey.Down, 0, -1)]
    [InlineData(KeyboardKey.A, -1, 0)]
    [InlineData(KeyboardKey.D, 1, 0)]
    [InlineData(KeyboardKey.W, 0, 1)]
    [InlineData(KeyboardKey.S, 0, -1)]
    public void AnArrowKeyOrItsLetterSwipesAtOnceAndInAMenuGoesToTheButtonThere(KeyboardKey key, int x, int y)
    {
        using var world = new World();
        var hand = new Hand(world.Pointer);
        new Keyboard(hand).Press(key);
        Play(world, hand, 5);

        // A swipe takes three steps; the other two of the five must add no touch.
        Assert.Equal([TouchPhase.Began, TouchPhase.Moved, TouchPhase.Ended], touches.Select(touch => touch.Phase));
        var way = touches[1].Pixel - touches[0].Pixel;
        Assert.Equal(new(x, y), Vector2.Normalize(way));
        Assert.True(way.Length() > .035f * Device.Screen.Y, "The game takes less for no swipe.");

        // Five buttons form a cross with arms of 200. The middle one has the higher Lead and is
        // marked by the first press; the second press goes from there to the neighbour in the
        // key's direction, such as (-200, 0) for Left.
        Vector2[] ways = [default, -Vector2.UnitX, Vector2.UnitX, -Vector2.UnitY, Vector2.UnitY];
        world.Add(new Node
        {
            new Canvas(),
            new Panel(),
            ways.Select(static way => new Node(at: new(200 * way, 0)) { new HitBox { Size = new(100), Lead = way == default ? 2 : 1 } }),
        });
        for (var presses = 0; presses < 2; presses++) // the first one shows where he stands
        {
            new Keyboard(hand).Press(key);
            Play(world, hand, 2);
        }
        Assert.Equal(new Vector3(200 * x, 200 * y, 0), world.Choice.Marked!.Node.LocalPosition);
    }

    /// <summary>Whichever key the keyboard tells first.</summary>
    [Theory]
    [InlineData(KeyboardKey.Down, KeyboardKey.Left)]
    [InlineData(KeyboardKey.Left, KeyboardKey.Down)]
    public void OfTwoKeysAtOnceTheOneThatChangesLanesGoesFirst(KeyboardKey first, KeyboardKey second)
    {
        using var world = new World();
        var hand = new Hand(world.Pointer);
        var keyboard = new Keyboard(hand);
        keyboard.Press(first);
        keyboard.Press(second);
        Play(world, hand, 8);
        // Distances are taken from the middle of the screen, so the moved touch of each swipe must
        // lie straight left of it or straight below it. Left comes first in both cases, whatever
        // the order of the presses.
        var ways = touches.FindAll(static touch => touch.Phase == TouchPhase.Moved)
            .ConvertAll(static touch => touch.Pixel - Device.Screen / 2);
        Assert.Equal([-Vector2.UnitX, -Vector2.UnitY], ways.Select(Vector2.Normalize));
    }

    /// <summary>
    /// Without a button, space makes two whole taps within six steps. With one, the key leaves no
    /// touch at all.
    /// </summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void SpaceTapsTwiceUnlessThereIsAButton(bool button, int taps)
    {
        using var world = new World();
        if (button)
            world.Add(new Node { new HitBox { Size = new(1, 1) } });
        world.Step();
        var hand = new Hand(world.Pointer);
        new Keyboard(hand).Press(KeyboardKey.Space);
        Play(world, hand, 6);
        Assert.Equal(taps, touches.Count(touch => touch.Phase == TouchPhase.Began));
        Assert.Equal(taps, touches.Count(touch => touch.Phase == TouchPhase.Ended));
    }

    /// <summary>Two keys while the mouse is held: three touches, one after the other; the held mouse begins no fourth.</summary>
    [Fact]
    public void KeysTakeOverFromAHeldMouseUntilItIsLetGo()
    {
        using var world = new World();
        var hand = new Hand(world.Pointer);
        var keyboard = new Keyboard(hand);
        hand.Point(new(10, 10), true);
        Play(world, hand, 2);
        keyboard.Press(KeyboardKey.Left);
        keyboard.Press(KeyboardKey.Up);
        // The mouse is reported as held before each step. Twelve steps with nine touches leave
        // three without any, which shows that the held button stays quiet after the swipes.
        for (var i = 0; i < 10; i++)
        {
            hand.Point(new(12, 10), true);
            Play(world, hand, 1);
        }
        Assert.Equal("Began Moved Ended Began Moved Ended Began Moved Ended", string.Join(" ", touches.Select(touch => touch.Phase)));

        // Letting go and pressing again counts even with no step in between, and the new touch
        // begins where the mouse is now.
        hand.Point(new(12, 10), false);
        hand.Point(new(12, 10), true);
        Play(world, hand, 1);
        Assert.Equal(new(TouchPhase.Began, new(12, 10), false), touches[^1]);
    }

    [Fact]
    public void WhileTheMouseWritesNameKeysDoNotRun()
    {
        using var world = new World();
        var field = new TextField(new Label());
        var node = world.Add(new Node { new HitBox { Size = new(.2f, .1f) }, field });
        world.Step();
        // The tap makes the field the chosen one; otherwise Chosen would be null and nothing
        // typed.
        world.Pointer.Tap(node);
        var hand = new Hand(world.Pointer);
        var keyboard = new Keyboard(hand);
        TextField.Chosen?.Type("ab");
        // Letters reach the field through Type only, so the A and space keys add nothing to "ab".
        // Backspace takes the b away, and Escape still gets through to the game.
        keyboard.Press(KeyboardKey.A);
        keyboard.Press(KeyboardKey.Space);
        keyboard.Press(KeyboardKey.Backspace);
        keyboard.Press(KeyboardKey.Escape);
        Play(world, hand, 1);

        Assert.True(Keys.Pressed(Key.Escape));
        Assert.Equal("a", field.Text);
        Assert.Empty(touches);
    }

    /// <summary>
    /// The hand goes first so that the world sees its touch in the same step. A step adds one touch
    /// or none, which lets the tests count steps by touches.
    /// </summary>
    void Play(World world, Hand hand, int steps)
    {
        for (; steps > 0; steps--)
        {
            hand.Step();
            world.Step();
            if (world.Pointer.Touch is { } touch)
                touches.Add(touch);
        }
    }
}
