using AimMode = MobileInputParam.OverrideStickParam.ActionType;

// In the underworld, the hero's light aims where the stick points. While it shoots, he stands still.
public partial class PlayerControllerCustom
{
    const float AimDeadZone = 0.1f;                             // tilt of the stick
    const float KeyAimTurnRate = 5;                             // how fast the aim turns to where the pressed keys point; greater values are faster
    const float KeyAimResetDelay = 0.5f;                        // seconds after the last arrow key until the light aims straight ahead again
    const float HorizontalTolerance = 0.2f;                     // share of the aim's length: an aim that points up or down by less than this counts as level
    const float FoeRange = 32, FoeRangeBehind = 2, HorizontalShotHeight = 4; // units: how far the light sees foes ahead; how far behind; height difference up to which it shoots level
    const float ReachPerSpeed = 0.1f, ForcePerSpeed = 0.01f, HomingForcePerSpeed = 2; // what each unit a second of the hero's speed adds to his shot; `ForcePerSpeed` is a share of its force

    static readonly Collider[] groundHits = new Collider[1];

    float nextFadeOut;                                          // seconds until the arrow that shows the aim fades
    float timeSinceArrowKey;                                    // seconds since an arrow key was held

    bool AimsByKeys => InputVisual.GetLastActiveControllerType(PlayerInput) == DeviceKind.Keyboard;

    // A friend played by the computer has no device, only an input handler.
    bool Holds(int action) => PlayerInput?.Held(action) ?? inputHandler.GetInputValue(action, DisabledType.none, hold: true);
    bool Presses(int action) => PlayerInput?.Pressed(action) ?? inputHandler.GetInputValue(action, DisabledType.none, hold: false);

    void GetSoulDir(SoulReferences soul, out Vector2 dir, out Vector2 normalizedDir, out Vector2 untouchedDir, float timeSinceInState)
    {
        UpdateSoulMass(soul, timeSinceInState);
        untouchedDir = dir = CinematicManager.isInCinematic ? Vector2.Zero
            : new(inputHandler.GetAxisInputValue(InputType.horizontal, DisabledType.none), inputHandler.GetAxisInputValue(InputType.vertical, DisabledType.none));
        if (AimsByKeys)
        {
            timeSinceArrowKey = dir.Length() > AimDeadZone ? 0 : timeSinceArrowKey + Clock.Delta;
            if (timeSinceArrowKey > KeyAimResetDelay) soul.lastShootingDir = Vector2.Zero; // aims straight ahead again, even while he keeps shooting
            normalizedDir = soul.lastShootingDir = TurnAim(soul.lastShootingDir, dir);
        }
        else
        {
            if (MathF.Abs(dir.X) < AimDeadZone && MathF.Abs(dir.Y) < AimDeadZone) dir.X = GetSpriteDirection();
            normalizedDir = Unit(dir);
        }
        soul.shootArrow.Transform.Angle = normalizedDir.AngleFromVector2() - 90;
    }

    // Keys only point in eight directions, so the aim turns smoothly from one to the next. The aim jumps only if the keys point the opposite way.
    Vector2 TurnAim(Vector2 aim, Vector2 keys)
    {
        if (Same(aim, Vector2.Zero)) aim = new(GetSpriteDirection(), 0);
        if (keys.Length() <= AimDeadZone) return aim;
        var wanted = Unit(keys);
        return Vector2.Dot(aim, wanted) < -0.95f ? wanted : Unit(Blend(aim, wanted, Clock.Delta * KeyAimTurnRate));
    }

    void SoulShootShootBehavior(Vector2 normalizedDir, Vector2 pointed)
    {
        if (CinematicManager.isInCinematic || IsInState(StateNames.StickOnWall)) return;
        var (soul, tuning) = (underworldSoul, SoulTuning);
        soul.lastTimeShoot += Clock.Delta;
        bool held = Holds(tuning.shootButton);
        if (pointed.Length() < AimDeadZone && (held || nextFadeOut > 0 || Presses(tuning.shootButton)))
        {
            normalizedDir = AimAtNearestFoe(normalizedDir);
            soul.shootArrow.Transform.Angle = normalizedDir.AngleFromVector2() - 90;
        }
        if (held || Presses(tuning.shootButton)) TryShoot(soul, normalizedDir);
        if (Holds(tuning.stopMovingButton)) soul.soulModeStopMove = float.Max(soul.soulModeStopMove, 2 * Clock.Delta);      // two frames, because one is subtracted in this same frame
        bool isDone = soul.soulModeStopMove < Clock.Delta && (tuning.stopMovingWhenShooting || soul.lastTimeShoot > tuning.shootDuration);
        if (isDone && IsAnimatorStateWithTagActive("Shoot"))
            AnimatorPlay(soul.isElasticJumping ? tuning.shootToSuspAnimName : IsGrounded ? tuning.shootToIdleAnimName : tuning.shootToFallAnimName);
        if (held || !soul.isPullingElastic) MobileSpecialInputHandler.ApplyAimMode(this, held ? AimMode.SoulShoot : AimMode.Normal);
    }

