namespace Tavik.Visual;

/// A round zone around its object: in full force inside, fading out across a ring.
public class SettingSphere : UpdateOnVisible
{
    const float MinRadius = 0.1f;               // least radius, and least width of the ring

    public bool isActive;
    public float main = 70;                     // radius within which the zone has its full effect
    public float blend = 30;                    // units beyond `main` over which the zone fades out
    public float intensity = 1;

    protected Vector2 position2D;
    protected float blendInv = 1, scaleInv;

    // The zone itself draws nothing. So `getAllRenderer` is off, and a sphere of the zone's size tells whether the zone is on screen.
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
