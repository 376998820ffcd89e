namespace Brondelix.Engine;

/// Moves all particles on.
internal sealed class Particles : EngineSystem
{
    static readonly List<ParticleSystem> all = new();

    public static void Add(ParticleSystem system) => all.Add(system);
    public static void Remove(ParticleSystem system) => all.Remove(system);

    public override void Look()
    {
        for (int i = 0; i < all.Count; i++) all[i].Frame();
    }
}
