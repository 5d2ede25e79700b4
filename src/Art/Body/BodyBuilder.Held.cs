namespace Art;

partial class BodyBuilder
{
    /// <summary>Sticks go through the fist: with the forearm level, their ends stand upright.</summary>
    void InHand(Vector3 hand)
    {
        switch (look.Held)
        {
            case Held.Paddle:
                Paddle(hand);
                break;
            case Held.Microphone:
                Stick(-.5f, .9f, .18f, .24f, dark);
                mesh.Ellipsoid(hand + new Vector3(0, 0, 1.3f), new(.46f), look.SecondColor, 9);
                break;
            case Held.Wand:
                Stick(-.6f, 2, .12f, .12f, dark);
                mesh.Glow = 1;
                mesh.Ellipsoid(hand + new Vector3(0, 0, 2.3f), new(.42f), look.SecondColor, 7);
                mesh.Glow = 0;
                break;
            case Held.Bouquet:
                Stick(-.4f, .7f, .16f, .5f, Rgb(0x4FB45A));
                for (var i = 0; i < 6; i++)
                {
                    var angle = i * 72 * Degree;
                    mesh.Bud(
                        hand + new Vector3(.5f * MathF.Sin(angle), .5f * MathF.Cos(angle), i == 5 ? 1.5f : 1.15f), new(.44f),
                        look.NeckColor * .9f, i % 2 == 0 ? look.NeckColor : look.SecondColor);
                }
                break;
        }

        void Stick(float from, float to, float fromRadius, float toRadius, Vector3 color) =>
            mesh.Limb(hand + new Vector3(0, 0, from), hand + new Vector3(0, 0, to), fromRadius, toRadius, color, 7);
    }

    /// <summary>The station master's signal.</summary>
    void Paddle(Vector3 hand)
    {
        mesh.Limb(hand - new Vector3(0, 0, .7f), hand + new Vector3(0, 0, 1.6f), .15f, .15f, Rgb(0xB9784F), 7);
        mesh.Push(hand.X, hand.Y, hand.Z + 2.7f);
        mesh.Lathe(20, cream, 1, 1, false, (0, -.14f), (1.34f, -.14f), (1.4f, 0), (1.34f, .14f), (0, .14f));
        mesh.Lathe(20, Rgb(0x2FA772), 1, 1, false, (0, -.19f), (1.02f, -.19f), (1.02f, .19f), (0, .19f));
        mesh.Pop();
    }
}
