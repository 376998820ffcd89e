namespace Tavik.Visual;

/// Coloured glass in front of the camera: one colour tints the view from the top, and one from the bottom.
/// A light can also hang in the air, where the background begins.
public class LensFilter : Behaviour
{
    const float DistanceBehindBackground = 3;       // units

    public MeshBuilderV3 top, bottom, hotspot;
    [NotStored] public Shader blendShader = Shader.Find("Sprite"), addShader = Shader.Find("Shine");
    [NotStored] public Color topColor, bottomColor, hotspotColor;

    [NotStored] SceneObject topGo, bottomGo, hotspotGo;
    [NotStored] Transform hotspotTrans;
    [NotStored] Material topMat, bottomMat, hotspotMat;

    public override void OnEnabled()
    {
        if (hotspot == null) return;
        (topGo, bottomGo, hotspotGo, hotspotTrans) = (top.Object, bottom.Object, hotspot.Object, hotspot.Transform);
        if (hotspotTrans.Parent != null) hotspotTrans.Parent.LocalPosition = new(0, 0, 0.01f);
        (topMat, bottomMat, hotspotMat) = (new(blendShader) { Name = "Light from above" }, new(blendShader) { Name = "Light from below" }, new(addShader) { Name = "Light in the air" });
        Build(hotspot, hotspotMat);
        Build(top, topMat);
        Build(bottom, bottomMat);
        UpdateLens();
    }

    static void Build(MeshBuilderV3 builder, Material material)
    {
        (builder.meshBuilderGenericParameters.material, builder.myColor) = (material, Color.White);
        builder.CompleteBuildMeshIfNeeded();
        builder.myMeshRenderer.SharedMaterial = material;
    }

    public override void OnDisabled()
    {
        foreach (var glass in new[] { topGo, bottomGo, hotspotGo }) glass.SetActive(false);
        DestroyNow(topMat);
        DestroyNow(bottomMat);
        DestroyNow(hotspotMat);
    }

    /// Moves the light along with the camera, to where the background begins.
    public void LockHotSpotPosition()
    {
        if (hotspotTrans == null || ArtSettingScene.Current is not { } scene || scene == null) return;
        hotspotTrans.LocalPosition = Transform.Position with { Z = scene.backgroundDistance + DistanceBehindBackground };
    }

    public void UpdateLens()
    {
        if (!Enabled) return;
        if (topGo == null || bottomGo == null || hotspotGo == null)
        {
            if (hotspot == null) return;
            OnEnabled();
            return;
        }
        Show(topGo, topMat, topColor, topColor.A > 0);
        Show(bottomGo, bottomMat, bottomColor, bottomColor.A > 0);
        Show(hotspotGo, hotspotMat, hotspotColor, hotspotColor.A != 0 && hotspotColor is not { R: 0, G: 0, B: 0 });
    }

    static void Show(SceneObject glass, Material material, Color color, bool isSeen)
    {
        glass.SetActive(isSeen);
        material.Color = color;
    }

    // Keeps the glass as large as the camera's view.
    public override void OnBeforeDraw()
    {
        if (topGo == null || !Get<Camera>().Is(out var camera) || !topGo.Active && !bottomGo.Active) return;
        var glass = top.Transform.Parent;
        float distance = camera.near + 1;
        var half = camera.ViewToWorld(new(1, 1, distance)) - camera.ViewToWorld(new(0.5f, 0.5f, distance));
        (glass.LocalPosition, glass.LocalScale) = (new(0, 0, distance), new(half.X, half.Y, 1));
    }
}
