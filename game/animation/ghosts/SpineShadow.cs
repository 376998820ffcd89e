/// Draws a character a second time, in one colour and slightly shifted.
public class SpineShadow : Behaviour
{
    const string GhostingEvent = "Ghosting", TextureFade = "_TextureFade";

    public bool SpineShadowEnabled = true;
    public Color color = new(1, 1, 1, 0);                         // all zeros keep the character's own colours
    public Shader shader;
    public Material newMat;                                       // used instead of a copy of the character's material
    public float textureFade = 1;
    public Vector3 positionOffset, scaleRatio = Vector3.One;
    public Quaternion rotationOffset = Quaternion.Identity;

    SpineShadowRenderer shadowRenderer;
    SkeletonRenderer skeletonRenderer;
    MeshRenderer meshRenderer;
    readonly Dictionary<Material, Material> materialTable = new();

    public override void OnStart()
    {
        if (shader == null) shader = Shader.Find(CustomSkeletonGhost.GhostingShaderName);
        skeletonRenderer = Get<SkeletonRenderer>();
        if (skeletonRenderer != null) skeletonRenderer.EventRaised += OnClipEvent;
    }

    public void EnableSpineShadow() => SpineShadowEnabled = true;
    public void EnableRenderingShadow() => SpineShadowEnabled = true;

    public override void OnFrame()
    {
        if (!SpineShadowEnabled) return;
        if (shadowRenderer == null)
        {
            shadowRenderer = new SceneObject(Name + " Shadow", Transform) { Layer = Layer }.Add<SpineShadowRenderer>();
            shadowRenderer.Object.Active = false;
        }
        else if (!shadowRenderer.initDone) Show();
    }

    void Show()
    {
        meshRenderer = Get<MeshRenderer>();
        if (meshRenderer == null) return;
        shadowRenderer.Initialize(meshRenderer, meshRenderer.SharedMesh, newMat != null ? newMat : ShadowMaterial(), color, false, 0, meshRenderer.sortingLayer, meshRenderer.order);
        var place = shadowRenderer.Transform;
        (place.LocalPosition, place.LocalRotation, place.LocalScale) = (positionOffset, rotationOffset, scaleRatio);
    }

    Material ShadowMaterial()
    {
        var own = meshRenderer.SharedMaterial != null ? meshRenderer.SharedMaterial : Material.Default;
        if (materialTable.TryGetValue(own, out var copy)) return copy;
        copy = new(own) { Shader = shader, Color = Color.White };
        if (copy.Has(TextureFade)) copy.Set(TextureFade, textureFade);
        return materialTable[own] = copy;
    }

    void OnClipEvent(ClipEvent happening)
    {
        if (happening.name != GhostingEvent) return;
        SpineShadowEnabled = happening.integer > 0;
        if (!string.IsNullOrEmpty(happening.text)) color = HexToColor(happening.text);
    }

    /// Returns magenta for a text that isn't a colour.
    public static Color HexToColor(string hex)
    {
        hex = hex.Replace("#", "");
        if (hex.Length < 6) return new(1, 0, 1);
        hex = hex.Length == 8 ? hex : hex[..6];
        return hex.All(char.IsAsciiHexDigit) ? Color.Hex("#" + hex) : new(1, 0, 1);
    }

    public void DisableSpineShadow() => StopRenderingShadow();

    public void StopRenderingShadow()
    {
        if (shadowRenderer != null) shadowRenderer.Cleanup();
        shadowRenderer = null;
        foreach (var material in materialTable.Values) Destroy(material);
        materialTable.Clear();
        SpineShadowEnabled = false;
    }

    public override void OnDestroyed()
    {
        if (skeletonRenderer != null) skeletonRenderer.EventRaised -= OnClipEvent;
        StopRenderingShadow();
    }
}
