namespace Brondelix.Content;

/// The sign over a hero's head that shows which player plays him. When the hero is upside down, the sign points up at him and stays readable.
public sealed class PlayerMarker : ContentPart
{
    public override void Add(Pack pack) => pack.AddResource("PlayerArrowIcon", Template("PlayerArrowIcon").Tagged("PlayerArrow").Scaled(3.1f, 3.1f)
        .With<LockGamePosition>(l => (l.lockDirection, l.lockZRotation, l.isWorldRotation) = (true, true, true))
        .With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("hud/marker"), 1))
        .Child("Number", o => o.At(0, 0.82f, -0.01f).With<Text>(t =>
        {
            t.size = 0.56f;
            (t.outlineColor, t.outlineWidth, t.order) = (Palette.Plum, 0.15f, 2);
        })));
}
