/// A rush through the air that the hero can bend up and down. Nothing hurts the flying enemy meanwhile.
public class EnemyFlyControlled_SpecialJump : EnemyState
{
    const float ClipEnd = 0.95f;
    const float LeastStick = 0.1f, SteeringThreshold = 0.25f;

    public float duration = 0.5f;                               // seconds
    public Curve forceXDuringTime;                              // speed during the rush, as a multiple of the running speed
    public bool flip = true;                                    // it turns to face the way it rushes
    public string animToPlay = "SpecialJump";
    public float rotationSpeed = 5;

    int direction;
    bool overrideDirection;

    public override void Init()
    {
        base.Init();
        overrideDirection = false;
    }

    public override void GetTransitionParam(object param)
    {
        if (param is int side) (overrideDirection, direction) = (true, (int)Sign(side));
        else if (param is Vector2 way) (overrideDirection, direction) = (true, (int)Sign(way.X));
    }

    public override void Enter()
    {
        if (controller.damageReceiverCollider != null) controller.DesactivateDamageReceiver(true);
        controller.CanPerformUturn = false;
        if (!overrideDirection)
        {
            float stick = controller.inputHandler.GetAxisInputValue(InputType.horizontal, DisabledType.high);
            direction = (int)Sign(MathF.Abs(stick) > LeastStick ? stick : controller.GetSpriteDirection());
        }
        if (flip && controller.GetSpriteDirection() != direction) controller.FlipCharacter(true);
        controller.CanFlipCharacter = false;
        controller.EnableCharacterCollider(false);
        controller.AnimatorPlay(animToPlay);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (timeSinceInState >= duration || IsPlaying(animToPlay) && ClipProgress > ClipEnd)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        float force = controller.RunSpeed * direction * (forceXDuringTime?.At(timeSinceInState / duration) ?? 1);
        MovementUtility.AddForceXY(new Vector2(force, 0).Rotate(Body.Angle), controller, controller.maxRunSpeedX, controller.maxSpeedY);
        SteerUpOrDown();
        base.FixedUpdateState();
    }

    void SteerUpOrDown()
    {
        float stick = controller.inputHandler.GetAxisInputValue(InputType.vertical, DisabledType.none);
        if (MathF.Abs(stick) <= SteeringThreshold) return;
        float goal = Body.Angle + stick * rotationSpeed * controller.GetSpriteDirection();
        controller.SetRotation(Quaternion.Lerp(controller.GetRotation(), Angles.PlaneRotation(goal), Clock.Step * rotationSpeed));
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        controller.ActivateDamageReceiver();
        controller.CanPerformUturn = controller.CanFlipCharacter = true;
        controller.EnableCharacterColliderWhenPossible();
        overrideDirection = false;
        base.Exit();
    }
}
