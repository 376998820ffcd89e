/// What fills a tube. It shows its image's fill by its width, so that its end stays round.
public class Juice : Behaviour
{
    public Image image;
    public float emptyAt;                       // the fill at which nothing is left
    public float lastDrop = 0.16f;              // of the tube: narrower, its ends would overlap

    /// How full the tube is.
    public float Share => Math.Clamp((image.fillAmount - emptyAt) / (1 - emptyAt), 0, 1);

    /// Where it ends when the tube is so full: a share of the tube's length.
    public float EndOf(float share) => Blend(lastDrop, 1, share);

    public override void OnEnabled() => OnLateFrame();

    public override void OnLateFrame()
    {
        image.Enabled = Share > 0;
        image.Box.AnchorMax = image.Box.AnchorMax with { X = EndOf(Share) };
    }
}
