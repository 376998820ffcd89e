/// How a projectile is launched.
public class TrajectoryParam
{
    public Vector2 baseTrajectory;                      // its direction; for some launchers also its strength
    public Vector3 target;
    public bool setZToZero;                             // the projectile moves to the depth of the heroes as it flies
    public bool overrideTarget;                         // on: the projectile starts exactly along `baseTrajectory`; off: it may be aimed higher, because it falls on its way
    public float initialForceFactor;

    public void CopyFrom(TrajectoryParam other) => (baseTrajectory, target, setZToZero, overrideTarget, initialForceFactor)
        = (other.baseTrajectory, other.target, other.setZToZero, other.overrideTarget, other.initialForceFactor);
}
