/// On for good once the fight is won.
public class BossBeatenSwitchCondition : SwitchCondition
{
    [Needed] public BossFight fight;

    public override void OnFrame()
    {
        if (!LastStatus && fight.IsWon) OnConditionChanged(true, false);
    }
}
