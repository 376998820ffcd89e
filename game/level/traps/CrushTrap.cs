/// Moves down to its target and up again, for ever, and hurts only on the way down.
/// Two animator states move it, by one unit a second at normal speed.
public class CrushTrap : Behaviour, IChecked, PrefabPool.IPooled
{
    public const string Up = "Upward Loop", Down = "Downward Loop";

    [Needed] public Transform target;
    public float duration = 1;                      // seconds for one direction

    Animator animator;
    DamageTrigger dmgTrigger;
    Vector3 startPosition, destination;
    float lastSqrMag = float.PositiveInfinity;

    public override void OnStart()
    {
        (animator, dmgTrigger) = (Get<Animator>(), Get<DamageTrigger>());
        ResetMotion();
        animator.speed = Vector2.Distance(startPosition.Flat(), destination.Flat()) / duration;
    }

    public void OnInstantiate()
    {
        if (animator == null) return;
        ResetMotion();
        dmgTrigger.Enabled = true;
    }

    public void OnRelease()
    {
        if (animator != null) Transform.Position = startPosition;
    }

    void ResetMotion() => (startPosition, destination, lastSqrMag) = (Transform.Position, target.Position, float.PositiveInfinity);

    public override void OnFrame()
    {
        float sqrMag = Vector3.DistanceSquared(Transform.Position, destination), share = animator.State().NormalizedTime;
        bool hasArrived = share >= 1 || sqrMag > lastSqrMag;
        lastSqrMag = hasArrived ? float.PositiveInfinity : sqrMag;
        if (!hasArrived) return;
        bool goesDown = Same(destination, startPosition);
        destination = goesDown ? target.Position : startPosition;
        animator.Play(goesDown ? Down : Up, 0, Math.Clamp(1 - share, 0, 1));
        dmgTrigger.Enabled = goesDown;
    }

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<Animator>().Concat(this.Needs<DamageTrigger>());
}
