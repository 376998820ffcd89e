namespace Tavik.Visual;

/// A round zone around its object: in full force inside, fading out across a ring.
public class SettingSphere : UpdateOnVisible
{
    const float MinRadius = 0.1f;               // least radius, and least width of the ring

    public bool isActive;
    public float main = 70;                     // the radius of full force
    public float blend = 30;                    // the width of the ring
    public float intensity = 1;

    protected Vector2 position2D;
    protected float blendInv = 1, scaleInv;

    // Uses a sphere of the zone's size to tell whether the zone is on screen.
    public override void BeforeStoring()
    {
        getAllRenderer = false;
        UpdateVariables();
        base.BeforeStoring();
    }

    public override void StartVisible()
    {
        getAllRenderer = false;
        scaleInv = 1 / float.Max(Transform.LocalScale.X, Transform.LocalScale.Y);
        UpdateVariables();
    }

    public void UpdateVariables()
    {
        position2D = Transform.Position.Flat();
        (main, blend) = (float.Max(MinRadius, main), float.Max(MinRadius, blend));
        (blendInv, cullingRadius) = (1 / blend, main + blend);
    }

    public float GetIntensityAt(float wordPosition2D_x, float wordPosition2D_y)
    {
        float distance = Vector2.Distance(position2D, new(wordPosition2D_x, wordPosition2D_y));
        return TavikGeometry.SmoothStep(intensity, 0, float.Max(0, distance * scaleInv - main) * blendInv);
    }
}
