/// The coloured juice that fills a gauge on the HUD. It grows and shrinks instead of being cut off, so that its end stays round.
public class GaugeFill : Behaviour
{
    public Image image;
    public float emptyFill;                     // the image's fill at which the tube looks empty
    public float smallestFill = 0.16f;          // smallest width, as a share of the tube: if narrower, the round ends would overlap

    /// How full the tube is.
    public float Fullness => Math.Clamp((image.fillAmount - emptyFill) / (1 - emptyFill), 0, 1);

    /// Where the juice ends at this fill, as a share of the tube's length.
    public float FilledLength(float share) => Blend(smallestFill, 1, share);

    public override void OnEnabled() => OnLateFrame();

    public override void OnLateFrame()
    {
        image.Enabled = Fullness > 0;
        image.Box.AnchorMax = image.Box.AnchorMax with { X = FilledLength(Fullness) };
    }
}
