/// A beam that reaches as far as the first ground in its way.
// later: the other behaviours, its warm-up, and its effects.
public class ThrowLaser : Behaviour
{
    public enum LaserBehavior { AngleSet = 3 }

    public float currentAngle;                          // degrees
    // The figure in force stands in content/heroes/souls/SoulShots.cs.
    public float maxDistance = 60;                      // units
    public Transform beam;                              // one unit long, with all that shows and hurts

    public override void OnLateFrame()
    {
        bool isStopped = Physics.RayCast(Transform.Position.Flat(), Angles.ToDirection(currentAngle), maxDistance, LayerMask.Of(Layers.Ground), out var end, triggers: false);
        beam.Angle = currentAngle;
        beam.LocalScale = beam.LocalScale with { X = isStopped ? float.Max(end.Distance, 0.1f) : maxDistance };
    }
}
