/// Makes characters run to a place and line up there, or follow something until this is deactivated.
public class FastRunObjectiveActivable : ReferenceActivable, IChecked
{
    public enum FastRunObjectiveTargetType { transform = 0, reference = 1 }

    const float ArrivalDistance = 1;                // units: a character this close to the goal has arrived

    public FastRunObjectiveTargetType objectiveType;
    public Transform objective;
    public Reference objectiveRef;                  // its first object counts
    public Vector2 offset;
    public float speedRatio = 1;
    public Vector2 targetOffsetPerReference;        // from each runner's place to the next one's
    public bool exitWhenReachingTarget = true;
    [Needed, RaskoToTavikLib.StateName] public string stateTagOnDesactivate = StateNames.NormalMovement;

    readonly List<EngineObject> objects = new();

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    bool GoesToReference => objectiveType == FastRunObjectiveTargetType.reference;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (GoesToReference ? objectiveRef == null : objective == null)
            yield return new(GoesToReference ? nameof(objectiveRef) : nameof(objective), "is empty: say where they run to");
    }

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>(ActivateFastRunObjective);
        base.OnEnabled();
    }

    public override void Activate()
    {
        objects.Clear();
        UnfoldReferences(References);
        base.Activate();
    }

    void UnfoldReferences(IEnumerable<EngineObject> targets)
    {
        foreach (var target in targets)
        {
            if (target is Reference reference && reference != null) UnfoldReferences(reference.References);
            else objects.Add(target);
        }
    }

    void ActivateFastRunObjective(bool activated, Custom2DController character)
    {
        if (objective == null && objectiveRef == null) return;
        if (!activated) character.stateMachine.TransitionTo(stateTagOnDesactivate);
        else if (GoesToReference ? objectiveRef != null : objective != null) character.stateMachine.TransitionTo(StateNames.FastRunTransition, RunOf(character));
    }

    FastRunTransitionParam RunOf(Custom2DController character)
    {
        var aside = offset + Math.Max(objects.IndexOf(character.Object), 0) * targetOffsetPerReference;
        var goal = GoesToReference ? FirstReferencedObject() : objective;
        return new()
        {
            target = goal != null ? goal.Position.Flat() + aside : Vector2.Zero,
            followTarget = goal,
            followOffset = aside,
            speedRatio = speedRatio,
            exitWhenReachingTarget = exitWhenReachingTarget,
            tolerance = ArrivalDistance,
        };
    }

    Transform FirstReferencedObject() => objectiveRef.References.OfType<SceneObject>().FirstOrDefault(each => each != null).Is(out var first) ? first.Transform : null;
}
