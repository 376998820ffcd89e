namespace Brondelix.Engine;

/// Moves all particles.
internal sealed class Particles : EngineSystem
{
    const double Beginning = 0.005;         // seconds of a frame for effects that start full; behind a loading screen, these are spread over many frames

    static readonly List<ParticleSystem> all = new();

    public static void Add(ParticleSystem system) => all.Add(system);
    public static void Remove(ParticleSystem system) => all.Remove(system);

    public override void Look()
    {
        bool isHidden = Loading.IsHidden && !Clock.IsStepped;
        double end = isHidden ? Clock.Real + Beginning : 0;
        for (int i = 0; i < all.Count; i++)
            if (!isHidden || !all[i].StartsFull || Clock.Real < end) all[i].Frame();        // otherwise it begins in a later frame
    }
}
