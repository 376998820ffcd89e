namespace ScriptActions;

/// Fires a shot from an object.
public class SpawnProjectile : OneShotAction, IChecked, IBundleReferences, IPreloads
{
    public ScriptVariable<SceneObject> projectile = new();      // used if no bundle is named
    public BundleReference projectileBundle = new();
    [Needed] public ScriptVariable<SceneObject> spawnPoint = new();
    [Needed] public ScriptVariable<Vector3> targetDirection = new();
    [Needed] public ScriptVariable<float> distance = new();     // multiplied by `targetDirection`, this gives the way from `spawnPoint` to the point at which the shot is aimed
    public bool setZToZero;                                     // brings the shot into the plane of play as it flies
    public bool flipDependingOnDirection;
    public ScriptVariable<SceneObject> storeSpawned = new();

    public SceneObject ProjectilePrefab => projectileBundle.IsValid ? projectileBundle.Prefab : projectile.value;
    public List<BundleReference> BundleReferences => [projectileBundle];
    public IEnumerator<Wait> Preload() => ScriptBundles.Preload(BundleReferences);

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!projectileBundle.IsValid && projectile.IsNone) yield return new(nameof(projectile), "is empty, and no bundle is named: say what is shot");
    }

    protected override void Act()
    {
        if (spawnPoint.value != null && !distance.IsNone && !targetDirection.IsNone) EffectiveSpawnProjectile();
    }

    public void EffectiveSpawnProjectile()
    {
        if (!ProjectilePrefab.Is(out var template)) return;
        var from = spawnPoint.value.Transform.Position;
        var way = (targetDirection.value * distance.value).Flat();
        bool isLeftward = way.X < 0;
        var rotation = Angles.PlaneRotation(way.AngleFromVector2(normalize360: true) + (flipDependingOnDirection && isLeftward ? 180 : 0));

        var shot = PrefabPool.Instantiate(template, from, rotation);
        storeSpawned.Store(shot);
        if (!shot.Get<Projectile>().Is(out var flight)) return;
        Face(flight, isLeftward);
        flight.InitTrajectoryParam(new() { target = (from.Flat() + way).WithZ(0), baseTrajectory = way, initialForceFactor = 1, setZToZero = setZToZero }, changeInitialForce: true, rotation);
    }

    void Face(Projectile flight, bool isLeftward)
    {
        var scale = flight.Transform.LocalScale;
        if (!flipDependingOnDirection) scale.X = float.Abs(scale.X);
        else if (flight.projectileType is Projectile.ProjectileMovementType.NeedTarget or Projectile.ProjectileMovementType.InitialForce)
            scale.X = float.Abs(scale.X) * (isLeftward ? -1 : 1);
        flight.Transform.LocalScale = scale;
    }
}
