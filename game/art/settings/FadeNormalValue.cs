/*
 * Each frame sets `_BumpAmt` on `mat` to a value that eases from `distorsion` to 0 with the time
 * since `startTime`, and a looping particle system starts the fade again.
 */
namespace Tavik.Visual;

/// A distortion that fades while the particles on the same object fly.
public class FadeNormalValue : Behaviour
{
    static readonly int bumpId = Shader.PropertyId("_BumpAmt");

    public Material mat;
    public float distorsion;
    public float speedMultiplier = 1;

    ParticleSystem myParticle;
    float duration, timeRatio, startTime;
    bool isLooping;

    ParticleSystem MyParticle
    {
        get
        {
            if (myParticle == null) myParticle = Get<ParticleSystem>();
            return myParticle;
        }
    }

    public override void OnStart()
    {
        if (MyParticle == null) return;
        (duration, isLooping) = (myParticle.duration, myParticle.loops);
        // With a duration of 4 and a `speedMultiplier` of 2, the fade ends after 2 seconds. A
        // duration of 0 cannot be inverted, so it counts as 1 second.
        timeRatio = duration == 0 ? 1 : 1 / duration;
    }

    public override void OnEnabled() => startTime = Clock.Now + Delay;

    public override void OnFrame()
    {
        if (MyParticle == null || mat == null) return;
        // Writes to `mat` itself, so the value also changes for whatever else uses that material.
        mat.Set(bumpId, TavikGeometry.SmoothStep(distorsion, 0, (Clock.Now - startTime) * timeRatio * speedMultiplier));
        if (isLooping && Clock.Now - startTime > duration + Delay) startTime = Clock.Now + Delay;
    }

    float Delay => MyParticle == null ? 0 : myParticle.startDelay.Most;
}
