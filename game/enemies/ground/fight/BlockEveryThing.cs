/// For a while, nothing from the front gets through an enemy's guard, however heavy.
public class BlockEveryThing : EnemyGuardState
{
    public float initialTime = 4;                               // seconds
    public float timeAddPerParredHit;                           // after a parry, the guard lasts at least this many more seconds

    public override void Enter()
    {
        (timeBeforeExit, Fight.blockEveryThing) = (initialTime, true);
        base.Enter();
    }

    protected override void OnParry() => timeBeforeExit = float.Max(timeBeforeExit, timeAddPerParredHit);

    public override void Exit()
    {
        Fight.blockEveryThing = false;
        base.Exit();
    }
}
