/// A leaf whose breath is cold: each wave freezes the columns that it blows at, and whatever else can't bear the cold.
public class LavaToStoneFan : Behaviour
{
    [Needed] public Holdable holdable;
    [Needed] public CollidingEnumerator allLava;                // where it blows
    public string eventName = "Transformed";

    const float Lasts = 0.3f;                                   // seconds: it also reaches what its bearer is only just turning to

    readonly List<SceneObject> reached = new();
    readonly List<LavaToStoneGroupReference> columns = new();
    float blowsFor;                                             // seconds

    public override void OnEnabled() => holdable.OnUseHoldable += Trigger;
    public override void OnDisabled() => holdable.OnUseHoldable -= Trigger;

    public void Trigger()
    {
        blowsFor = Lasts;
        Blow();
    }

    public override void OnFrame()
    {
        if (blowsFor <= 0) return;
        blowsFor -= Clock.Delta;
        Blow();
    }

    void Blow()
    {
        if (allLava == null) return;
        reached.Clear();
        reached.AddRange(allLava.ObjectsColliding);             // what freezes may leave the list
        foreach (var thing in reached)
        {
            columns.Clear();
            thing.GetAll(columns);
            foreach (var column in columns)
                if (column.lavaToStoneGroup.Is(out var group) && group.statemachine != null) group.statemachine.SendMessageToStateMachine(LavaToStoneGroupMessage.Stoned);
            if (columns.Count == 0 && thing.Get<ReactToFan>().Is(out var other)) other.Trigger();
        }
    }
}
