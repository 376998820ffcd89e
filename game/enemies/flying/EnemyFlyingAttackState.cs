/// A bug tilts toward a hero and dives; a humanoid swoops along two curves. Both attack the first hero in the list `Heroes`, even if another one is closer.
/// This is only for attacks of the type `Specific`. All others are passed on to the state `NormalAttack`.
public class EnemyFlyingAttackState : EnemyStrikeState
{
    const float DiveDrag = 10;
    const float LeadTime = 0.1f;                                // seconds of its own movement that it allows for when it aims
    const float RiseDamping = 0.95f;                            // share of its vertical speed that it keeps in each step of a dive
    const float Fade = 0.1f, LayerFadeTime = 0.5f;              // seconds

    public int removeLayerDuringAttack = -1;                    // animator layer that is off during the attack; -1 for none

    // The dive.
    public float yPlayerOffset = 2;                             // units over the hero's feet at which it aims
    public float rotationSpeed = 2;                             // how quickly it tilts: a tilt takes about 1 / `rotationSpeed` seconds
    public float aimTime;                                       // seconds in which it still follows the hero, so that he can't just run on

    // The swoop.
    public float maxTimePerTarget = 3;                          // seconds
    public float dragDuringAttack = 2;
    public Curve xCurve, yCurve;                                // push forward and push up during the swoop, as multiples of its running force
    public float normalY = 10;                                  // `yCurve` is made for a start this many units above the hero; from higher up, the enemy pushes harder
    public int loopAttackIndex = 1;
    [RaskoToTavikLib.StateName] public string nextState = StateNames.AfterAttack;

    object order = default(AttackStateParam);                   // kept boxed, because it is handed on as an object
    float? lastDrag;                                            // the drag that the enemy had before the attack, and gets back afterwards
    Quaternion neededRot, tiltAtEnd;
    float timeSinceTarget, yRatio;
    float? uprightProgress;                                     // progress of the turn back to upright, 0 to 1; null while the enemy isn't turning back

    AttackStateParam attackParams => (AttackStateParam)order;
    bool IsDiver => ((EnemyFlyingStateMachine)StateMachine).behaviorType == FlyingBehaviorType.bug;

    public override void Init()
    {
        base.Init();
        FadeAnimatorLayer(1);
        uprightProgress = lastDrag = null;
    }

    public override void GetTransitionParam(object param)
    {
        if (param is AttackStateParam) order = param;
    }

    public override void Enter()
    {
        if (attackParams.attackSetIndex != (int)EnemyAttackSetType.Specific) GoTo(StateNames.NormalAttack, order);
        else if (controller.Heroes is [var hero, ..] && hero != null) Begin(hero.Transform.Position.Flat());
        else GoTo(StateNames.NormalMovement);
    }

    void Begin(Vector2 hero)
    {
        uprightProgress = null;
        (startedAttackAnim, lastDrag) = (false, Body.Drag);
        Fight.ChooseAttack(IsDiver ? -1 : attackParams.attackIndex, attackParams.attackSetIndex, true);
        controller.ResetTarget();
        if (IsDiver) BeginDive(hero);
        else BeginSwoop(hero);
        SaveMovementRatios();
        base.Enter();
    }

    void BeginDive(Vector2 hero)
    {
        if (controller.Animator != null) controller.Animator.SetTrigger("PerformAttack");
        Body.Drag = DiveDrag;
        Aim(hero);
    }

    void Aim(Vector2 hero)
    {
        var playerTarget = hero + Footing.Up * yPlayerOffset - Body.Velocity * LeadTime;
        controller.SetFaceTarget(playerTarget);
        TurnTo(playerTarget.X);
        var way = playerTarget - Position;
        neededRot = Angles.PlaneRotation(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - (way.X < 0 ? 180 : 0));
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
        if (IsDiver ? TryContinueDive() : TryContinueSwoop()) base.FixedUpdateState();
        else GoTo(IsDiver ? StateNames.AfterAttack : nextState);
    }

    // `TryContinueDive` and `TryContinueSwoop` return whether the attack goes on.
    bool TryContinueDive()
    {
        if (timeSinceInState < aimTime && controller.Heroes is [var hero, ..] && hero != null && Faces(hero.Transform.Position.X)) Aim(hero.Transform.Position.Flat());
        controller.SetRotation(Quaternion.Lerp(controller.GetRotation(), neededRot, float.Min(Clock.Step * rotationSpeed, 1)));
        if (HasPlayedThrough()) return false;
        Body.Velocity *= new Vector2(1, RiseDamping);
        return true;
    }

    bool TryContinueSwoop()
    {
        timeSinceTarget += Clock.Step;
        float time = timeSinceTarget / maxTimePerTarget;
        var push = new Vector2(controller.GetSpriteDirection() * (xCurve?.At(time) ?? 0), Footing.Up.Y * yRatio * (yCurve?.At(time) ?? 0));
        controller.AddForceToRigidBody(push * controller.RunSpeed, false);
        if (startedAttackAnim) return timeSinceTarget <= maxTimePerTarget;
        startedAttackAnim = IsPlayingTag("Attack");
        return true;
    }

    public override void Exit()
    {
        if (lastDrag is not null) End();
        base.Exit();
    }

    void End()
    {
        if (controller.Animator != null) controller.Animator.ResetTrigger(IsDiver ? "PerformAttack" : "Uturn");
        if (!IsDiver)
        {
            controller.CanFlipCharacter = controller.AlwaysFaceTarget = true;
            if (!IsPlayingTag("Hit")) controller.AnimatorCrossFade("ExitLoopAttack", Fade);
        }
        RestoreDrag();
        SetMovementRatios(1);
        Fight.AttackColliderOff();
        (tiltAtEnd, uprightProgress) = (controller.GetRotation(), 0);
    }

    /// Fades the animator layer `removeLayerDuringAttack`, and turns the enemy upright after a dive. Call this in every physics step, in any state.
    public void UpdateLayerAndTilt()
    {
        FadeAnimatorLayer((isActive ? -Clock.Step : Clock.Step) / LayerFadeTime);
        if (uprightProgress is not { } share || controller.IsDead) return;
        share = float.Min(share + Clock.Step * rotationSpeed, 1);
        controller.SetRotation(Quaternion.Lerp(tiltAtEnd, Quaternion.Identity, share));
        uprightProgress = share < 1 ? share : null;
    }

    void FadeAnimatorLayer(float by)
    {
        if (removeLayerDuringAttack == -1 || !controller.Animator.Is(out var shown)) return;
        shown.SetLayerWeight(removeLayerDuringAttack, Math.Clamp(shown.GetLayerWeight(removeLayerDuringAttack) + by, 0, 1));
    }

    void RestoreDrag() => (Body.Drag, lastDrag) = (lastDrag ?? Body.Drag, null);
}
