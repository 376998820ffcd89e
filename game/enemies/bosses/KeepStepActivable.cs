/// From now on, heroes who lose the fight begin again with this step.
public class KeepStepActivable : Activable
{
    [Needed] public BossFight fight;
    public int step;

    public override void Activate() => fight.Keep(step);
}
