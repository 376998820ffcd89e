/// Is on while all enemies left in a fight have shields, which stop every blow.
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
