using RaskoToTavikLib;

// Where an enemy wants to go, what it looks at, and which heroes it is after. A place of (0, 0) means that there is none.
public partial class AI2DController
{
    readonly List<Custom2DController> heroesOfRoster = new(), heroesOnThisSide = new();
    Vector2 faceTarget;
    bool hasTarget, run, isAlly;
    Custom2DController allyToFollow;

    public Vector2 CurrentTarget { get; set; }
    public bool AlwaysFaceTarget { get; set; }                  // if off, it faces the way it walks
    public List<Custom2DController> PlayersList { get; set; }

    float X => Transform.Position.X;

    void ForgetTargets()
    {
        ResetTarget();
        ResetAlly();
        (faceTarget, AlwaysFaceTarget, BackwardWalk, NearCliff, run) = (Vector2.Zero, false, false, false, false);
        (DesiredSpeedX, lastJumpFlip, LastKiller) = (0, 0, null);
    }

    public void SetTarget(Vector3 point) => SetTarget(point.Flat());
    public void SetTarget(Vector2 point) => (hasTarget, CurrentTarget) = (true, point);
    public void ResetTarget() => (hasTarget, CurrentTarget) = (false, Vector2.Zero);
    public Vector3 GetTarget() => CurrentTarget.WithZ(0);
    public bool GetHasTarget() => hasTarget;

    public void SetAlwaysFace(bool always) => AlwaysFaceTarget = always;
    public void SetFaceTarget(Vector2 point) => faceTarget = point;
    public Vector2 GetFaceTarget() => isControlled ? Vector2.Zero : faceTarget;

    /// The enemy forgets where it was going and stops turning to `faceTarget`. Call this before it does something else.
    public void StandStill()
    {
        ResetTarget();
        (IsJumping, AlwaysFaceTarget, DesiredSpeedX, PerformUturn) = (false, false, 0, 0);
        if (Animator != null) Animator.ResetTrigger("Uturn");
    }

    public void SetRun(bool runs) => run = runs;

    /// Always true: enemies have only one gait.
    public bool GetRun() => true;

    // ---- directions and distances. On a roof, left and right change places

    public float GetDirectionToTarget() => GetDirectionToTarget(CurrentTarget);
    public float GetDirectionToTarget(Vector2 point) => FlipIfUpsideDown(Same(point, Vector2.Zero) || point.X == X ? GetSpriteDirection() : Sign(point.X - X));
    public float GetYDirectionToTarget() => CurrentTarget.Y > Transform.Position.Y ? 1 : -1;
    public float GetDirectionToFaceTarget() => FlipIfUpsideDown(Same(faceTarget, Vector2.Zero) ? GetDirectionToTarget() : faceTarget.X > X ? 1 : -1);

    float FlipIfUpsideDown(float direction) => WalkOnRoof() ? -direction : direction;

    public float GetDistanceToTarget() => GetDistanceToTarget(CurrentTarget);
    public float GetDistanceToTarget(Vector2 point) => Vector2.Distance(Transform.Position.Flat(), point);
    public float GetXDistanceToTarget() => GetXDistanceToTarget(CurrentTarget);
    public float GetXDistanceToTarget(Vector2 point) => MathF.Abs(point.X - X);
    public float GetDistanceWhenStartSlowing() => enemyFight.GetEnemySizeCategory().distanceWhenStartSlowing;

    // ---- walls. Despite the names, true means that a wall is in the way

    /// Always false for an enemy that attacks through walls, or it would forget a hero on top of the wall in front of it.
    public bool IsTargetSameSideOfWall(Vector2 point) =>
        !tryToAttackThroughWall && IsTargetSameSideOfWall(point.X) && (WallFrontComp == null || MathF.Abs(WallToward(point.X).hitPosition.X - X) < int.Abs((int)(point.X - X)));

    public bool IsTargetSameSideOfWall(float x) => IsToTheRight(x) ? GetWallAtRight() : GetWallAtLeft();
    public bool IsTargetSameSideOfWall() => GetDirectionToTarget() > 0 ? GetWallAtRight() : GetWallAtLeft();
    public bool WallAtDirection() => Direction == GetSpriteDirection() ? WallFront : WallBack;

    bool IsToTheRight(float x) => x - X >= 1;

    WallCheck WallToward(float x) => IsToTheRight(x) == GetSpriteDirection() > 0 || WallBackComp == null ? WallFrontComp : WallBackComp;

    // ---- heroes

    List<Custom2DController> KnownHeroes =>
        !EnemiesManager.MyInstance.Is(out var manager) ? HeroesOfRoster : attackAiPlayer ? manager.playersAndAiList : manager.playersList;

    List<Custom2DController> HeroesOfRoster
    {
        get
        {
            heroesOfRoster.Clear();
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers) heroesOfRoster.Add(hero);
            return heroesOfRoster;
        }
    }

    /// The heroes it is after. Don't change the list: usually it belongs to the manager.
    public List<Custom2DController> Heroes
    {
        get
        {
            var known = KnownHeroes;
            return attackAiPlayer || known.Count > 0 || CinematicManager.isInCinematic ? known : HeroesOfRoster;
        }
    }

    public void GetplayersList(ref List<Custom2DController> list) => list = Heroes;
    public int GetplayersCount() => KnownHeroes.Count;

    /// The closest hero who can be fought, or null. Heroes behind a stretched rope count only when there is nobody else.
    public Custom2DController ClosestHero
    {
        get
        {
            if (!StopsBeasts.IsAnyActive) return Closest(Heroes);
            heroesOnThisSide.Clear();
            foreach (var hero in Heroes)
                if (hero != null && !StopsBeasts.StandsBetween(X, hero.Transform.Position.X)) heroesOnThisSide.Add(hero);
            return Closest(heroesOnThisSide).Is(out var near) ? near : Closest(Heroes);
        }
    }

    Custom2DController Closest(List<Custom2DController> heroes) => RaskoToTavikGeometry.GetClosestController(heroes, Transform.Position);

    public Vector3 GetClosestPlayerPosition(Vector3 point)
    {
        var (closest, least) = (Vector3.Zero, float.PositiveInfinity);
        foreach (var hero in KnownHeroes)
            if (hero != null && Vector3.DistanceSquared(hero.Transform.Position, point) is var distance && distance < least) (closest, least) = (hero.Transform.Position, distance);
        return closest;
    }

    public void FaceClosestHero()
    {
        if (ClosestHero.Is(out var hero)) SetFaceTarget(hero.Transform.Position.Flat());
    }

    /// Whether the enemy can see the middle of a character who stands at `feet`, with no ground in between.
    public bool HasLineOfSightTo(Vector2 feet) => raycastsOrigin != null && VisibilityUtility.IsTargetVisible(
        feet + GlobalGameParam.singleton.entityPositionToCenter.Flat(), raycastsOrigin.Position.Flat(), maxDistanceVisibility, LayerMask.Of(groundLayer));

    // ---- as a hero's ally

    public void SetAlly(Custom2DController hero)
    {
        if (!canBecomeAlly) return;
        AnimatorPlay("Call_Allies");
        (allyToFollow, isAlly) = (hero, true);
    }

    public void ResetAlly() => (allyToFollow, isAlly) = (null, false);
    public bool GetIsAlly() => isAlly;
    public Custom2DController GetAllyToFollow() => allyToFollow;

    public void UpdateAllyPosition()
    {
        if (allyToFollow != null) CurrentTarget = allyToFollow.GetRootBonePosition().Flat();
    }
}
