namespace Brondelix.Engine;

// The particles themselves, oldest first, and how they move.
public sealed partial class ParticleSystem
{
    struct Particle
    {
        public Vector3 Place, Velocity;
        public float Age, Life, Size, Angle, AngularVelocity;
        public float RandomShare;               // random number from 0 to 1 that the particle keeps for life
        public Color Color;
    }

    static readonly Dice seedDice = new(1);     // separate from the game's dice, and the same in every run

    Particle[] particles = [];
    int count;
    readonly Dice dice = new(seedDice.Int(0, int.MaxValue));
    Vector3 origin;                   // particles in the world are measured from here, so that their places stay exact far from the world's origin
    Bounds particleBounds;

    /// Number of particles alive now.
    public int Count => count;

    void UpdateParticles(float step)
    {
        var pull = inWorldSpace || gravity == Vector3.Zero ? gravity : Transform.DirectionToLocal(gravity);
        float kept = 1 / (1 + drag * step);
        int left = 0;
        for (int i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += step;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity = (particle.Velocity + pull * step) * kept;
            particle.Place += particle.Velocity * step;
            if (wander != Vector3.Zero) particle.Place += WanderOf(particle) * step;
            particle.Angle += particle.AngularVelocity * step;
            if (left != i) particles[left] = particle;
            left++;
        }
        count = left;
    }

    // The aimless drift of a particle: a sum of waves that hardly ever repeats, and differs for each particle.
    Vector3 WanderOf(in Particle particle)
    {
        float turn = particle.Age / wanderPeriod * MathF.Tau, own = particle.RandomShare * 100;
        return wander * new Vector3(
            MathF.Sin(turn + own) + MathF.Sin(turn * 0.37f + own * 1.7f),
            MathF.Sin(turn * 0.83f + own * 2.3f) + MathF.Sin(turn * 0.29f + own * 3.1f),
            MathF.Sin(turn * 0.61f + own * 4.3f)) * 0.5f;
    }

    void FitBounds()
    {
        if (count == 0) return;
        Vector3 min = particles[0].Place, max = min;
        float size = 0;
        for (int i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            min = Vector3.Min(min, particle.Place);
            max = Vector3.Max(max, particle.Place);
            size = MathF.Max(size, particle.Size + particle.Velocity.Length() * stretch);
        }
        particleBounds = Bounds.Between(min, max).Grown(size);
    }

    internal override bool HasContent => count > 0;

    bool IsAsleep => unseenSeconds > lifetime.Largest;

    internal override bool HasChangedSinceLastCall() => ConsumeChange() || !IsAsleep;

    private protected override Bounds ShownBounds => count > 0 ? (IsAsleep ? unseenBounds : particleBounds).Transformed(ParticlesToWorld) : new(Transform.Position, default);

    /// Converts the particles' places into places in the world.
    Matrix4x4 ParticlesToWorld => inWorldSpace ? Matrix4x4.CreateTranslation(origin) : Transform.Matrix;
}
