using RaskoToTavikLib;

/// A bug tilts toward the first hero and dives; a humanoid swoops along two curves. Attacks of other sets than `Specific` are made as on the ground.
public class EnemyFlyingAttackState : EnemyStrikeState
{
    const float DiveDrag = 10;
    const float Lead = 0.1f;                                    // seconds of its own drift for which it allows
    const float RiseKept = 0.95f;                               // in each step of a dive
    const float Fade = 0.1f, LayerFade = 0.5f;                  // seconds

    public int removeLayerDuringAttack = -1;                    // of its animator; -1 for none

    // The dive.
    public float yPlayerOffset = 2;                             // units over his feet
    public float rotationSpeed = 2;                             // a second

    // The swoop.
    public float maxTimePerTarget = 3;                          // seconds
    public float dragDuringAttack = 2;
    public Curve xCurve, yCurve;                                // times its run force, forward and up
    public float normalY = 10;                                  // units over the hero for which the second curve is drawn
    public int loopAttackIndex = 1;

    AttackStateParam attackParams;
    float? lastDrag;                                            // while it attacks
    Quaternion neededRot;
    float timeSinceTarget, yRatio;
    Routine righting;

    bool Dives => ((EnemyFlyingStateMachine)StateMachine).behaviorType == FlyingBehaviorType.bug;

    public override void Init()
    {
        base.Init();
        if (lastDrag is not null && removeLayerDuringAttack != -1) controller.Animator.SetLayerWeight(removeLayerDuringAttack, 1);
        GiveDragBack();
    }

    public override void GetTransitionParam(object param)
    {
        if (param is AttackStateParam given) attackParams = given;
    }

    public override void Enter()
    {
        if (attackParams.attackSetIndex != (int)EnemyAttackSetType.Specific) GoTo(StateNames.NormalAttack, attackParams);
        else if (controller.Heroes is [var hero, ..] && hero != null) Begin(hero.Transform.Position.Flat());
        else GoTo(StateNames.NormalMovement);
    }

    void Begin(Vector2 hero)
    {
        righting.Stop();
        (startedAttackAnim, Fight.HitSomethingThisAttack, lastDrag) = (false, false, Body.Drag);
        Fight.ChooseAttack(Dives ? -1 : attackParams.attackIndex, attackParams.attackSetIndex, true);
        controller.ResetTarget();
        if (Dives) BeginDive(hero);
        else BeginSwoop(hero);
        FadeLayerTo(0);
        NoteMovementRatios();
        base.Enter();
    }

    void BeginDive(Vector2 hero)
    {
        if (controller.Animator != null) controller.Animator.SetTrigger("PerformAttack");
        Body.Drag = DiveDrag;
        var playerTarget = hero + new Vector2(0, yPlayerOffset) - Body.Velocity * Lead;
        controller.SetFaceTarget(playerTarget);
        TurnTo(playerTarget.X);
        var way = playerTarget - Position;
        neededRot = Angles.Flat(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - (way.X < 0 ? 180 : 0));
    }

    void BeginSwoop(Vector2 hero)
    {
        (timeSinceTarget, yRatio, Body.Drag) = (0, MathF.Abs(hero.Y - Position.Y) / normalY, dragDuringAttack);
        controller.SetAlwaysFace(false);
        Show("AttackIndex", loopAttackIndex);
        controller.AnimatorCrossFade("EnterLoopAttack", Fade);
        TurnTo(hero.X);
        controller.CanFlipCharacter = controller.CanPerformUturn = false;
    }

    public override void UpdateState()
    {
        FollowMovementCurves();
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (Dives ? Dive() : Swoop()) base.FixedUpdateState();
        else GoTo(StateNames.AfterAttack);
    }

    // Both answer whether they go on.
    bool Dive()
    {
        controller.SetRotation(Quaternion.Lerp(controller.GetRotation(), neededRot, float.Min(Clock.Step * rotationSpeed, 1)));
        if (HasPlayedThrough()) return false;
        Body.Velocity *= new Vector2(1, RiseKept);
        return true;
    }

    bool Swoop()
    {
        timeSinceTarget += Clock.Step;
        float time = timeSinceTarget / maxTimePerTarget;
        var push = new Vector2(controller.GetSpriteDirection() * (xCurve?.At(time) ?? 0), yRatio * (yCurve?.At(time) ?? 0));
        controller.AddForceToRigidBody(push * controller.RunSpeed, false);
        if (startedAttackAnim) return timeSinceTarget <= maxTimePerTarget;
        startedAttackAnim = Shows("Attack");
        return true;
    }

    public override void Exit()
    {
        if (lastDrag is not null) End();
        base.Exit();
    }

    void End()
    {
        if (controller.Animator != null) controller.Animator.ResetTrigger(Dives ? "PerformAttack" : "Uturn");
        if (!Dives)
        {
            controller.CanFlipCharacter = controller.AlwaysFaceTarget = true;
            if (!Shows("Hit")) controller.AnimatorCrossFade("ExitLoopAttack", Fade);
        }
        FadeLayerTo(1);
        GiveDragBack();
        SetMovementRatios(1);
        Fight.AttackColliderOff();
        if (!controller.IsDead) righting = controller.Run(RaskoToTavikAnimation.ChangeRotationTo(controller, Quaternion.Identity, 1 / rotationSpeed));
    }

    void FadeLayerTo(float weight)
    {
        if (removeLayerDuringAttack != -1) StateMachine.Run(TavikAnimation.ChangeLayerWeight(controller.Animator, removeLayerDuringAttack, weight, LayerFade));
    }

    void GiveDragBack() => (Body.Drag, lastDrag) = (lastDrag ?? Body.Drag, null);
}
