/*
 * Holds the table of all cities and event runs and enters each in the catalog as a scene. A plan
 * consists of a name, the numbers of the cities one can go on to, and one or more stretches, each
 * with a look, a list of pattern names and, if wanted, its sights. The table is plain data that is
 * filled when the class is first used; AddTo then walks through it once and registers how each
 * scene is built. Adding a city means adding an entry here, with nothing to change in AddTo.
 */
namespace Laneway;

/// <summary>Which cities there are and what their streets hold.</summary>
static class Cities
{
    /// <summary>
    /// The order matters, for the numbers in the second argument are positions in this array. Paris
    /// is 0, Bangkok 1, NewYork 2, Candy 3 and Mine 4, and each of the first four lists the other
    /// four but not itself: Bangkok, at 1, has [0, 2, 3, 4]. Moving an entry or putting one in
    /// between would send those ways to the wrong city, so a new one is best added at the end. In
    /// the pattern lists a comma parts the names, also at the end of a line; one left out there
    /// would run two names together.
    /// </summary>
    public static readonly CityPlan[] All =
    [
        // Wide, friendly, teaches every move by coins. The yard is a playground of roofs; the boulevard and the arcades are a dance.
        new(
            "Paris",
            [1, 2, 3, 4],
            new Stretch(
                "Paris",
                """
                stroll, bench, lone car, hop, duck, sidestep, first roof, train left, two doors, behind the car, side by side, two bars,
                mixed pair, car row, narrow street, wide door, depot, side street, bus stop, oncoming car, flower bed, loose animal,
                road works, rush hour, garden, fork, car park, big hop, gate, odd one, alley, hop duck, traffic, drum,
                in and out, bars aside, hop along, crooked way, bus lane, building site, wrong way, tango, vault, needle, finale
                """
            )
            {
                Sights = [Sights.Tunnel, Sights.Trampoline, .. Sights.TramCrossings],
            },
            new Stretch(
                "Paris/Yard",
                """
                stroll, drift, high road, roof change, roof gap, three roofs, arrival, train ahead, express, passing place, last coin,
                narrow street, depot, signal, fuse, out of order, low road, second train, two at once, tall alley, only way up,
                hop the gap, late gate, change of mind, zigzag,
                in and out, building site, upper street, roof dance, junction, closing time, needle
                """
            )
            {
                Sights = [Sights.Platform, Sights.Bound],
            },
            new Stretch(
                "Paris/Boulevard",
                """
                stroll, drift, bench, hop, duck, two doors, train ahead, pinch, side by side, two bars, mixed pair, narrow street,
                two buses, flower bed, high hop, garden, big duck, big hop, gate, high gate, hop duck, double gate, two voices, duck hop,
                drum, free beat, hurdles,
                crooked way, hop along, bars aside, in and out, waltz, polka, tango, finale, roof dance
                """
            )
            {
                Sights = [.. Sights.WallRuns, Sights.CoinBags],
            },
            new Stretch(
                "Paris/Arcades",
                """
                stroll, bench, duck, sidestep, swap, first roof, high road, last coin, two bars, mixed pair, wide door, depot, signal,
                fuse, big duck, toll, odd one, keyhole, late gate, high gate, alley, duck hop, quick step, lock,
                crooked way, hop along, bars aside, building site, in and out, vault, polka, eel, hop eel, upper street
                """
            )
        )
        {
            // Paris alone sets this; the others keep the default. It is also the entry at 0, the
            // first city to which the way out of the mine leads, so another city put before it
            // would take over that part but not the teaching.
            Teaches = true,
        },
        // Hot and crowded: stalls leave narrow gates, animals run up from the quay.
        new(
            "Bangkok",
            [0, 2, 3, 4],
            new Stretch(
                "Bangkok",
                """
                stroll, bench, hedge, hop, duck, sidestep, pinch, loose animal, side by side, two bars, mixed pair, narrow street,
                wide door, depot, flower bed, fuse, high hop, hurdle lane, soft side, gate, toll, keyhole, late gate, high gate,
                double gate, two voices, change of mind, lock,
                crooked way, hop along, bars aside, building site, in and out, market day, waltz, vault, eel, hop eel
                """
            ),
            new Stretch(
                "Bangkok/Quay",
                """
                drift, lone car, loose animal, thread, behind the car, swap, two doors, car hop, car row, side street, mixed pair,
                bus stop, oncoming car, signal, road works, rush hour, fork, stampede, soft side, after the roof, one door, gold alley,
                traffic, snake, cones,
                in and out, hop along, bus lane, building site, hop eel, drove, market day, wrong way, needle, eel
                """
            )
        ),
        // Tall and fast: traffic to weave through, then whole blocks on the roofs of the elevated line.
        new(
            "NewYork",
            [0, 1, 3, 4],
            new Stretch(
                "NewYork",
                """
                stroll, lone car, train left, train ahead, express, thread, nose to nose, behind the car, swap, car row, side by side,
                mixed pair, wide door, side street, bus stop, two buses, oncoming car, oncoming bus, signal, road works, rush hour,
                car hop, second train, two at once, car park, one door, traffic, change of mind, snake, zigzag, hop slalom,
                in and out, hop along, bus lane, building site, wrong way, rush night, needle, eel, hop eel
                """
            )
            {
                Sights = [Sights.Stairs, Sights.SpeedStrips],
            },
            new Stretch(
                "NewYork/Elevated",
                """
                drift, first roof, high road, roof change, roof gap, three roofs, arrival, both sides, passing place, narrow street,
                depot, two bars, signal, fuse, high hop, out of order, last coin, low road, after the roof, tall alley, only way up,
                hop the gap, alley, gold alley, high gate, cones,
                crooked way, hop along, bars aside, building site, bus lane, upper street, roof dance, junction, closing time
                """
            )
            {
                Sights = [Sights.OneWay, Sights.Platform],
            }
        ),
        // Soft obstacles, most coins, a dare round every corner.
        new(
            "Candy",
            [0, 1, 2, 3],
            new Stretch(
                "Candy",
                """
                drift, hedge, bench, hop, car hop, thread, last coin, loose animal, side by side, two bars, car row, wide door,
                flower bed, oncoming car, bus stop, garden, hurdle lane, low road, stampede, big hop, soft side, gold alley, hop duck,
                free beat, crooked way, in and out, hop along, bus lane, drove, waltz, polka, finale, tango
                """
            )
            {
                Sights = [Sights.Trampoline, Sights.CoinBags],
            },
            new Stretch(
                "Candy/Railway",
                """
                stroll, high road, roof gap, three roofs, train left, arrival, express, passing place, nose to nose, narrow street, depot,
                mixed pair, signal, fuse, hurdle lane, low road, second train, two at once, hop the gap, gold alley, double gate, zigzag,
                building site, in and out, crooked way, upper street, roof dance, junction, closing time, needle
                """
            )
            {
                Sights = [Sights.Bound],
            }
        ),
        // One long rush on rails. Its only way out leads to the first city, which is always open.
        new("Mine", [], new Stretch("Mine", Patterns.Mine)) { Gears = Gear.Mine },
        // Event runs have streets of their own, without a way to anywhere else.
        new(
            "CrazyRunner",
            [],
            new Stretch(
                "NewYork/Elevated",
                """
                drift, hop, first roof, high road, roof change, three roofs, train left, express, narrow street, depot, mixed pair,
                signal, low road, alley, tall alley, hop duck, gold alley, drum
                """
            )
            {
                Sights = [Sights.OneWay, Sights.Bound],
            },
            new Stretch(
                "NewYork",
                """
                stroll, lone car, thread, nose to nose, swap, car row, side by side, two buses, oncoming car, oncoming bus, road works,
                rush hour, second train, two at once, traffic, high gate, snake, hop slalom
                """
            )
            {
                Sights = [Sights.Stairs, Sights.SpeedStrips],
            }
        )
        {
            // The mark is needed beside the empty list of ways, since Mine has an empty list too
            // and is no event run. The streets borrow the looks of NewYork but not its lists: 18
            // patterns here stand against 40 in the city's own street, and some, such as "high
            // gate", do not occur there at all. A change to the city's list therefore does not
            // reach this one. The roofs come first here, while the city begins in the street.
            IsForEvents = true,
        },
        new(
            "TeamWork",
            [],
            new Stretch(
                "Paris/Boulevard",
                """
                stroll, drift, hop, duck, sidestep, two doors, first roof, swap, train ahead, side by side, two bars, flower bed, garden,
                big hop, gate, odd one, double gate, duck hop
                """
            )
            {
                Sights = [.. Sights.WallRuns],
            },
            new Stretch(
                "Paris",
                """
                stroll, bench, lone car, car hop, train left, behind the car, mixed pair, car row, bus stop, oncoming car, depot, fork,
                car park, big duck, alley, hop duck, traffic, drum
                """
            )
            {
                Sights = [Sights.Tunnel, Sights.Trampoline],
            }
        )
        {
            // Both looks come from Paris, with the boulevard before the plain street. The sights
            // are chosen anew as well: the wall runs without the coin bags, the tunnel and the
            // trampoline without the tram crossings. WallRuns is a collection and has to be spread
            // with two dots, while Tunnel and Trampoline are single entries.
            IsForEvents = true,
        },
        new(
            "Marathon",
            [],
            new Stretch(
                "Bangkok/Quay",
                """
                stroll, drift, bench, lone car, hop, duck, loose animal, behind the car, car row, wide door, side street, bus stop,
                oncoming car, rush hour, road works, fork, car park, stampede, traffic
                """
            )
            {
                Sights = [Sights.Trampoline],
            },
            new Stretch(
                "Bangkok",
                """
                stroll, hedge, sidestep, two doors, side by side, two bars, car row, wide door, mixed pair, narrow street, flower bed,
                fuse, road works, hurdle lane, fork, soft side, garden, duck hop
                """
            )
            {
                Sights = [Sights.Bound, Sights.CoinBags],
            }
        )
        {
            // The looks are those of Bangkok, the quay first. Sights belong to a stretch and not
            // to a look: Bangkok itself sets none for either street, yet here the quay has a
            // trampoline and the other street Bound and coin bags.
            IsForEvents = true,
        },
    ];

    /// <summary>
    /// Makes each plan known under "Scenes/" and its name, so that Paris is found as
    /// "Scenes/Paris". The name is thus the key: it must differ from that of each other plan, and
    /// whoever asks for a scene must use the same spelling, as in "Scenes/NewYork" without a space.
    /// </summary>
    public static void AddTo(Catalog catalog)
    {
        // Nothing is filtered out, so Mine and the three event runs are entered like the cities,
        // eight scenes in all. Build is handed over and not called, which keeps this loop cheap:
        // no street is put together until the scene is asked for.
        foreach (var city in All)
            catalog.Add("Scenes/" + city.Name, city.Build);
    }
}
