namespace Laneway;

/// <summary>How a board shows itself in lists: its deck to the player, its nose up.</summary>
/// <param name="eulerAngles">In degrees.</param>
/// <param name="menuYPos">Brings the middle of what is longer at one end to the middle of its place.</param>
public readonly record struct HelmetModelMenuData(Vector3 eulerAngles, float menuYPos)
{
    static readonly Vector3 flat = new(-78, -16, 0);

    /// <summary>From above and aside: one sees wheels, sides and runners.</summary>
    static readonly Vector3 aside = new(-52, -34, 0);

    public static HelmetModelMenuData Of(string model) =>
        model switch
        {
            "taxi" or "Combine" or "bouncer" => new(aside, 0),
            "ship" or "sled" => new(new(-56, -38, 0), -.4f),
            "spaceship" or "energyRing" => new(new(-48, -12, 0), 0),
            "GarudaShip" or "Phoenix" => new(new(-62, -20, 0), .7f),
            "ocean" => new(new(-64, -18, 0), 0),
            "rocket" or "HotWheel" => new(new(-66, -30, 0), 1),
            "blueShark" or "Megalodon" => new(new(-62, -34, 0), 0),
            "peacock" or "Peafowl" or "broom" => new(flat, .9f),
            "vine" or "VerdantCross" or "CrazyWood" => new(flat, .9f),
            "octopus" => new(new(-68, -14, 0), .5f),
            "balloons" => new(new(-58, -24, 0), 0),
            "carrot" or "Torch" => new(new(-74, -20, 0), -.9f),
            "monster" or "BlackGoat" or "Scarab" or "Elk" => new(new(-70, -16, 0), -.5f),
            "magnetic" => new(new(-66, -26, 0), -1),
            "guitar" or "edge" or "starblade" or "ShadowBlade" => new(new(-76, -24, 0), -.5f),
            "magiccarpet" or "carpet" => new(new(-60, -24, 0), 0),
            "cloud" or "lotusFlower" or "splash" or "biscuits" => new(new(-66, -18, 0), 0),
            "Chick" or "Koala" or "PinkyBear" or "Elephant" => new(new(-72, -12, 0), -.3f),
            _ => new(flat, 0),
        };
}
