namespace Art;

partial class BodyBuilder
{
    void Patterns()
    {
        for (var i = 0; i < look.Hoops.Count; i++)
        {
            var height = .74f / look.Hoops.Count;
            Band(.06f + i * height, .06f + (i + .55f) * height, look.Hoops[i]);
        }
        if (look.Dots)
            Dots();
        if (look.Patch)
            mesh.Ellipsoid(
                new(0, hip + torso * .38f, .62f * bulk + belly * .65f), new(1.2f * bulk, 1.5f, .78f * bulk + belly * .45f),
                look.SecondColor, 12);
    }

    /// <summary>Front and back only: arms hide the sides.</summary>
    void Dots()
    {
        for (var i = 0; i < 12; i++)
        {
            var angle = (i % 4 * 56 - 84 + i / 4 % 2 * 28) * Degree;
            var face = i % 2 == 0 ? 1 : -1;
            var height = .16f + .25f * (i / 4);
            mesh.Push(
                TurnY(face > 0 ? 0 : 180)
                    * Move(
                        MathF.Sin(angle / 2) * 1.25f * bulk, hip + torso * height,
                        face * (1.1f * bulk + Bulge(height)) + Bulge(height) * .5f));
            mesh.Dome(default, new(.4f, .4f, .24f), look.SecondColor);
            mesh.Pop();
        }
    }

    /// <summary>The mark on back and chest; what is carried there hides it.</summary>
    void Marks(float front)
    {
        mesh.Glow = look.Glow ? 1 : 0;
        if (front > 0 && look.Back is not (Back.Ball or Back.Staff))
        {
            mesh.Push(0, hip + torso * front, 1.12f * bulk + belly * .7f);
            mesh.Mark(look.Mark, .62f, look.SecondColor, look.TopColor);
            mesh.Pop();
        }
        if (look.Back is Back.None or Back.Fan)
        {
            mesh.Push(TurnY(180) * TurnX(4) * Move(0, hip + torso * .56f, -1.12f * bulk - belly * .2f));
            mesh.Mark(look.Mark, 1.05f * bulk, look.SecondColor, look.TopColor);
            mesh.Pop();
        }
        mesh.Glow = 0;
    }
}
