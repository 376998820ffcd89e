/// Makes an effect throw more particles after a harder hit.
public class ChangeParticleSystem : Behaviour
{
    public class ParticuleSystemAndParams
    {
        public ParticleSystem particleSystem;
        public float minRate, maxRate;                  // particles a second
        public float minBurst, maxBurst;                // particles at the start of the effect
    }

    public ParticuleSystemAndParams[] particleSysAndParam = [];

    public void ChangeValues(float ratio)
    {
        foreach (var each in particleSysAndParam)
        {
            if (!each.particleSystem.Is(out var system)) continue;
            system.rate = Blend(each.minRate, each.maxRate, ratio);
            if (system.bursts.Length != 1) system.bursts = new Burst[1];
            system.bursts[0] = new(0, (int)Blend(each.minBurst, each.maxBurst, ratio));
        }
    }
}
