/*
 * Builds one piece of track that drops from the street to an underground walk and climbs out
 * again, for one gear at a time. Build scales the marks along z by the gear's stretch, leaves
 * heights as they are, and hangs street, vaults, ground, regions and obstacles under one node.
 * Vault lays what is seen and Way the ground and region of a slope; both start from the same
 * marks, so they must move together.
 */
using static Laneway.Tunnel;

namespace Laneway;

/// <summary>A way below the street: down into the dark, along three walks where nobody can jump, and up into the light.</summary>
static class SewerPieces
{
    /// <summary>How much a block of its slopes rises; it sinks.</summary>
    public const float Fall = -Depth / 3;

    /// <summary>
    /// Positive, and negated wherever a height is needed. Fall is a third of it because a slope has
    /// three blocks: 3 * -6.67 = -20.
    /// </summary>
    const float Depth = 20;
    const float Mouth = 90;
    /// <summary>
    /// Three blocks long, like the "Down" and "Up" vaults. With the seven of the level part that
    /// makes the 13 of the "Roof", so a change here needs those counts and Fall changed too.
    /// </summary>
    const float Slope = 3 * Art.Sewer.Length;
    const float Bottom = Mouth + Slope;
    const float Rise = Bottom + 7 * Art.Sewer.Length;
    const float Top = Rise + Slope;
    const float Room = Art.Sewer.Top;

    /// <summary>Whoever has run against a grate goes on so far behind it.</summary>
    const float BehindGrate = 12;

    // grates shut their walk; between them one has to roll
    static readonly Pattern walks = new("sewer", 740, "330 r.., 420 ..r", "M30-75 M225-315 M345-480 M510-600", 0);
    /// <summary>
    /// Z is unstretched. Build makes both a wall and a check point from each entry, which keeps the
    /// two in step.
    /// </summary>
    static readonly (int Lane, float Z)[] grates = [(2, 300), (0, 410)];

    public static Node Build(Stretch place, int subscene, Gear gear)
    {
        var stretch = gear.Stretch;
        // Marks from here on are stretched, and coins are sorted by them: those before the mouth
        // lie on the street, those between bottom and rise in the depth.
        var mouth = Mouth * stretch;
        var bottom = Bottom * stretch;
        var rise = Rise * stretch;
        var top = Top * stretch;
        var length = walks.Length * stretch;
        return new(walks.Name, at: new(0, TrackPiece.ParkedY, 0))
        {
            new TrackPiece
            {
                // Never before 4000, even if the gear starts earlier: from 2000 gives 4000, from
                // 9000 stays 9000.
                subscene = subscene, zSize = length, zMinimum = Math.Max(gear.From, 4000), zMaximum = gear.To, zMaximumActive = true,
                CheckPoints = [.. grates.Select(grate => new TrackPiece.TrackCheckPoint(-Depth, grate.Z * stretch + BehindGrate))],
            },
            StreetPieces.Floor(0, mouth),
            StreetPieces.Floor(top, length),
            At(0, 0, StreetPieces.Street(place, mouth, 0)),
            At(0, mouth, StreetNodes.HouseRow(place.Look, top - mouth, 1)),
            At(0, top, StreetPieces.Street(place, length - top, 2)),
            At(0, mouth, [new Node("Mouth") { new Renderer("Models/Sewer/Mouth") }]),
            Vault("Down", 3, 0, mouth, stretch, Fall),
            Vault("Along", 7, -Depth, bottom, stretch, 0),
            Vault("Up", 3, -Depth, rise, stretch, -Fall),
            Vault("Roof", 13, 0, mouth, stretch, 0),
            Way(TunnelType.CitytoSewer, mouth, bottom, 0, -Depth),
            Sights.Solid(new(0, -Depth, bottom), rise - bottom),
            Way(TunnelType.SewertoCity, rise, top, -Depth, 0),
            Sight.Region("Underpass", new(0, -Depth, bottom), new(70, Room, rise - bottom), new Tunnel()),
            Sight.Region("Quorvel", new(0, -Depth, mouth), new(70, Room, top - mouth)),
            new Node("Walks", at: new(0, -Depth, 0))
            {
                new TrackObject(),
                new Mirror(),
                walks.Things(stretch).Select(thing => Obstacles.Build(thing, place.Dress)),
                grates.Select(grate => Grate(new(Obstacles.LaneX(grate.Lane), 0, grate.Z * stretch))),
                walks.CoinShapes(stretch).Where(coins => coins.Start > bottom && coins.Start < rise).Select(CoinNodes.Build),
            },
            walks.CoinShapes(stretch).Where(coins => coins.Start < mouth).Select(CoinNodes.Build),
        };
    }

    /// <summary>Whoever runs against it has come to the end of his way.</summary>
    static Node Grate(Vector3 at) =>
        new("HitB1Wall", at, "HitB1Wall", Layers.Obstacle)
        {
            new FlagObject(),
            new BoxCollider { Size = new(17, 30, 2), Center = new(0, 15, 0), Trigger = true },
            new Renderer("Models/Sewer/Grate"),
        };

    static Node Vault(string kind, int blocks, float y, float z, float stretch, float rise) =>
        At(y, z, Enumerable.Range(0, blocks).Select(i =>
        {
            // Each block starts where the last one ended: going down, the three stand at 0, -6.67
            // and -13.33, and the slope ends at -20.
            var block = new Node("Vault", at: new(0, i * rise, i * Art.Sewer.Length * stretch), layer: Layers.Scenery)
            {
                new Renderer("Models/Sewer/" + kind),
            };
            // Stretched along z only, to fill the wider spacing without gaps; height and width
            // stay.
            block.LocalScale = new(1, 1, stretch);
            return block;
        }));

    /// <summary>Light and sky go with the daylight, which is behind him at the bottom.</summary>
    static IEnumerable<Node> Way(TunnelType type, float start, float end, float from, float to)
    {
        // Both ends are placed in the scene and also handed to the Tunnel, so they have to be the
        // same nodes.
        var first = new Node("Start", at: new(0, from, start));
        var last = new Node("End", at: new(0, to, end));
        // Its foot is at -Depth whichever way the slope leads, so Depth is added to reach above
        // the street as well.
        var region = new Vector3(70, Room + Depth, end - start);
        return
        [
            first, last, Sights.Slope(start, end, from, to),
            Sight.Region(
                type.ToString(), new(0, -Depth, start), region,
                new Tunnel { type = type, start = first, end = last, fadeInOut = type == TunnelType.CitytoSewer ? last : first }),
        ];
    }

    static Node At(float y, float z, IEnumerable<Node> things) => new("Street", at: new(0, y, z), layer: Layers.Scenery) { things };
}
