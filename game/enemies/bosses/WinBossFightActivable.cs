/// Wins the boss fight. Use it for fights that don't end when the boss has no life left.
public class WinBossFightActivable : Activable
{
    [Needed] public BossFight fight;

    public override void Activate() => fight.Win();
}
