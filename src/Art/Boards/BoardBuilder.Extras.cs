namespace Art;

partial class BoardBuilder
{
    void Extras()
    {
        Hang(board.Extra switch
        {
            Extra.Fan or Extra.Balls => BoardBone.Rear,
            Extra.Sprout or Extra.Beak or Extra.Ring => BoardBone.Front,
            _ => BoardBone.Deck,
        });
        switch (board.Extra)
        {
            case Extra.Fringe:
                foreach (var end in Sides)
                {
                    Hang(end > 0 ? BoardBone.Front : BoardBone.Rear);
                    for (var i = -3; i < 4; i++)
                        mesh.Box(new(i * .66f * board.Width, 0, end * 5.75f), new(.3f, .3f, 1.1f), board.ExtraColor);
                }
                break;
            case Extra.Fan:
                for (var i = -3; i < 4; i++)
                {
                    var (x, z) = MathF.SinCos(i * 24 * Degree);
                    Horn(0, .3f, -4.2f, 2.9f * x, 1.3f, -4.2f - 2.9f * z, .2f, .55f, i % 2 == 0 ? board.MarkColor : board.ExtraColor);
                }
                break;
            case Extra.Ring:
                mesh.Glow = 1;
                mesh.Push(Stretch(1, 1, 1.5f));
                mesh.Ring(3.7f, .22f, board.ExtraColor, 24, 5);
                mesh.Pop();
                mesh.Glow = 0;
                break;
            case Extra.Sprout:
                for (var i = -1; i < 2; i++)
                    Horn(i * .4f, .2f, 5, i * 1.3f, .6f, 7.2f - .5f * i * i, .3f, .5f, board.ExtraColor);
                break;
            case Extra.Beak:
                mesh.Push(TurnX(90) * Move(0, .2f, 5));
                mesh.Lathe(7, board.ExtraColor, 1, .9f, false, (.75f, 0), (.6f, .5f), (0, 1.6f));
                mesh.Pop();
                break;
            case Extra.Teeth:
                for (var i = -2.5f; i < 3; i++)
                    Horn(i * .55f, .4f, 4.6f - MathF.Abs(i) * .5f, i * .6f, .6f, 5.7f - MathF.Abs(i) * .5f, .28f, .03f, White);
                mesh.Push(Stretch(.4f, 1, 1));
                Horn(0, .3f, -3.4f, 0, 2.3f, -4.8f, 1, .1f, board.Color);
                mesh.Pop();
                break;
            case Extra.Balls:
                mesh.Ellipsoid(new(0, 2.4f, -4.8f), new(1.1f, 1.25f, 1.1f), board.MarkColor);
                break;
        }
        foreach (var side in Sides)
        {
            Hang(board.Extra switch
            {
                Extra.RoundEars or Extra.BigEars or Extra.Arms => side < 0 ? BoardBone.Left : BoardBone.Right,
                Extra.Flames or Extra.Balls => BoardBone.Rear,
                _ => BoardBone.Deck,
            });
            Beside(side, board.Width);
        }
        Hang(BoardBone.Deck);
    }

    /// <summary>What is built next moves with it.</summary>
    void Hang(BoardBone bone) => mesh.Bone = (float)bone;

    void Horn(float x, float y, float z, float endX, float endY, float endZ, float radius, float endRadius, Vector3 color) =>
        mesh.Limb(new(x, y, z), new(endX, endY, endZ), radius, endRadius, color, 5);

