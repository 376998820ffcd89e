/// The last touch to the level's picture: bright places glow, the foreground is soft, the corners are dimmer.
public class LevelPicture : Behaviour
{
    const int Share = 4;                    // the glow is worked out on a picture smaller by this

    public SoftForeground foreground;
    public float glow = 0.45f;
    public float glowWidth = 16;            // pixels of a picture 1080 high
    public Color corners = Color.Hex("#c8a8d0");

    static readonly int glowId = Shader.Property("_Glow"), frontId = Shader.Property("_Front"), cornersId = Shader.Property("_Corners"),
        glowStrength = Shader.Property("_GlowStrength"), frontStrength = Shader.Property("_FrontStrength");

    Material bright, finish;

    public override void OnWake() => (bright, finish) = (new Material("Bright"), new Material("Finish"));

    public override void OnPicture(Picture source, Picture target)
    {
        var light = Picture.Borrow(Math.Max(1, source.Width / Share), Math.Max(1, source.Height / Share));
        Picture.Pass(source, light, bright);
        Blur.Apply(light, glowWidth * light.Height / 1080f);
        bool hasFront = foreground != null && foreground.IsOnAndActive;
        finish.Set(glowId, light);
        finish.Set(glowStrength, glow);
        finish.Set(frontId, hasFront ? foreground.Picture : null);
        finish.Set(frontStrength, hasFront ? 1f : 0f);
        finish.Set(cornersId, corners);
        Picture.Pass(source, target, finish);
        Picture.Return(light);
    }
}
