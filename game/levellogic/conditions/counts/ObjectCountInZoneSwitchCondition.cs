/// Holds while so many things lie in its zone: three crates in a pit.
public class ObjectCountInZoneSwitchCondition : SwitchCondition, IChecked
{
    public CollisionOptions options = new();
    public bool onlyRootObjects = true;             // a thing of many colliders counts once
    public TavikMath.FloatConditionType conditionType;
    public int valueToCompare;
    public bool triggerOnlyOnce;                    // it holds for good from the first time

    readonly List<Transform> objects = new();
    bool alreadyTriggered;

    public IEnumerable<Mistake> Mistakes() => options.Mistakes(this, nameof(options));

    public override void OnStart() => options.InitColliders(this);

    // A deactivated zone hears of nobody leaving, and anew of all who are in it.
    public override void OnDisabled()
    {
        if (!Object.ActiveInHierarchy) objects.Clear();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (Counted(contact.Other).Is(out var thing)) objects.AddUniqueList(thing);
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (Counted(contact.Other).Is(out var thing)) objects.Remove(thing);
    }

    Transform Counted(Collider other) =>
        alreadyTriggered || !options.CheckOptions(other, false) ? null : onlyRootObjects ? other.Transform.Root : other.Transform;

    public override void OnFrame()
    {
        if (alreadyTriggered) return;
        objects.RemoveAll(static each => each == null);
        bool holds = TavikMath.CompareValues(objects.Count, valueToCompare, conditionType);
        alreadyTriggered = holds && triggerOnlyOnce;
        if (alreadyTriggered) objects.Clear();
        OnConditionChanged(holds, false);
    }
}
