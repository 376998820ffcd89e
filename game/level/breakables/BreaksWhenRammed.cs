/// Blows don't break this wall, but a foe that charges into it does. After a while without such a charge, a foe nearby charges at the wall by itself.
public class BreaksWhenRammed : Behaviour
{
    const float FullSpeed = 20;                             // units a second: a foe that hits the wall at least this fast counts as charging
    const float MaxTimeWithoutCharge = 7;                   // seconds without a charge at the wall before a foe makes one
    const float TouchDistance = 7;                          // units: a dizzy foe touches the wall if the middles of both are closer than this
    const float RunUpRange = 45;                            // units from the wall within which a foe can charge at it

    public Destructible wall;

    float secondsWithoutCharge;

    public override void OnFrame()
    {
        if (wall.wasDestroyed || !Runner().Is(out var runner)) return;
        float toward = Sign(Transform.Position.X - runner.GetPosition().X);
        if (IsDizzyAtWall(runner, toward))
        {
            BreakWallWith(runner);
            return;
        }
        bool isAtIt = runner.IsIn(StateNames.charge) && runner.GetSpriteDirection() == toward;
        secondsWithoutCharge = isAtIt ? 0 : secondsWithoutCharge + Clock.Delta;
        if (secondsWithoutCharge < MaxTimeWithoutCharge || !runner.IsGrounded || !runner.IsIn(StateNames.FightGeneral)) return;
        if (runner.GetSpriteDirection() != toward) runner.FlipCharacter(true);
        runner.stateMachine.TransitionTo(StateNames.charge);
    }

    AI2DController Runner()
    {
        foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false))
            if (foe != null && IsNear(foe.Transform.Position.X) && foe.Get<AI2DController>() is { isControlled: false, IsDead: false, enemyFight.enemySizeType: EnemySizeType.charging } runner
                && !runner.IsIn(StateNames.WaitForTrigger)) return runner;
        return null;
    }

    bool IsNear(float x) => MathF.Abs(x - Transform.Position.X) < RunUpRange && !StopsBeasts.StandsBetween(x, Transform.Position.X);

    public override void OnCollisionEnter(Contact contact)
    {
        if (wall.wasDestroyed || !contact.Other.GetAbove<AI2DController>().Is(out var runner) || runner.GetIsControlled()) return;
        if (!runner.IsIn(StateNames.charge) && contact.RelativeVelocity.Length() < FullSpeed) return;
        BreakWallWith(runner);
    }

    // A foe that already leant against the wall when its charge began never collides with it again, so its dizziness counts as the crash.
    bool IsDizzyAtWall(AI2DController runner, float toward) =>
        runner.IsIn(StateNames.chargeStun) && runner.GetSpriteDirection() == toward && MathF.Abs(runner.GetPosition().X - Transform.Position.X) < TouchDistance;

    void BreakWallWith(AI2DController runner)
    {
        wall.currentHealth = 0;
        wall.DoDestroy();
        runner.HealthManager.SetLifeTo(0);                  // the crash kills the foe too
    }
}
