/*
 * Puts a pip from the pool under the target, gives it an index and a push, and stores it for the
 * script, provided the adventure still allows one of that size. `Preload` loads the bundle
 * beforehand, and `SpawnAtPosition` does the rest when the action runs.
 */
namespace ScriptActions;

/// Drops a pip, if the level has any left to give.
public class SpawnCoin : OneShotAction, IChecked, IBundleReferences, IPreloads
{
    public enum CoinType { small = 0, big = 1 }

    public ScriptVariable<SceneObject> target = new();          // the pip appears here, as a child of this object
    public CoinType coinType;
    public ScriptVariable<Vector2> forceToAddAtStart = Vector2.Zero;       // an impulse
    public ScriptVariable<SceneObject> toSpawn = new();                    // used if no bundle is named
    public BundleReference toSpawnBundle = new();
    public ScriptVariable<SceneObject> storeSpawned = new();

    public SceneObject coinPrefab => toSpawnBundle.IsValid ? toSpawnBundle.Prefab : toSpawn.value;
    public List<BundleReference> BundleReferences => [toSpawnBundle];
    public IEnumerator<Wait> Preload() => ScriptBundles.Preload(BundleReferences);

    static AdventureBehavior Adventure => GlobalGameplayManager.singleton.adventureBehavior;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!toSpawnBundle.IsValid && toSpawn.IsNone) yield return new(nameof(toSpawn), "is empty, and no bundle is named: say what a pip looks like");
    }

    protected override void Act() => SpawnAtPosition();

    public void SpawnAtPosition()
    {
        bool isBig = coinType == CoinType.big;
        // The adventure is asked before anything is taken from the pool, so a refusal leaves no
        // object behind, and `storeSpawned` keeps its old value.
        if (!ObjectOf(target).Is(out var holder) || !coinPrefab.Is(out var template) || !Adventure.CanSpawnCoin(isBig)) return;
        var coin = PrefabPool.InstantiateAtPos(template, holder.Transform.Position, Quaternion.Identity, holder.Transform);
        // Only an object with a `CoinCollectible` takes an index, and big and small pips get
        // theirs from separate calls.
        if (coin.Get<CoinCollectible>().Is(out var find)) find.Index = isBig ? Adventure.LargeCoinSpawned() : Adventure.CoinSpawned();
        if (coin.Get<RigidBody>().Is(out var body)) body.AddImpulse(forceToAddAtStart.value);
        storeSpawned.Store(coin);
    }
}
