/// Once this is switched on, heroes who lose the fight begin again with this step.
public class BossCheckpointActivable : Activable
{
    [Needed] public BossFight fight;
    public int step;

    public override void Activate() => fight.SetCheckpoint(step);
}
