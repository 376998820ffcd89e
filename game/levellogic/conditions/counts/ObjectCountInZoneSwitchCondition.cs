/// Is on while the right number of things is in its zone, for example three crates in a pit.
public class ObjectCountInZoneSwitchCondition : SwitchCondition, IChecked
{
    public CollisionOptions options = new();
    public bool onlyRootObjects = true;             // a thing of many colliders counts once
    public TavikMath.FloatConditionType conditionType;
    public int valueToCompare;
    public bool ignoresDizzy;                       // foes who sit there dizzy don't count
    public bool triggerOnlyOnce;                    // stays on after the first time

    readonly List<Collider> inside = new();
    readonly List<Transform> objects = new();       // the things to which those colliders belong
    bool alreadyTriggered;

    public IEnumerable<Mistake> SetupMistakes() => options.SetupMistakes(this, nameof(options));

    public override void OnStart() => options.InitColliders(this);

    // A deactivated zone doesn't notice who leaves. When it is activated again, everybody inside enters again.
    public override void OnDisabled()
    {
        if (!Object.ActiveInHierarchy) inside.Clear();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (!alreadyTriggered && options.CheckOptions(contact.Other, false)) inside.AddUniqueList(contact.Other);
    }

    /// A thing has left as soon as one of its parts has.
    public override void OnTriggerExit(Contact contact)
    {
        if (!inside.Contains(contact.Other)) return;
        var thing = ThingOf(contact.Other);
        for (int i = inside.Count - 1; i >= 0; i--)
            if (inside[i] == null || ThingOf(inside[i]) == thing) inside.RemoveAt(i);
    }

    Transform ThingOf(Collider part) => onlyRootObjects ? part.Transform.Root : part.Transform;

    public override void OnFrame()
    {
        if (alreadyTriggered) return;
        bool holds = TavikMath.CompareValues(CountThings(), valueToCompare, conditionType);
        alreadyTriggered = holds && triggerOnlyOnce;
        if (alreadyTriggered) inside.Clear();
        OnConditionChanged(holds, false);
    }

    // A thing can change its layer while it is in the zone. Then it may no longer count.
    int CountThings()
    {
        objects.Clear();
        inside.RemoveAll(static part => part == null);
        foreach (var part in inside)
            if (options.layers.Has(part.Layer) && !(ignoresDizzy && IsDizzy(part))) objects.AddUniqueList(ThingOf(part));
        return objects.Count;
    }

    static bool IsDizzy(Collider part) => part.GetAbove<AI2DController>().Is(out var foe) && foe.IsIn(StateNames.chargeStun);
}
