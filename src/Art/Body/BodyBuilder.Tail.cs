namespace Art;

partial class BodyBuilder
{
    Vector3 TailRoot => new(0, hip + .2f, -1.3f * bulk);

    void TailBehind()
    {
        On = Bone.Tail;
        mesh.Push(TailRoot.X, TailRoot.Y, TailRoot.Z);
        switch (look.Tail)
        {
            case Tail.Thick:
                mesh.Limb(default, new(0, -1, -2), 1.05f, .7f, look.TopColor);
                mesh.Limb(new(0, -1, -2), new(0, -.9f, -3.9f), .7f, .2f, look.TopColor, 8);
                for (var i = 0; i < 3; i++)
                    mesh.Limb(new(0, .5f - .45f * i, -.8f - i), new(0, 1.35f - .45f * i, -1.2f - i), .36f, .06f, look.SecondColor, 6);
                break;
            case Tail.Tuft:
                mesh.Tube([default, new(.2f, -.6f, -1.4f), new(.6f, .3f, -2.6f), new(.9f, 1.5f, -2.9f)], .24f, look.TopColor);
                mesh.Ellipsoid(new(1, 1.9f, -2.9f), new(.6f, .8f, .6f), look.HatBand, 8);
                break;
            case Tail.Bushy:
                mesh.Limb(default, new(.4f, .2f, -1.4f), .4f, .8f, look.TopColor);
                mesh.Limb(new(.5f, .3f, -1.7f), new(1.5f, 2.4f, -2.6f), 1.05f, .25f, look.SecondColor);
                break;
            case Tail.Fish:
                mesh.Limb(default, new(0, -.4f, -2.2f), .9f, .35f, look.TopColor);
                foreach (var side in Sides)
                    mesh.Limb(new(0, -.4f, -2.1f), new(side * 1.7f, 1, -2.8f), .6f, .12f, look.TopColor * 1.12f, 7);
                break;
        }
        mesh.Pop();
    }
}
