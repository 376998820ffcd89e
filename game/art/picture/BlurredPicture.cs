/// Takes all that its camera sees out of focus.
public class BlurredPicture : Behaviour
{
    const int Lines = 360;                  // of the picture that is blurred: finer ones would be lost anyway

    public float width = 3;                 // in those lines

    public override void OnPicture(Picture source, Picture target)
    {
        var small = Picture.Borrow(Math.Max(1, source.Width * Lines / source.Height), Lines);
        Picture.Pass(source, small);
        Blur.Apply(small, width);
        Picture.Pass(small, target);
        Picture.Return(small);
    }
}
