/// One after-image: a character as it looked at one moment, fading away.
public class CustomSkeletonGhostRenderer : Behaviour
{
    readonly Mesh snapshot = new();
    MeshRenderer meshRenderer;
    Material source, faded;                                       // the material that all after-images share, and this one's own copy, which fades
    Gradient baseColor;
    int paramToFade, colorParamToFade;
    float fadeDuration = 10, elapsed;                             // seconds

    public override void OnWake() => meshRenderer = Object.GetOrAdd<MeshRenderer>();

    public void Initialize(Mesh mesh, Material material, Gradient gradient, float duration, int sortingLayer, int order, string fadeParam, string colorParam)
    {
        Object.Active = true;
        if (material != source)
        {
            if (faded != null) Destroy(faded);
            (source, faded) = (material, new(material));
        }
        snapshot.CopyFrom(mesh);
        (meshRenderer.SharedMesh, meshRenderer.SharedMaterial, meshRenderer.sortingLayer, meshRenderer.order) = (snapshot, faded, sortingLayer, order);
        (baseColor, fadeDuration, elapsed) = (gradient, duration, 0);
        (paramToFade, colorParamToFade) = (Shader.PropertyId(fadeParam), Shader.PropertyId(colorParam));
        Show(0);
    }

    public override void OnFrame()
    {
        elapsed += Clock.Delta;
        if (elapsed < fadeDuration) Show(elapsed / fadeDuration);
        else Object.Active = false;
    }

    void Show(float progress)
    {
        faded.Set(colorParamToFade, baseColor.At(progress));
        faded.Set(paramToFade, 1 - progress);
    }

    public void Cleanup() => Destroy(Object);

    public override void OnDestroyed()
    {
        DestroyNow(snapshot);
        if (faded != null) DestroyNow(faded);
    }
}
