/// A flyer stays in place and keeps attacking, until its time is up or it hits a wall.
public class EnemyFlyingLoopAttackState : EnemyLoopAttackState
{
    public float setDragTo = 10;
    public bool shouldFlipToNearestPlayer = true;               // turns to the first of `controller.Heroes`, who needn't be the nearest, and then keeps facing that way

    float timeSinceStarted;                                     // seconds
    float? lastDrag;                                            // the drag that the flyer had before the attack, and gets back afterwards

    public override void Init()
    {
        base.Init();
        lastDrag = null;
    }

    public override void Enter()
    {
        base.Enter();
        (timeSinceStarted, lastDrag, Body.Drag) = (0, Body.Drag, setDragTo);
        if (!shouldFlipToNearestPlayer || controller.Heroes is not [var hero, ..] || hero == null) return;
        TurnTo(hero.Transform.Position.X);
        controller.SetCanFlipCharacter(false);
    }

    public override void UpdateState()
    {
        if (startedAttackAnim) UpdateLoop();
        if (controller.WallFront) GoTo(StateNames.AfterAttack);
        else base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (HasPlayedThrough()) GoTo(StateNames.AfterAttack);
        else if ((timeSinceStarted += Clock.Step) > totalDuration && !startedOutAnim) EndLoop();
    }

    public override void Exit()
    {
        controller.SetCanFlipCharacter(true);
        RestoreDrag();
        base.Exit();
    }

    void RestoreDrag() => (Body.Drag, lastDrag) = (lastDrag ?? Body.Drag, null);
}
