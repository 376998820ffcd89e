namespace Tavik.Visual;

/// Paints the shadows of drifting clouds into a small picture, which all scenery then uses.
public class AnimateShadow : Behaviour
{
    static readonly int distorsionA = Shader.PropertyId("_DistorsionA"), distorsionB = Shader.PropertyId("_DistorsionB"), alphaAB = Shader.PropertyId("_AlphaAB"),
        intensity = Shader.PropertyId("_ShadowIntensity"), intensityOffset = Shader.PropertyId("_ShadowIntensityOffset"),
        scrollX = Shader.PropertyId("_ScrollSpeedX"), scrollY = Shader.PropertyId("_ScrollSpeedY"), textureA = Shader.PropertyId("_TextureA"), textureB = Shader.PropertyId("_TextureB"),
        uvDistorsion = Shader.PropertyId("_UVDistorsion"), colorRamp = Shader.PropertyId("_ColorRamp"), scale = Shader.PropertyId("_ShadowScale");

    public Material shadowMat;
    public Texture shadowTexture, shadowFlowMap;    // the clouds, and how the wind bends them

    [NotStored] bool isInit, useUnscaledTime;
    [NotStored] float shadowSpeed, shadowDistorsion, shadowIntensity, shadowIntensityOffset, shadowScrollSpeedX, shadowScrollSpeedY;
    [NotStored] Vector2 scrollPosition;

    public bool UseUnscaledTime { get => useUnscaledTime; set => useUnscaledTime = value; }

    public void Initialize()
    {
        SetMaterial();
        isInit = true;
    }

    public void SetMaterial()
    {
        if (shadowMat == null && GlobalEditorParam.instance.Is(out var shaders)) shadowMat = new(shaders.shadowRenderingShader) { Name = "Clouds' shadows" };
    }

    public void UpdateParametes(float shadowSpeed, float shadowDistorsion, float shadowIntensity, float shadowIntensityOffset,
        float shadowScrollSpeedX, float shadowScrollSpeedY, float shadowScale)
    {
        SetMaterial();
        (this.shadowSpeed, this.shadowDistorsion) = (shadowSpeed, shadowDistorsion);
        (this.shadowIntensity, this.shadowIntensityOffset) = (shadowIntensity, shadowIntensityOffset);
        (this.shadowScrollSpeedX, this.shadowScrollSpeedY) = (shadowScrollSpeedX, shadowScrollSpeedY);
        ShaderGlobals.Set(scale, shadowScale);
        if (shadowMat == null) return;
        shadowMat.Set(colorRamp, ArtSettingManager.singleton.ShadowRampRt);
        shadowMat.Set(textureA, shadowTexture);
        shadowMat.Set(textureB, shadowTexture);
        shadowMat.Set(uvDistorsion, shadowFlowMap);
    }

    public override void OnFrame() =>
        scrollPosition += new Vector2(shadowScrollSpeedX, shadowScrollSpeedY) * (useUnscaledTime ? Clock.UnscaledDelta : Clock.Delta);

    public override void OnAfterDraw()
    {
        if (!isInit || shadowMat == null || ArtSettingManager.singleton == null || !ArtSettingManager.HasClouds) return;

        float a = Fraction(Clock.UnscaledNow * shadowSpeed * 0.1f);
        shadowMat.Set(distorsionA, a * shadowDistorsion);
        shadowMat.Set(distorsionB, Fraction(a + 0.5f) * shadowDistorsion);
        shadowMat.Set(alphaAB, a < 0.5f ? 1 - 2 * a : 2 * a - 1);
        shadowMat.Set(intensity, shadowIntensity);
        shadowMat.Set(intensityOffset, shadowIntensityOffset);
        shadowMat.Set(scrollX, scrollPosition.X);
        shadowMat.Set(scrollY, scrollPosition.Y);
        Picture.RunPass(null, ArtSettingManager.singleton.ShadowRt, shadowMat);
    }

    static float Fraction(float value) => value - MathF.Floor(value);
}
