namespace Tavik.Visual;

/// Lets a surface flow without end: two layers of it drift, and each jumps back while only the other one shows.
public class ComplexUVScrollParameters : UpdateOnVisible
{
    const float RoundsPerSpeed = 0.1f;          // rounds a second at a speed of 1; in a round, each layer drifts and jumps back once

    static readonly int idDistorsionA = Shader.PropertyId("_DistorsionA"), idDistorsionB = Shader.PropertyId("_DistorsionB"), idAlphaAB = Shader.PropertyId("_AlphaAB");

    public float distorsionIntensity = 0.7f;    // how far a layer drifts
    public float speed = 1.5f;                  // how many times each layer drifts and jumps back in ten seconds
    public bool timeScaleDependent = true;

    MeshRenderer meshRenderer;

    public override void OnWake() => getAllRenderer = Get<Renderer>() != null;

    public override void StartVisible()
    {
        meshRenderer = Get<MeshRenderer>();
        if (meshRenderer == null) Enabled = false;
    }

    public override void UpdateVisible()
    {
        if (meshRenderer == null || !meshRenderer.Material.Is(out var surface)) return;
        float round = (timeScaleDependent ? Clock.Now : (float)Clock.WallTime) * speed * RoundsPerSpeed % 1;
        surface.Set(idDistorsionA, distorsionIntensity * round);
        surface.Set(idDistorsionB, distorsionIntensity * ((round + 0.5f) % 1));
        surface.Set(idAlphaAB, MathF.Abs(2 * round - 1));
    }
}
