namespace Brondelix.Content;

/// Painted pictures for cutscenes: they hang in a row far above the level, each as large as the screen.
public static class Stills
{
    const float HangHeight = 700, Spacing = 130;    // units above the level; units from one picture to the next
    const float Width = 96, Height = 54;

    static readonly Mesh sheet = Sheet();

    /// Hangs up a picture, and returns its middle for `MoveCamera`.
    public static Vector2 Hang(string print, int place)
    {
        var middle = LevelPart.SceneryMiddle + new Vector2(Spacing * place, HangHeight);
        Place(print, middle.X, middle.Y)
            .With<MeshRenderer>(m => (m.SharedMesh, m.texture, m.SharedMaterial) = (sheet, LevelPictures.Of(print), new("Sprite") { Name = print }));
        return middle;
    }

    static Mesh Sheet()
    {
        var mesh = new Mesh { Name = "Still" };
        Vector2[] corners = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];
        mesh.SetVertices([.. corners.Select(corner => new Vector3((corner.X - 0.5f) * Width, (corner.Y - 0.5f) * Height, 0))]);
        mesh.SetUv(corners);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        mesh.FitBounds();
        return mesh;
    }
}
