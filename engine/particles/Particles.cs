namespace Brondelix.Engine;

/// Moves all particles on.
internal sealed class Particles : EngineSystem
{
    const double Beginning = 0.005;         // seconds of a frame: behind a loading screen all that starts full does so in many

    static readonly List<ParticleSystem> all = new();

    public static void Add(ParticleSystem system) => all.Add(system);
    public static void Remove(ParticleSystem system) => all.Remove(system);

    public override void Look()
    {
        bool isHidden = Loading.IsHidden && !Clock.IsStepped;
        double end = isHidden ? Clock.Real + Beginning : 0;
        for (int i = 0; i < all.Count; i++)
            if (!isHidden || !all[i].StartsFull || Clock.Real < end) all[i].Frame();        // else it begins in another frame
    }
}
