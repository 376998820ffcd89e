namespace Brondelix.Content;

/// The sign over a hero's head that tells whose he is. Upside down, it points up at him and stays readable.
public sealed class PlayerMarker : ContentPart
{
    public override void Add(Pack pack) => pack.Resource("PlayerArrowIcon", Template("PlayerArrowIcon").Tagged("PlayerArrow").Scaled(1.2f, 1.2f)
        .With<LockGamePosition>(l => (l.lockDirection, l.lockZRotation, l.isWorldRotation) = (true, true, true))
        .With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("hud/pointer"), 1))
        .Child("Number", o => o.At(0, 1.1f).With<Text>(t => (t.size, t.outlineColor, t.outline, t.order) = (1.4f, Color.Hex("#2a1b42"), 0.16f, 1))));
}
