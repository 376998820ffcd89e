using Tavik.Visual;

/// Takes all that its camera sees out of focus.
public class BlurredPicture : Behaviour
{
    const int Lines = 360;                  // of the picture that is blurred: finer ones would be lost anyway
    const float AllCovered = 0.25f;         // share from which nothing sharp shines through

    public float width = 3;                 // in those lines
    public float share = 1;                 // how much of it counts

    public override void OnPicture(Picture source, Picture target)
    {
        var small = Picture.Borrow(Math.Max(1, source.Width * Lines / source.Height), Lines);
        Picture.Pass(source, small);
        Blur.Apply(small, width * share);
        ShaderTool.BlendTextures(source, small, Math.Min(share / AllCovered, 1), target);
        Picture.Return(small);
    }
}
