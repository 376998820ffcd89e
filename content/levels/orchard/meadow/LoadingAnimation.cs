using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Plays while a level loads: a beetle trots home by the light of a lantern.
static class LoadingAnimation
{
    public static readonly SceneObject Stage = Template("Lantern night").With<MinimumLoadingTime>(m => m.minimumLoadingTime = 1.5f)
        .Child("Holder", holder => holder.Tagged("AllObjectsHolder")
            .Child("Camera", o => o.At(0, 0, -50).With<Camera>(c => (c.depth, c.isOrthographic, c.orthographicHalfHeight, c.background) = (50, true, 13.5f, Color.Hex("#1d1238"))))
            .Child("Glow", o => o.At(0, 4, 3).Scaled(4, 4)
                .With<SpriteRenderer>(s => (s.sprite, s.color) = (Drawings.Art("orchard/things/glow"), Color.White.WithAlpha(0.8f))))
            .Child("Lantern", o => o.At(0, 9, 2).Scaled(1.6f, 1.6f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("orchard/things/lantern"))
                .With<Sway>(s => (s.degrees, s.seconds) = (5, 3)))
            .Child("Knoll", o => o.At(0, -6, 1).Scaled(2, 2).With<SpriteRenderer>(s => s.sprite = Drawings.Art("title/knoll")))
            .Child("Beetle", o => o.At(0, -6).Shows("Beetle", "Walk"))
            .Child(Effects.Fireflies(48, 24, 0, 24)));
}
