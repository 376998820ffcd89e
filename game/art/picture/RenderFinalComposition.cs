namespace Tavik.Visual;

/// The last touch to the level's picture: the colours of the place, smears behind fast things, a glow around bright spots, a soft foreground, dim corners.
public class RenderFinalComposition : Behaviour
{
    const int Share = 4;                    // how many times smaller the picture of the glow is
    const float Lines = 1080;

    static readonly int lastPicture = Shader.Property("_LastPicture");
    static readonly int glowId = Shader.Property("_Glow"), frontId = Shader.Property("_Front"), cornersId = Shader.Property("_Corners"),
        glowStrength = Shader.Property("_GlowStrength"), frontStrength = Shader.Property("_FrontStrength"), speedId = Shader.Property("_Velocity"), speedStrength = Shader.Property("_VelocityStrength");

    public DepthOfField dof;                // may be null; then there is no foreground to add
    public float glow = 0.45f;
    public float glowWidth = 16;            // pixels of a picture 1080 high
    public Color corners = Color.Hex("#c8a8d0");
    [Runtime] public bool hasGlow = true;
    [Runtime] public Shader blendRender2Textures = Shader.Find("Finish");

    Material bright, blendMat;

    bool IsPlain => dof != null && dof.quality == DepthOfField.eDoFSetting.low;

    public override void OnWake() => (bright, blendMat) = (new("Bright"), new(blendRender2Textures));

    // Water and hot air show the last frame, because the picture that is being drawn can't be read yet.
    public override void OnBeforeDraw() => GlobalValues.Set(lastPicture, Screen.Picture);

    public override void OnPicture(Picture source, Picture target)
    {
        if (IsPlain)
        {
            Picture.Pass(source, target);
            return;
        }
        var light = hasGlow && PictureSteps.HasGlow ? GlowOf(source) : null;
        Picture front = dof != null && dof.foreground != null ? dof.foreground.Picture : null, speed = VelocityCamera.Picture;
        Lay(glowId, glowStrength, light, glow);
        Lay(frontId, frontStrength, front, 1);
        Lay(speedId, speedStrength, speed, 1);
        blendMat.Set(cornersId, corners);
        Picture.Pass(source, target, blendMat);
        Picture.Return(light);
    }

    void Lay(int picture, int strength, Picture value, float amount)
    {
        blendMat.Set(picture, value);
        blendMat.Set(strength, value != null ? amount : 0);
    }

    Picture GlowOf(Picture source)
    {
        var light = Picture.Borrow(Math.Max(1, source.Width / Share), Math.Max(1, source.Height / Share));
        Picture.Pass(source, light, bright);
        Blur.Apply(light, glowWidth * light.Height / Lines);
        return light;
    }
}
