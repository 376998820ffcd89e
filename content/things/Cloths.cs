using Tavik.Visual;

namespace Brondelix.Content;

/// Pieces of cloth that hang in the wind. Each hangs from its upper left corner.
public static class Cloths
{
    const float PointSpacing = 0.8f;                // units between two points of the cloth, roughly
    const float Gravity = -46, Gust = 30;           // units a second squared
    static readonly Curve massCurve = Curve.Line(0, 0.965f, 1, 0.985f);

    /// Cloth on a line. `to` is the place of its other upper corner.
    public static SceneObject Hung(string art, Vector2 to, float length, Color? tint = null, float gust = Gust, float thread = PointSpacing)
    {
        int strands = Math.Max(3, (int)MathF.Round(to.Length() / thread) + 1), points = Math.Max(3, (int)MathF.Round(length / thread) + 1);
        var piece = Template("Cloth").With<MeshRenderer>(r => r.SharedMaterial = MaterialOf(art)).Child("Near corner", o => o.At(0, 0, 0.25f))
            .Child("Far corner", o => o.At(to.X, to.Y, 0.25f));
        return piece.With<ClothVerlet>(c =>
        {
            (c.attachedA, c.attachedB) = (piece.Transform.Find("Near corner").Object, piece.Transform.Find("Far corner").Object);
            (c.resolutionX, c.resolutionY, c.segmentLength) = (points, strands, length / (points - 1));
            (c.solverIterations, c.iterationBeforeStart, c.massGradiant) = (6, 90, massCurve);
            (c.globalForce, c.myColor) = (new(0, Gravity, 0), tint ?? Color.White);
            c.cullingRadius = to.Length() + length;
        }).With<Breeze>(b =>
            (b.steadyPull, b.gust, b.flutter, b.flutterRate) =
                (new(0, Gravity), new(gust, 0.3f * gust), new(0.7f * gust, 0), 0.44f * MathF.Sqrt(-Gravity / length)));
    }

    /// A flag that hangs from the top of a pole. `height` is the length of its edge along the pole.
    public static SceneObject Flown(string art, float height, float length) =>
        Hung(art, new(0, -height), length).Tuned<Breeze>(b => (b.steadyPull, b.gust, b.flutter, b.flutterRate) = (new(70, -22), new(40, 26), new(0, 90), 2.3f));

    /// Only the drawing of the cloth: it is flat and doesn't move.
    public static SceneObject Plain(string art) => Template("Plain cloth").Child("Art", o => o.Turned(-90).Scaled(1, -1).Drawn("cloth/" + art));

    static Material MaterialOf(string art) => GroundBands.MaterialOf("cloth/" + art);
}
