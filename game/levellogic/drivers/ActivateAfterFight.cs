/// Activates the first activable on its object when the last wave of an arena is beaten.
public class ActivateAfterFight : Behaviour, IChecked
{
    [Needed] public EnemySpawnerTrigger fight;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<Activable>();

    public override void OnFrame()
    {
        if (fight == null || !fight.isOver) return;
        Enabled = false;
        Activable.Set(Get<Activable>(), true);
    }
}