    void Beside(int side, float wide)
    {
        switch (board.Extra)
        {
            case Extra.Wheels:
                foreach (var end in Sides)
                {
                    Hang(end > 0 ? BoardBone.Front : BoardBone.Rear);
                    Horn(side * 2.1f * wide, -.4f, end * 3.3f, side * 2.7f * wide, -.4f, end * 3.3f, .85f, .85f, board.ExtraColor);
                    // by its hub one sees it turn
                    mesh.Box(new(side * (2.7f * wide + .5f), -.4f, end * 3.3f), new(.5f, .3f, 1.1f), Mix(board.ExtraColor, White, .6f));
                }
                break;
            case Extra.Fins:
                Horn(side * 1.7f * wide, .2f, -3.2f, side * 2.9f * wide, 1.9f, -5.4f, .75f, .2f, board.ExtraColor);
                break;
            case Extra.RoundEars:
                mesh.Ellipsoid(new(side * 1.9f * wide, .5f, 4.5f), new(1.15f, .6f, 1.15f), board.Color);
                mesh.Ellipsoid(new(side * 1.9f * wide, .85f, 4.5f), new(.65f, .4f, .65f), board.ExtraColor, 9);
                break;
            case Extra.BigEars:
                mesh.Ellipsoid(new(side * 3.1f * wide, .3f, 2.4f), new(1.6f, .35f, 2.1f), board.Color);
                mesh.Ellipsoid(new(side * 3.1f * wide, .5f, 2.4f), new(1.1f, .3f, 1.5f), board.ExtraColor, 9);
                break;
            case Extra.Horns:
                Horn(side * 1.2f * wide, .3f, 4.4f, side * 2.8f * wide, .9f, 4.9f, .5f, .38f, board.ExtraColor);
                Horn(side * 2.8f * wide, .9f, 4.9f, side * 3 * wide, 1.3f, 6.4f, .38f, .06f, board.ExtraColor);
                break;
            case Extra.Antlers:
                Horn(side * .9f, .4f, 4.4f, side * 2.9f, 1.2f, 5.6f, .28f, .22f, board.ExtraColor);
                Horn(side * 2.9f, 1.2f, 5.6f, side * 3, 1.4f, 7, .22f, .1f, board.ExtraColor);
                Horn(side * 2, .9f, 5.1f, side * 1.7f, 1.2f, 6.5f, .2f, .1f, board.ExtraColor);
                break;
            case Extra.Eyes or Extra.Teeth or Extra.Beak:
                mesh.Ellipsoid(new(side, .6f, 3.7f), new(.6f, .5f, .6f), White, 7, 1, 1);
                mesh.Ellipsoid(new(side * .95f, .9f, 3.75f), new(.3f, .28f, .3f), Rgb(0x34305E), 6, 1, 1);
                break;
            case Extra.Flames:
                mesh.Glow = 1;
                Horn(side * 1.3f, .2f, -4.6f, side * 2, .9f, -7, .75f, .08f, board.ExtraColor);
                Horn(side * .45f, .2f, -4.8f, side * .5f, .9f, -7.8f, .7f, .08f, board.Glow);
                mesh.Glow = 0;
                break;
            case Extra.Leaves:
                Hang(BoardBone.Rear);
                Horn(side * .4f, .3f, -4.9f, side * 1.7f, 1, -7.3f, .35f, .5f, board.ExtraColor);
                Hang(side < 0 ? BoardBone.Left : BoardBone.Right);
                Horn(side * 1.6f * wide, .3f, 2.6f, side * 3.1f * wide, .7f, 3.8f, .5f, .1f, board.ExtraColor);
                break;
            case Extra.Balls:
                mesh.Ellipsoid(new(side * 1.7f, 1.9f, -4.6f), new(1, 1.15f, 1), side > 0 ? board.ExtraColor : board.Glow);
                break;
            case Extra.Rails:
                mesh.Tube(
                    [new(side * 2.1f, -.9f, -5), new(side * 2.1f, -.9f, 4.2f), new(side * 2, .2f, 5.9f), new(side * 1.5f, 1.2f, 5.4f)],
                    .24f, board.ExtraColor, 5);
                break;
            case Extra.Arms:
                for (var i = 0; i < 3; i++)
                    mesh.Tube(
                        [
                            new(side * (.5f + .5f * i), -.3f, -2.8f + i),
                            new(side * (1.6f + .9f * i), 0, -4.6f + 1.1f * i),
                            new(side * (2 + .9f * i), .5f, -6.6f + 1.6f * i),
                        ],
                        .5f, board.Color, 5, .16f);
                break;
            case Extra.Prongs:
                mesh.Box(new(side * 1.35f, 0, 5.4f), new(1.3f, .9f, 2.4f), board.Color);
                mesh.Box(new(side * 1.35f, 0, 6.9f), new(1.35f, .95f, 1.3f), board.ExtraColor);
                break;
        }
    }
}
