/*
 * Reads the object's position once, in `OnStart`, and builds a sphere there whose `Changed`
 * callback plays or pauses the effects. An object that moves later leaves its sphere behind.
 */
namespace Tavik.Visual;

/// Pauses effects while a sphere around their place is out of view. They go on where they stopped.
public class CustomParticleCulling : Behaviour
{
    public float cullingRadius = 10;            // units
    public ParticleSystem target;
    public ParticleSystem[] additionnalTargets = [];

    SphereVisibility m_CullingGroup;

    public override void OnStart()
    {
        m_CullingGroup = new(Camera.Main, (Transform.Position, cullingRadius))
        {
            Changed = (_, seen) =>
            {
                if (seen) PlayAll();
                else PauseAll();
            },
        };
        // Once registered, the sphere is also disposed of by `ClearAll` before another scene
        // loads.
        CullingGroupManager.RegisterCullingGroup(m_CullingGroup);
    }

    /// <summary>
    /// The field is still null if `OnStart` never ran; `FreeCullingG` ignores that.
    /// </summary>
    public override void OnDestroyed() => CullingGroupManager.FreeCullingG(m_CullingGroup);

    public void PlayAll()
    {
        if (target != null) target.Play();
        foreach (var each in additionnalTargets)
            if (each != null) each.Play();
    }

    public void PauseAll()
    {
        if (target != null) target.Pause();
        foreach (var each in additionnalTargets)
            if (each != null) each.Pause();
    }
}
