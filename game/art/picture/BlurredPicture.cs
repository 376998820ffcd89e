using Tavik.Visual;

/// Puts everything that its camera sees out of focus.
public class BlurredPicture : Behaviour
{
    const int BlurredHeight = 360;          // height of the blurred picture; finer details would be lost anyway
    const float FullBlendStrength = 0.25f;  // once the blur is this strong, the sharp image no longer shows through

    public float width = 3;                 // width of the blur, in pixels of the blurred picture
    public float strength = 1;              // strength of the blur, 0 to 1

    public override void OnPicture(Picture source, Picture target)
    {
        var small = Picture.Borrow(Math.Max(1, source.Width * BlurredHeight / source.Height), BlurredHeight);
        Picture.RunPass(source, small);
        Blur.Apply(small, width * strength);
        ShaderTool.BlendTextures(source, small, Math.Min(strength / FullBlendStrength, 1), target);
        Picture.Return(small);
    }
}
