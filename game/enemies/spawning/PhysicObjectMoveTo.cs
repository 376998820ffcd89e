/// Pushes a body from one objective to the next.
public class PhysicObjectMoveTo : Behaviour
{
    public class Objective
    {
        public Transform target;                                // the body follows it; if not set, the body goes to `targetAbsolute`
        /// <summary>
        /// `offset` is added to a `target` only; `targetAbsolute` is used as it stands.
        /// </summary>
        public Vector2 offset, targetAbsolute;
        public Action toPerformOnReach, toPerformOnTargetLost;
        public float waitBeforeNextTarget;                      // seconds
        public float speedRatio = 1;
        public float time = -1;                                 // seconds in which `speedCurve` runs from start to end; -1: the curve follows the distance covered instead
        public Curve speedCurve;

        /// <summary>
        /// Worked out anew at each read, so the push keeps turning towards a target that moves.
        /// </summary>
        public Vector2 Place => target != null ? target.Position.Flat() + offset : targetAbsolute;
    }

    public float speed = 30;                                    // strength of the push
    public float reachTargetDist = 3;                           // units
    public bool blockVelocityIfNoObjective = true;
    public RigidBody myRigid;

    readonly List<Objective> objectives = new();
    Objective currentObj;
    /// <summary>
    /// Tells a target that has been destroyed from one that was never set. Without it, losing the
    /// target would send the body to `targetAbsolute`.
    /// </summary>
    bool hasTargetReference;
    float nextChooseTargetIn, timeSinceThisTarget;              // seconds
    float currentMaxDist;                                       // squared units to the target when the body set off

    public void AddObjective(Objective objective) => objectives.Add(objective);

    /// The body still finishes its current objective.
    public void ClearAllObjectives() => objectives.Clear();

    public override void OnEnabled()
    {
        if (myRigid == null) myRigid = Get<RigidBody>();
        // Drops whatever was queued earlier, so objectives must be added after the body is
        // enabled.
        objectives.Clear();
        (currentObj, nextChooseTargetIn) = (null, 0);
    }

    public override void OnDisabled()
    {
        if (myRigid != null) myRigid.Velocity = Vector2.Zero;
    }

    public override void OnPhysicsStep()
    {
        if (myRigid == null) return;
        // A step either starts, ends or pursues an objective, so the first push comes one step
        // after the choice.
        if (currentObj is not { } goal) StartNextObjective();
        else if (hasTargetReference && (goal.target == null || !goal.target.Object.ActiveInHierarchy)) EndObjective(goal, goal.toPerformOnTargetLost);
        else Pursue(goal);
    }

    void StartNextObjective()
    {
        if (nextChooseTargetIn > 0)
        {
            Hold();
            nextChooseTargetIn -= Clock.Step;
        }
        else if (objectives is [var next, ..])
        {
            (currentObj, hasTargetReference, timeSinceThisTarget) = (next, next.target != null, 0);
            currentMaxDist = Vector2.DistanceSquared(Transform.Position.Flat(), next.Place);
        }
    }

    void Pursue(Objective goal)
    {
        timeSinceThisTarget += Clock.Step;
        var way = goal.Place - myRigid.Position;
        // Compares squares to spare a root: with a distance of 3, the body has arrived when the
        // square is below 9.
        if (way.LengthSquared() < reachTargetDist * reachTargetDist)
        {
            Hold();
            EndObjective(goal, goal.toPerformOnReach);
            return;
        }
        // With a `time` of 2, progress after 0.5 seconds is 0.25. Without one it follows squared
        // distance: from 10 units away, 5 units left gives 1 - 25 / 100 = 0.75, so the curve runs
        // ahead of the way covered.
        float progress = goal.time > 0 ? float.Min(timeSinceThisTarget / goal.time, 1) : 1 - way.LengthSquared() / currentMaxDist;
        // The direction has length 1, so distance affects the push only through the curve; with no
        // curve the factor is 1.
        myRigid.AddForce(Unit(way) * speed * goal.speedRatio * (goal.speedCurve is { Count: > 0 } curve ? curve.At(progress) : 1));
    }

    void EndObjective(Objective goal, Action tell)
    {
        // The goal is removed and the wait set before the callback runs, so a callback can add or
        // clear objectives without disturbing this one's end. If the list was cleared meanwhile,
        // removing does nothing.
        objectives.Remove(goal);
        (currentObj, nextChooseTargetIn) = (null, goal.waitBeforeNextTarget);
        tell?.Invoke();
    }

    void Hold()
    {
        // With the option off, the body keeps its speed and coasts between objectives.
        if (blockVelocityIfNoObjective) myRigid.Velocity = Vector2.Zero;
    }
}
