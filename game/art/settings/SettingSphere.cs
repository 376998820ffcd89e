namespace Tavik.Visual;

/// A round influence: full inside, and fading over a ring around that.
public class SettingSphere : UpdateOnVisible
{
    public bool isActive;
    public float main = 70, blend = 30;             // units
    public float intensity = 1;
    public Vector2 position2D;
    public float blendInv = 1, scaleInv;

    /// At a distance from the middle.
    public static float Strength(float distance, float main, float blendInv, float intensity) =>
        TavikGeometry.SmoothStep(intensity, 0, MathF.Max(0, distance - main) * blendInv);

    public override void StartVisible()
    {
        getAllRenderer = false;
        scaleInv = 1 / MathF.Max(Transform.LocalScale.X, Transform.LocalScale.Y);
        UpdateVariables();
    }

    public void UpdateVariables()
    {
        position2D = Transform.Position.Flat();
        (main, blend) = (MathF.Max(main, 0.1f), MathF.Max(blend, 0.1f));
        blendInv = 1 / blend;
        cullingRadius = main + blend;
    }

    public float GetIntensityAt(float wordPosition2D_x, float wordPosition2D_y) =>
        Strength(Vector2.Distance(position2D, new(wordPosition2D_x, wordPosition2D_y)) * scaleInv, main, blendInv, intensity);

    public override void UpdateVisible() { }
}
