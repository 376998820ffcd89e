/// For a boss who isn't beaten before he says so.
public class BossWonActivable : Activable
{
    [Needed] public BossFight fight;

    public override void Activate() => fight.Win();
}
