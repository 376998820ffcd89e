using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Plays while the next level loads, once the Potman is a friend: he waves goodbye.
static class PotmanWavesGoodbye
{
    public static readonly SceneObject LoadingAnimation = Template("Potman waves").With<MinimumLoadingTime>(m => m.minimumLoadingTime = 2)
        .Child("Holder", holder => holder.Tagged("AllObjectsHolder")
            .Child("Camera", o => o.At(0, 0, -50).With<Camera>(c => (c.depth, c.isOrthographic, c.orthographicHalfHeight, c.background) = (50, true, 24, Color.Hex("#a4e2d4"))))
            .Child("Panes", o => o.At(-46, 28, 6).Scaled(3, 3).With<SpriteRenderer>(s => s.sprite = Drawings.Art("potting/sky")))
            .Child("Bench", o => o.At(-46, -19, 1).Scaled(8, 2).With<SpriteRenderer>(s => s.sprite = Drawings.Art("potting/bench-top")))
            .Child("Potman", o => o.At(0, -19).Shows(nameof(Potman), "Wave"))
            .Child("Mark", o => o.At(1, -8, -1).Scaled(2.2f, 2.2f).Turned(-6).With<SpriteRenderer>(s => s.sprite = Drawings.Art("potting/friend"))));
}
