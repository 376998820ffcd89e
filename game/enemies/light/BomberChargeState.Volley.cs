// The things that a bomber drops or shoots.
public partial class BomberChargeState
{
    public class ProjectileData
    {
        public BundleReference projectileBundle;
        public Transform spawnPoint;
        public Vector3 spawnRot;                                // degrees
        /// <summary>
        /// Not normalized when used, so its length counts too: (2, 0) with a `distance` of 5 aims
        /// 10 units away.
        /// </summary>
        public Vector3 targetDirection;
        public float distance;                                  // units from where the shot starts to the point at which it is aimed
        public bool setZToZero, flipDependingOnDirection, aimNearestPlayer;
    }

    public ProjectileData[] allSpawnedProjectiles = [];

    /// <summary>
    /// Reused for every shot. `Launch` must set each field it relies on, or the value from the
    /// previous shot would carry over.
    /// </summary>
    readonly TrajectoryParam trajectory = new();

    public override List<BundleReference> BundleReferences => [.. allSpawnedProjectiles.Where(static shot => shot?.projectileBundle is not null).Select(static shot => shot.projectileBundle)];

    bool AimsAtHeroes => Array.Exists(allSpawnedProjectiles, static shot => shot is { aimNearestPlayer: true });

    /// Position of the nearest hero, or of his light in the Underworld; the bomber's own when there is no hero.
    Vector2 NearestHero
    {
        get
        {
            var own = controller.GetPosition().Flat();
            // Starting from the bomber's own place at infinite distance makes any hero win, and
            // leaves that place as the answer when there is none.
            var (nearest, least) = (own, float.PositiveInfinity);
            foreach (var each in PlayerNetSpawner.SpawnedPlayers)
            {
                if (each == null) continue;
                var at = (each is PlayerControllerCustom { underworldSoul: var soul } && soul != null ? soul.Transform.Position : each.GetPosition()).Flat();
                if (Vector2.DistanceSquared(at, own) is var distance && distance < least) (nearest, least) = (at, distance);
            }
            return nearest;
        }
    }

    // Shoots only once each time the bomber stops, although both its clip and its timer call this method.
    void ShootVolley()
    {
        // The flag is set before the first shot, so a second call does nothing until the flag is
        // cleared again.
        if (projectileSpawned) return;
        projectileSpawned = true;
        foreach (var shot in allSpawnedProjectiles) ShootOne(shot);
    }

    void ShootOne(ProjectileData shot)
    {
        // A spawn point is required even when the position then comes from the bone.
        if (shot is null || shot.spawnPoint == null || shot.projectileBundle is not { IsValid: true } bundle || !bundle.Prefab.Is(out var template)) return;
        // The bone's coordinates are local to the graphics, so they are converted to world space;
        // `spawnPoint` serves when there is no such bone.
        var from = controller.customAnimator != null && controller.customAnimator.TryGetBoneData("Bone_Projectile", out var bone)
            ? controller.graphics.Transform.PointToWorld(new(bone.x, bone.y, 0)) : shot.spawnPoint.Position;
        var aim = AimOf(shot);
        var projectile = PrefabPool.Instantiate(template, from, Angles.ToRotation(shot.spawnRot));
        if (projectile.Get<ReturnableShot>().Is(out var ball)) ball.thrower = controller.Object;
        if (projectile.Get<Projectile>().Is(out var flight)) Launch(flight, shot, from, aim);
    }

    /// <summary>
    /// Returns an offset from the shot's start, not a point. The direction to the hero is measured
    /// from the bomber's position: a hero 6 to the right and 8 below gives (0.6, -0.8), and a
    /// `distance` of 20 makes that (12, -16).
    /// </summary>
    Vector2 AimOf(ProjectileData shot)
    {
        var toHero = NearestHero - controller.GetPosition().Flat();
        // A zero vector has no direction, so without a hero the shot falls back to
        // `targetDirection`.
        var aim = shot.aimNearestPlayer && !Same(toHero, Vector2.Zero) ? Unit(toHero) * shot.distance : shot.targetDirection.Flat() * shot.distance;
        return shot.flipDependingOnDirection && controller.GetSpriteDirection() < 0 ? aim with { X = -aim.X } : aim;
    }

    void Launch(Projectile flight, ProjectileData shot, Vector3 from, Vector2 aim)
    {
        (trajectory.target, trajectory.baseTrajectory, trajectory.overrideTarget) = ((from.Flat() + aim).WithZ(0), aim, false);
        (trajectory.initialForceFactor, trajectory.setZToZero) = (1, shot.setZToZero);
        // The `or` joins the two types within the pattern, so the flag is required for both.
        if (shot.flipDependingOnDirection && flight.projectileType is Projectile.ProjectileMovementType.NeedTarget or Projectile.ProjectileMovementType.InitialForce)
        {
            var size = flight.Transform.LocalScale;
            // Taking the absolute value first makes the facing depend on the aim alone, whatever
            // sign the scale had before.
            flight.Transform.LocalScale = size with { X = MathF.Abs(size.X) * Sign(aim.X) };
        }
        flight.InitTrajectoryParam(trajectory, changeInitialForce: true);
    }
}
