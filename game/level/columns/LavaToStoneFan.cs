/// A leaf that blows cold air: each use freezes the columns in front of it, and anything else that reacts to cold.
public class LavaToStoneFan : Behaviour
{
    [Needed] public Holdable holdable;
    [Needed] public CollidingEnumerator allLava;                // things in the air stream
    public string eventName = "Transformed";

    const float BlowDuration = 0.3f;                            // seconds that the leaf blows after each use, so that a hero who is just turning round also freezes what he faces then

    readonly List<SceneObject> reached = new();
    readonly List<LavaToStoneGroupReference> columns = new();
    float blowTimeLeft;                                         // seconds left

    public override void OnEnabled() => holdable.OnUseHoldable += Trigger;
    public override void OnDisabled() => holdable.OnUseHoldable -= Trigger;

    public void Trigger()
    {
        blowTimeLeft = BlowDuration;
        Blow();
    }

    public override void OnFrame()
    {
        if (blowTimeLeft <= 0) return;
        blowTimeLeft -= Clock.Delta;
        Blow();
    }

    void Blow()
    {
        if (allLava == null) return;
        reached.Clear();
        reached.AddRange(allLava.ObjectsColliding);             // a copy, because things that freeze may leave the original list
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
