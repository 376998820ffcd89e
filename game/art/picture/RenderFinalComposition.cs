namespace Tavik.Visual;

/// The last touch to the level's picture: the colours of the place, smears behind fast things, a glow around bright spots, a soft foreground, dim corners.
public class RenderFinalComposition : Behaviour
{
    const int GlowDownscale = 4;            // how many times smaller the picture of the glow is
    const float ReferenceHeight = 1080;

    static readonly int lastPictureId = Shader.PropertyId("_LastPicture");
    static readonly int glowId = Shader.PropertyId("_Glow"), frontId = Shader.PropertyId("_Front"), cornersId = Shader.PropertyId("_Corners"),
        glowStrengthId = Shader.PropertyId("_GlowStrength"), frontStrengthId = Shader.PropertyId("_FrontStrength"), speedId = Shader.PropertyId("_Velocity"), speedStrengthId = Shader.PropertyId("_VelocityStrength");

    public DepthOfField dof;                // may be null; then there is no foreground to add
    public float glow = 0.45f;
    public float glowWidth = 16;            // pixels of a picture 1080 high
    public Color cornerColor = Color.Hex("#c8a8d0");
    [NotStored] public bool hasGlow = true;
    [NotStored] public Shader blendRender2Textures = Shader.Find("Finish");

    Material brightMaterial, blendMat;

    bool SkipsEffects => dof != null && dof.quality == DepthOfField.eDoFSetting.low;

    public override void OnWake() => (brightMaterial, blendMat) = (new("Bright"), new(blendRender2Textures));

    // Water and hot air show the last frame, because the picture that is being drawn can't be read yet.
    public override void OnBeforeDraw() => ShaderGlobals.Set(lastPictureId, Screen.Picture);

    public override void OnPicture(Picture source, Picture target)
    {
        if (SkipsEffects)
        {
            Picture.RunPass(source, target);
            return;
        }
        var light = hasGlow && GraphicsQuality.HasGlow ? GlowOf(source) : null;
        Picture front = dof != null && dof.foreground != null ? dof.foreground.Picture : null, speed = MotionBlurCamera.Picture;
        SetLayer(glowId, glowStrengthId, light, glow);
        SetLayer(frontId, frontStrengthId, front, 1);
        SetLayer(speedId, speedStrengthId, speed, 1);
        blendMat.Set(cornersId, cornerColor);
        Picture.RunPass(source, target, blendMat);
        Picture.Return(light);
    }

    void SetLayer(int picture, int strength, Picture value, float amount)
    {
        blendMat.Set(picture, value);
        blendMat.Set(strength, value != null ? amount : 0);
    }

    Picture GlowOf(Picture source)
    {
        var light = Picture.Borrow(Math.Max(1, source.Width / GlowDownscale), Math.Max(1, source.Height / GlowDownscale));
        Picture.RunPass(source, light, brightMaterial);
        Blur.Apply(light, glowWidth * light.Height / ReferenceHeight);
        return light;
    }
}
