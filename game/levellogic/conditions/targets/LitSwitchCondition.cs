/// True while the lantern burns.
public class LitSwitchCondition : SwitchCondition
{
    [Needed] public CheckPoint lantern;

    public override void OnFrame() => OnConditionChanged(lantern.unlocked, false);
}
