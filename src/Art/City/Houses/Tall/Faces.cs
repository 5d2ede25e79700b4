namespace Art;

static class Faces
{
    /// <summary>
    /// Draws on the front and on both sides of a house that stands from x 0 to its width and back from z 0: each time z looks
    /// outwards and x runs from 0 to the number that is handed over.
    /// </summary>
    public static void Draw(MeshBuilder mesh, float width, float depth, Action<float> draw)
    {
        draw(width);
        foreach (var side in Sides)
        {
            mesh.Push(TurnY(side * 90) * Move(side < 0 ? 0 : width, 0, side < 0 ? -depth : 0));
            draw(depth);
            mesh.Pop();
        }
    }
}
