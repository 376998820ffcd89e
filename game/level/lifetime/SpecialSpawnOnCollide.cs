/// Turns into something else where it hits a surface. The new thing bounces off and can't be broken at first.
public class SpecialSpawnOnCollide : Behaviour, IFxReferences, IBundleReferences
{
    const float Reach = 10;                         // units behind and in front within which it looks for the surface

    public Collider myCol;
    public CollisionOptions options = new();
    [FxName] public string fxToSpawn;
    public BundleReference objectToSpawnRef = new();
    public SceneObject toDestroy;
    public float forceOnSpawnedObject = 100;
    public float noColTime = 1;                     // seconds during which the new thing can't be broken

    bool hasSpawned;                                // prevents a second spawn, as several contacts can come in one step

    public SceneObject ObjectToSpawn => objectToSpawnRef.Prefab;

    public List<string> FxReferences => [fxToSpawn];
    public List<BundleReference> BundleReferences => [objectToSpawnRef];

    public override void OnEnabled() => hasSpawned = false;

    public override void OnStart() => _ = ObjectToSpawn;        // loads it early

    public override void OnTriggerEnter(Contact contact)
    {
        if (hasSpawned || !options.CheckOptions(contact.Other, false)) return;
        FxSpawner.SpawnFx(fxToSpawn, Transform.Position, null);
        if (ObjectToSpawn.Is(out var template) && PrefabPool.Instantiate(template, Transform.Position, Transform.Rotation).Is(out var thing))
        {
            Protect(thing.GetBelow<Destructible>());
            PushOffSurface(thing.GetBelow<RigidBody>());
        }
        if (toDestroy == null) return;
        hasSpawned = Transform.IsWithin(toDestroy.Transform) || toDestroy == Object;
        PrefabPool.Release(toDestroy);
    }

    void Protect(Destructible thing)
    {
        SetInvincible(thing, true);
        TavikUtility.RunAfter(() => SetInvincible(thing, false), noColTime);
    }

    public static void SetInvincible(Destructible destructible, bool enabled)
    {
        if (destructible != null) destructible.invincible = enabled;
    }

    void PushOffSurface(RigidBody body)
    {
        var facing = Angles.ToDirection(Transform.Angle) * Sign(Transform.LocalScale.X);
        if (body == null || !Physics.RayCast(Transform.Position.Flat() - facing * Reach, facing, 2 * Reach, options.layers, out Hit hit)) return;
        var force = hit.Normal * forceOnSpawnedObject;
        TavikUtility.RunAfterOneFixedFrame(() => { if (body != null) body.AddForce(force); });
    }
}
