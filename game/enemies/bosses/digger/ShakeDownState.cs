/// A boss goes to the post of a rafter, hugs it, and shakes down whoever is up there.
public class ShakeDownState : EnemyState
{
    const float ArrivalDistance = 2;                            // units
    const float LongestWalk = 5;                                // seconds

    public float hugTime = 0.8f, shakeTime = 1.2f;              // seconds
    public string animHug = "EnterLoopAttack", animOut = "ExitLoopAttack";

    Rafter rafter;
    float? sinceHug;                                            // seconds
    bool hasShaken;

    public override bool IsStrike => true;

    public override void GetTransitionParam(object param)
    {
        if (param is Rafter given) rafter = given;
    }

    public override void Enter()
    {
        (sinceHug, hasShaken) = (null, false);
        controller.SetAlwaysFace(false);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (rafter == null || sinceHug > hugTime + shakeTime)
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        float x = rafter.post.Position.X;
        if (sinceHug is null) controller.SetTarget(new Vector2(x, Position.Y));
        if (sinceHug is null && (MathF.Abs(x - Position.X) < ArrivalDistance || timeSinceInState > LongestWalk)) Hug();
        else sinceHug += Clock.Step;
        if (sinceHug > hugTime && !hasShaken)
        {
            hasShaken = true;
            rafter.Shake();
        }
        base.FixedUpdateState();
    }

    void Hug()
    {
        TurnTo(rafter.Transform.Position.X);
        controller.StandStill();
        controller.CanChooseToMove = false;
        controller.AnimatorPlay(animHug);
        sinceHug = 0;
    }

    public override void Exit()
    {
        if (sinceHug is not null) controller.AnimatorPlay(animOut);
        controller.CanChooseToMove = true;
        base.Exit();
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
