/// From now on the fight begins with that step.
public class KeepStepActivable : Activable
{
    [Needed] public BossFight fight;
    public int step;

    public override void Activate() => fight.Keep(step);
}
