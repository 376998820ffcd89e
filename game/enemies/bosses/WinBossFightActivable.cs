/// Ends a fight that isn't over as soon as the boss has no life left.
public class WinBossFightActivable : Activable
{
    [Needed] public BossFight fight;

    public override void Activate() => fight.Win();
}
