namespace Brondelix.Engine;

/// Moves all particles.
internal sealed class Particles : EngineSystem
{
    const double PrewarmBudget = 0.005;     // seconds in each frame for starting prewarmed effects behind a loading screen; after that, the remaining effects wait for later frames

    static readonly List<ParticleSystem> all = new();

    public static void Add(ParticleSystem system) => all.Add(system);
    public static void Remove(ParticleSystem system) => all.Remove(system);

    public override void Render()
    {
        bool isHidden = Loading.HidesScene && !Clock.IsStepped;
        double end = isHidden ? Clock.WallTime + PrewarmBudget : 0;
        for (int i = 0; i < all.Count; i++)
            if (!isHidden || !all[i].WillPrewarm || Clock.WallTime < end) all[i].RunFrame(); // once the time is up, prewarmed effects wait for a later frame
    }
}
