/// For a while nothing from the front gets through, however heavy.
public class BlockEveryThing : EnemyGuardState
{
    public float initialTime = 4;                               // seconds
    public float timeAddPerParredHit;                           // seconds that are left at least after a parry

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
