/// True while a hero carries the thing.
public class HeldSwitchCondition : SwitchCondition
{
    [Needed] public Holdable thing;

    public override void OnFrame() => OnConditionChanged(thing.Hold, false);
}
