// A boss withstands more when more people play. Players who only look on don't count, nor do friends played by the computer.
public partial class BossFight
{
    const float OnlookerIdleTime = 12;          // seconds without a press

    readonly float[] idleTimes = new float[PlayerNetSpawner.SlotCount];         // seconds for which each player has pressed nothing

    FightComponent adjustedBoss;                // the boss for whom `appliedDamageRatio` was last set; this ratio changes how much damage he takes
    float appliedDamageRatio = 1;

    void AdjustBossToFighters()
    {
        int people = 0, fighting = 0;
        foreach (var slot in PlayerNetSpawner.hardwareController)
        {
            if (slot is not { activated: true, isAI: false }) continue;
            people++;
            idleTimes[slot.index] = slot.Player.HeldAny() ? 0 : idleTimes[slot.index] + Clock.Delta;
            if (idleTimes[slot.index] < OnlookerIdleTime) fighting++;
        }
        if (!Boss.Is(out var boss) || !boss.Fight.Is(out var fight)) return;
        if (fight != adjustedBoss) (adjustedBoss, appliedDamageRatio) = (fight, 1);
        float ratio = Controller2DFightComponent.BossDamageRatio(Math.Max(1, fighting)) / Controller2DFightComponent.BossDamageRatio(people);
        fight.receiveDamageRatio *= ratio / appliedDamageRatio;
        appliedDamageRatio = ratio;
    }
}
