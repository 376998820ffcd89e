using RaskoToTavikLib;
using static FightCollider;

// How a hit throws a character, and how a friend shoves it.
public partial class Controller2DFightComponent
{
    const int StepsBeforePush = 2;
    const float NominalSpinForce = 10;                          // a hit with this force spins its victim by exactly the degrees set for it
    const float AllyLiftRatio = 5;                              // least lift of a friend's shove, in multiples of its sideways force
    const float AllyRumbleStrength = 5;                         // a friend's shove rumbles like a hit with this damage

    // Runs routines that must finish even if the character is switched off.
    Component LevelRoutineHost => GlobalGameplayManager.singleton.Is(out var manager) ? manager : this;

    void Recoil(Vector2 force)
    {
        LevelRoutineHost.Run(PushSoon(force));
        ShakeBody();
    }

    IEnumerator<Wait> PushSoon(Vector2 force)
    {
        yield return Wait.Seconds(StepsBeforePush * Clock.Step);
        while (this != null && IsIn(StateNames.Stun) && rigidBod2D != null && rigidBod2D.Frozen == Freeze.All) yield return Wait.NextFrame;
        if (this != null && Object.ActiveInHierarchy) ApplyHitForce(force, rigidBod2D);
    }

    public Vector2 GetForceToApply(ref Vector2 force) => force *= new Vector2(1, CustomBehavior.yHitForceRatio) * CustomBehavior.receiveForceFromHitsRatio;

    /// A force that is too great is weakened, and pushes for longer.
    public void GetRealForceDuration(ref Vector2 force, ref float duration)
    {
        float most = Tuning.maxHitForceMagnitude, squared = force.LengthSquared();
        if (rigidBod2D == null || squared <= most * most * rigidBod2D.Mass) return;
        force = Unit(force) * most * rigidBod2D.Mass;
        duration = float.Min(duration * squared / force.LengthSquared(), Tuning.maxHitForceDuration);
    }

    /// Throws a body. The force's Y points away from the ground, even where the ground is overhead.
    public void ApplyHitForce(Vector2 force, RigidBody body)
    {
        if (body == null) return;
        body.Velocity = Vector2.Zero;
        if (IgnoresLift(force.Y, body)) force.Y = 0;
        if (Controller2D is PlayerControllerCustom hero && hero.underworldSoul != null && hero.underworldSoul.isPullingElastic) force = Vector2.Zero;
        if (IsOnHeroesSide && force.Y > 0) Controller2D.IsJumping = false;
        float duration = CustomBehavior.hitForceDuration;
        GetRealForceDuration(ref force, ref duration);
        lastHitMoveRun = LevelRoutineHost.Run(RaskoToTavikAnimation.ApplyForce(CustomBehavior, force * new Vector2(1, Footing.Up.Y), duration, CustomBehavior.hitForceCurve, true));
        if (!Controller2D.isPlayer && this is EnemyFight { rotationOnHit: > 0 } enemy) Spin(enemy, force);
    }

    bool IgnoresLift(float lift, RigidBody body)
    {
        if (Controller2D.isPlayer && IsIn(StateNames.Attack) && CurrentAttack is PlayerAttack { isSpecialAttack: true }) return true;
        bool isUpright = body.Transform.Up.Y * Footing.Up.Y >= 0;
        return Controller2D.IsGrounded && (isUpright && lift < 0 || lift < CustomBehavior.minimumYForceForJumpHitAnim);
    }

    void Spin(EnemyFight enemy, Vector2 force)
    {
        float degrees = -Sign(force.X) * (Dice.Shared.Float(0, enemy.rotationOnHitRandomBonus) + enemy.rotationOnHit) * force.Length() / NominalSpinForce;
        lastHitRotationCoroutine.Stop();
        lastHitRotationCoroutine = Run(RaskoToTavikAnimation.ApplyRotation(CustomBehavior, degrees, enemy.rotationOnHitDuration, true));
    }

    public override void ReceiveForceByAlly(FightColliderInfo colliderInfo, AttackValues attackValues, bool showFx, bool vibration)
    {
        if (!CanBeReached(colliderInfo, attackValues)) return;
        var friend = attackValues.attackerFightComponent;
        ApplyAllyHitForce(attackValues.force);
        SpawnDamageFx(GlobalFxReferences.Current.hitByPlayerFx, colliderInfo.colliderTransform, HitSpark.NoScaling, attackValues.receiverCollider, Transform);
        NudgeCamera();
        Announce(CustomMessage.PlayerHit, friend != null ? friend.Object : null, 0);
        RumbleStriker(friend, AllyRumbleStrength);
    }

    public void ApplyAllyHitForce(Vector2 force)
    {
        if (rigidBod2D == null) return;
        force.Y = float.Max(force.Y, float.Abs(AllyLiftRatio * force.X));
        GetForceToApply(ref force);
        Run(TavikAnimation.ApplyForce(rigidBod2D, force * new Vector2(1, Footing.Up.Y), CustomBehavior.hitForceDuration, CustomBehavior.hitForceCurve));
        lastHitRotationCoroutine.Stop();
        lastHitRotationCoroutine = Run(TavikAnimation.ApplyTorque(rigidBod2D, -Sign(force.X) * force.Length(), CustomBehavior.hitForceDuration));
    }
}
