/// Is on while every enemy left in a fight still has its shield.
public class OnlyShieldsLeftSwitchCondition : SwitchCondition
{
    [Needed] public FightEndSwitchCondition fight;

    public override void OnFrame() => OnConditionChanged(AreOnlyShieldsLeft(), false);

    bool AreOnlyShieldsLeft()
    {
        int left = 0;
        foreach (var foe in fight.Foes)
        {
            if (foe == null || !foe.Get<AI2DController>().Is(out var body) || body.IsDead) continue;
            if (!foe.Get<ShieldWear>().Is(out var shield) || !shield.HasShield) return false;
            left++;
        }
        return left > 0;
    }
}
