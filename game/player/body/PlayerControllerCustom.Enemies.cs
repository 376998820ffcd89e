// How the hero deals with what is near him: enemies, friends, corners and obstacles.
public partial class PlayerControllerCustom
{
    const float GroundSearchDepth = 50;

    /// Whether an enemy is in front of the hero, and near enough for an attack to be shown in slow motion.
    public bool EnemyNearPlayer()
    {
        FightComponent closest = null;
        float least = maxEnemiesDistanceAttacksEffects * maxEnemiesDistanceAttacksEffects;
        foreach (var enemy in Enemies)
        {
            var way = enemy.Transform.Position.Flat() - GetRigidPosition();
            if (Sign(way.X) != Facing || way.LengthSquared() >= least) continue;
            least = way.LengthSquared();
            closest = enemy;
        }
        return closest != null;
    }

    public List<FightComponent> GetEnemiesAroundAtRange(float range) =>
        Enemies.Where(enemy => Vector2.DistanceSquared(enemy.Transform.Position.Flat(), GetRigidPosition()) < range * range).ToList();

    IEnumerable<FightComponent> Enemies =>
        enemiesManager == null ? [] : enemiesManager.GetAllEnemiesPerCategory().SelectMany(each => each.fightCompList).Where(each => each != null);

    /// Brings this hero an enemy that waits to be steered. If several wait, he gets the one that is farthest from him.
    public void EmptyControlledHandling() => TavikUtility.RunAfterOneFrame(() =>
    {
        if (this == null || GlobalGameplayManager.singleton.GetCurrentGameMode() != GlobalGameplayManager.GameMode.Adventure) return;
        PlayerNetSpawner.CleanEmptyControlled();
        AI2DController farthest = null;
        float most = -1;
        foreach (var each in PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers)
        {
            if (each == null || each.Ai2DController is not { } enemy || enemy == null || !enemy.CanBeCurrentlyControlledByPlayer) continue;
            float distance = Vector2.DistanceSquared(enemy.GetRigidPosition(), GetRigidPosition());
            if (distance <= most) continue;
            most = distance;
            farthest = enemy;
        }
        if (farthest != null) SummonEnemy(farthest);
    });

    void SummonEnemy(AI2DController enemy)
    {
        string effect = Effects.onTeleportControlled;
        FxSpawner.SpawnFx(effect, enemy.GetPosition(), null);
        var place = GetRigidPosition();
        if (Physics.RayCast(place, -Footing.Up, GroundSearchDepth, LayerMask.Of(groundLayer), out var ground)) place = ground.Point;
        enemy.SetPosition(place.WithZ(0));
        if (enemy.GetIsControlled() && !enemy.stateMachine.IsStateActive(StateNames.WaitForControl)) enemy.stateMachine.TransitionTo(StateNames.WaitForControl);
        else if (enemy.GetIsControllable() && !enemy.stateMachine.IsStateActive(StateNames.Dead)) enemy.Death(Object);
        FxSpawner.SpawnFx(effect, enemy.GetPosition(), null);
    }

    /// In the underworld, moves the hero and his light to the other player's light. Elsewhere moves the hero, but not if `onlyInSpecialCase` is true.
    public void TeleportPlayerTo(PlayerControllerCustom other, bool onlyInSpecialCase)
    {
        if (underworldSoul != null && other.underworldSoul != null && SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode))
        {
            if (!onlyInSpecialCase || !other.IsGrounded) TeleportSoulTo(other);     // with `onlyInSpecialCase`, the hero stays where he is if the other one is on the ground
            return;
        }
        if (onlyInSpecialCase) return;
        var place = Footing.NearestSafePlace(other.GetRigidPosition());
        if (!other.IsInState(StateNames.FlyMode)) place += Footing.Up * Footing.HeadRoom(place, visualCenterOffset.Y);
        SetPosition(place.WithZ(0));
    }

    /// Refused while the hero holds a corner, is being hit or is dead.
    public bool AttachToCorner(CornerTrigger.CornerTriggerParam corner)
    {
        if (IsInState(StateNames.GrabCorner) || IsAnimatorStateWithTagActive("Hit") || IsDead) return false;
        stateMachine.TransitionTo(StateNames.GrabCorner, corner);
        return true;
    }

    public override void StartAvoidObstacle(SceneObject obstacle)
    {
        base.StartAvoidObstacle(obstacle);
        if (MathF.Abs(DesiredSpeedX) <= 0.5f || !canAvoidObstacle || IsJumping || !IsInState(StateNames.NormalMovement)) return;
        float speed = DesiredSpeedX;
        stateMachine.TransitionTo(StateNames.LD_Specific, obstacle);
        stateMachine.SendMessageToStateMachine(PlayerStateMachineMessage.SetPreviousVel, speed);
    }
}
