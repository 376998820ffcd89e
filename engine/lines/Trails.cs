namespace Brondelix.Engine;

/// Makes all trails grow and fade.
internal sealed class Trails : EngineSystem
{
    static readonly List<TrailRenderer> all = new();

    public static void Add(TrailRenderer trail) => all.Add(trail);
    public static void Remove(TrailRenderer trail) => all.Remove(trail);

    public override void Render()
    {
        for (int i = 0; i < all.Count; i++) all[i].Advance(Clock.Delta);
    }
}
