namespace Brondelix.Content;

/// The sign over a hero's head that tells whose he is.
public sealed class PlayerMarker : ContentPart
{
    public override void Add(Pack pack) => pack.Resource("PlayerArrowIcon", Template("PlayerArrowIcon").Tagged("PlayerArrow")
        .With<LockGamePosition>(l => (l.lockDirection, l.lockZRotation, l.isWorldRotation) = (true, true, true))
        .Child("Number", o => o.At(0, 1.3f, -0.5f).With<Text>(t => (t.size, t.outlineColor, t.outline) = (1.7f, Color.Hex("#2a1b42"), 0.16f)))
        .Child("Pointer", o => o.At(0, 0, -0.5f).Scaled(1.2f, 1.2f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("hud/pointer"))));
}
