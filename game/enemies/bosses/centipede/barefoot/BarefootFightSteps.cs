/// Keeps two counts of the fight's steps in line: the Centipede's own and that of `BossFight`. He begins with the step that the lantern kept.
public class BarefootFightSteps : Behaviour
{
    [Needed] public BossFight fight;
    [Needed] public EnemyGroundStateMachine_Boss_Centipede_TailV2 machine;

    const float FullLife = 999;

    bool hasBegun;

    public override void OnFrame()
    {
        if (fight.CurrentStep < 0) return;
        var his = machine.fightGeneral;
        if (!hasBegun) his.currentStepIndex = fight.CurrentStep;
        hasBegun = true;
        if (his.currentStepIndex > fight.CurrentStep)
        {
            fight.EnterNextStep();
            fight.Boss.HealthManager.ApplyHeal(FullLife);   // full life for the next step, or the bar would show that step's part as lost, too
        }
        fight.WeakSpotLife = his.isBeaten ? 0 : machine.tired.WeakSpotLife;
        if (his.isBeaten) BossFight.ShelterAllHeroes();
    }
}
