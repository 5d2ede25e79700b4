namespace Gallery;

/// <summary>Where the runner is, and how he moves, in the robot's head.</summary>
readonly record struct Pace(float X, int Lane, float Y, float Fall, float Roll, bool Grounded, float Z, float Jump)
{
    const float LaneWidth = 20;
    const float Gravity = 200;
    const float Dive = 89.4f;
    const float RollTime = .7f;
    const float WayAcross = 30;

    // half a lane of obstacle and the runner's own half
    const float Reach = 3.5f;
    const float Step = 2;
    const float Long = 20;

    // how he flies in shoes that lift him higher is less sure
    const float Known = 20;

    public float LaneX => (Lane - 1) * LaneWidth;
    public bool Changes => X != LaneX;

    public Pace? After(SwipeDir move) => move switch
    {
        SwipeDir.None => this,
        SwipeDir.Left when Lane > 0 && !Changes => this with { Lane = Lane - 1, Roll = 0 },
        SwipeDir.Right when Lane < 2 && !Changes => this with { Lane = Lane + 1, Roll = 0 },
        SwipeDir.Up when Grounded => this with { Fall = MathF.Sqrt(2 * Gravity * Jump), Roll = 0, Grounded = false },
        SwipeDir.Down when Roll <= 0 && !Changes => this with { Fall = -Dive, Roll = RollTime, Grounded = false },
        _ => null,
    };

    /// <summary>A moment later; null when he hits something.</summary>
    /// <param name="margin">Things are so much longer than they are.</param>
    /// <param name="floor">How high the street is, or the water.</param>
    public Pace? Go(List<Block> blocks, float speed, float time, float margin, float floor)
    {
        var way = speed * time;
        var across = speed * time * LaneWidth / WayAcross;
        var x = X + Math.Clamp(LaneX - X, -across, across);
        var fall = Fall - Gravity * time;
        var y = Y + (Fall + fall) / 2 * time;
        var z = Z + way;
        var ground = floor;
        var height = Roll > 0 ? 6f : 12;
        var left = Math.Min(X, x) - Reach;
        var right = Math.Max(X, x) + Reach;
        // who is on a ramp gets onto the roof at its end, which is no help in the next lane
        var roof = 0f;
        var lane = X;
        var step = Grounded || Jump <= Known ? Step : -Step;
        foreach (var block in blocks)
            if (Climbs(block, z))
            {
                roof = Math.Max(roof, block.TopAt(block.End));
                lane = (block.Left + block.Right) / 2;
            }
        foreach (var block in blocks)
        {
            if (block.Left >= right || block.Right <= left || block.End + margin + Reach <= Z || block.Start - margin - Reach >= z)
                continue;
            var top = block.TopAt(z);
            // who comes from above lands on what is long enough
            var low = block.End - block.Start > Long ? Y : Math.Min(Y, y);
            if (low + step >= top || Climbs(block, z) || top <= roof + Step && block.Left < lane && block.Right > lane)
            {
                // what he can stand on ends where it ends
                if (block.Start < z && block.End + Reach > z && block.Left < x + Reach && block.Right > x - Reach)
                    ground = Math.Max(ground, top);
            }
            else if (Math.Min(Y, y) + height > block.Bottom)
                return null;
        }
        var lands = y <= ground;
        return new(x, Lane, lands ? ground : y, lands ? 0 : fall, Math.Max(0, Roll - time), lands, z, Jump);
    }

    // onto a ramp from its lower end, not from the side
    bool Climbs(in Block ramp, float z) =>
        ramp.Rise > 0 && ramp.Left < X && ramp.Right > X && ramp.Start - Reach < z && ramp.End + Reach > Z && Y + Step >= ramp.TopAt(Z);

    /// <summary>The same for places and movements that differ little.</summary>
    public int Key(int step) =>
        HashCode.Combine(step, (int)(X / 3), Lane, (int)(Y / 2), (int)(Fall / 12), (int)(Roll * 10));
}