    // While the stick rests, the light aims at the nearest foe in front of the hero.
    // The light hangs high above the foes, so a level shot would miss them.
    Vector2 AimAtNearestFoe(Vector2 aim)
    {
        if (MathF.Abs(aim.Y) > HorizontalTolerance || !EnemiesManager.singleton.Is(out var manager)) return aim;
        var from = underworldSoul.Transform.Position.Flat();
        var (leant, nearest) = (aim, FoeRange);
        if (Physics.RayCast(from, aim, FoeRange, LayerMask.Of(Layers.EnemyDamageReceiver), out var target)) nearest = target.Distance;      // nearer targets straight ahead, such as bells, come first
        foreach (var foe in manager.GetAllEnemies(false))
            if (foe != null && foe.Get<Custom2DController>().Is(out var body) && !body.IsDead) Weigh(body.GetRigidPosition() + body.VisualCenterOffset);
        foreach (var thief in LuresLights.All) Weigh(thief.Middle);
        return leant;

        void Weigh(Vector2 foe)
        {
            var way = foe - from;
            if (way.X * Sign(aim.X) > -FoeRangeBehind && way.Length() is var far && far < nearest) (leant, nearest) = (MathF.Abs(way.Y) < HorizontalShotHeight ? aim : Unit(way), far);
        }
    }

    void TryShoot(SoulReferences soul, Vector2 aim)
    {
        var (tuning, hero) = (SoulTuning, GetIdPlayerUI_ID());
        bool repeats = UnderworldSoulParam.GetShootHold(hero);
        bool stillShoots = !repeats && !Presses(tuning.shootButton) && soul.specialShootObject != null && soul.specialShootObject.Active;
        if (tuning.stopMovingWhenShooting) soul.soulModeStopMove = tuning.shootDuration;
        if (!stillShoots && soul.lastTimeShoot <= UnderworldSoulParam.GetShootCD(hero)) return;

        (soul.lastTimeShoot, nextFadeOut) = (0, tuning.waitBeforeArrowFade);
        if (!IsAnimatorStateWithTagActive("Shoot"))
            AnimatorPlay(soul.isElasticJumping ? tuning.suspendedShootAnimName : IsGrounded ? tuning.shootAnimName : tuning.fallingShootAnimName);
        if (stillShoots) return;
        var shot = SpawnUnderWorldProjectile(aim);
        if (!repeats) soul.specialShootObject = shot;
    }

    SceneObject SpawnUnderWorldProjectile(Vector2 dir)
    {
        if (!UnderworldSoulParam.GetProjectile(GetIdPlayerUI_ID()).Is(out var template)) return null;
        float speed = SpecialRules.IsRuleActive(SpecialRules.RuleType.UWShootDependOnSpeedSpecialRule) ? RigidB2D.Velocity.Length() : 0;
        var (origin, offset) = (underworldSoul.Transform.Position, dir * (SoulTuning.shootDist + speed * ReachPerSpeed));
        var shot = PrefabPool.Instantiate(template, origin, Angles.PlaneRotation(dir.AngleFromVector2()));
        underworldSoul.sounds.ShootSound(this);
        if (shot == null) return null;

        var stoppedBy = WhatStopsShots(origin.Flat());
        if (shot.Get<Projectile>().Is(out var flight))
        {
            flight.groundLayer = stoppedBy;
            flight.InitTrajectoryParam(new() { target = origin + offset.WithZ(0), baseTrajectory = offset, initialForceFactor = 1 + speed * ForcePerSpeed });
        }
        if (shot.GetBelow<FightCollider>().Is(out var blow)) blow.attachedGameObject = Object;
        if (shot.GetBelow<LaserWithInput>().Is(out var beam)) (beam.player, beam.angleFollow, beam.throwLaser.raycastMask) = (this, underworldSoul.shootArrow.Transform, stoppedBy);
        if (shot.GetBelow<AutoAimProj>().Is(out var seeker)) seeker.moveSpeedBonus = HomingForcePerSpeed * speed;
        return shot;
    }

    // A light that a hook pulls through the ground can also shoot through it.
    static LayerMask WhatStopsShots(Vector2 origin)
    {
        var grounds = LayerMask.Of(Layers.Ground);
        return Physics.OverlapPoint(origin, grounds, groundHits, triggers: false) > 0 ? LayerMask.None : grounds;
    }

    void ShootArrowFade()
    {
        var arrow = underworldSoul.shootArrow;
        bool fades = nextFadeOut <= 0 || underworldSoul.isPullingElastic;
        arrow.color = arrow.color.WithAlpha(fades ? Blend(arrow.color.A, 0, Clock.Delta * SoulTuning.arrowFadeSpeed) : 1);
    }
}
