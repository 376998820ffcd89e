/*
 * Builds the objects that accompany an enemy and removes their holder again when the enemy is
 * destroyed. `Preload` fetches the twin's bundle and the skins in advance; `OnWake` then has
 * `OnPool` make the holder, hang copies of the templates below it and fetch the twin through
 * `LinkControlled`. Enabling leads to `OnSpawned`, which adjusts the enemy's depth a single time.
 * Nearly all of it depends on `controller`, and without one the waking and spawning steps do
 * nothing.
 */
using RaskoToTavikLib;
using Tavik.Visual;

/// Gives an enemy its permanent companions: its voices, its shadow, and the twin that a hero steers in its place.
public class OnSpawnEnemy : Behaviour, IPreloads
{
    public Custom2DController controller;
    public SceneObject audioGo, dialogAudioGo, shadow;          // templates
    public SceneObject[] additionnalRandomAudioGo = [];         // the enemy gets one of them, picked at random
    public string controlledGameObjectAssetBundle = "";         // name of the bundle with the enemy's twin: the object that a hero steers after he has taken the enemy over

    /// <summary>
    /// Set by the first `OnSpawned` that finds a controller; later calls then leave the depth
    /// alone.
    /// </summary>
    bool initDone;

    public override void OnWake()
    {
        if (controller == null) return;
        OnPool();
        controller.LoadAllSkins();
    }

    public IEnumerator<Wait> Preload()
    {
        if (!string.IsNullOrEmpty(controlledGameObjectAssetBundle))
            yield return Wait.For(AssetBundleCustomManager.LoadPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, controlledGameObjectAssetBundle));
        if (controller != null) yield return Wait.For(LoadedSkins.Preload(controller.allSkinData));
    }

    public void OnPool()
    {
        // The holder is a sibling of the enemy, not its child, so it neither moves nor disappears
        // with it by itself.
        var holder = (controller.relatedGameObject = new SceneObject(Name + "_Other_GameObjects", Transform.Parent)).Transform;
        // Without graphics or a handler this is null; the sounds are still made, but no animation
        // events are tied to them.
        var events = controller.graphics != null ? controller.graphics.Get<AnimationEventsHandler>() : null;
        if (audioGo != null)
        {
            var sound = Attach(audioGo, Transform.Position.Z, holder);
            if (events != null) events.eventSound = sound;
            // The upper bound is exclusive, so three templates give an index from 0 to 2. An empty
            // slot that is drawn means no extra sound.
            if (additionnalRandomAudioGo is { Length: > 0 } more && more[Dice.Shared.Int(0, more.Length)].Is(out var extra)) Attach(extra, Transform.Position.Z, sound);
        }
        if (dialogAudioGo != null)
        {
            var voice = Attach(dialogAudioGo, dialogAudioGo.Transform.Position.Z, holder);
            if (events != null) events.dialogEventSound = voice;
        }
        LinkControlled();
        if (shadow != null) controller.shadows = Attach(shadow, shadow.Transform.Position.Z, holder).Object.GetAllBelow<CastShadowModifier>(true);
    }

    /// <summary>
    /// Takes x and y from the enemy and only the depth from the caller, then links the whole copy
    /// to the controller before handing it back.
    /// </summary>
    Transform Attach(SceneObject template, float depth, Transform parent)
    {
        var made = Copy(template, Transform.Position with { Z = depth }, Quaternion.Identity, parent).Transform;
        RaskoToTavikGameObject.RecursiveLink(made, controller);
        return made;
    }

    public void LinkControlled()
    {
        if (string.IsNullOrEmpty(controlledGameObjectAssetBundle)) return;
        ControlledLinks(PrefabPool.Instantiate(AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, controlledGameObjectAssetBundle)));
    }

    /// <summary>
    /// The twin is registered even if it lacks a state machine or controller, but then it is
    /// neither placed nor hidden. Hiding comes last, once position, ground state and clip are set.
    /// </summary>
    public void ControlledLinks(SceneObject twin)
    {
        if (twin == null) return;
        TavikDebug.DebugLog("set controlledGameObject to " + twin.Name);
        if (Get<ControllableEnemy>().Is(out var enemy)) enemy.controlledGameObject = twin;
        if (!twin.GetBelow<StateMachine>(true).Is(out var machine) || !machine.Get<Custom2DController>().Is(out var body)) return;
        body.SetPosition(Transform.Position);
        body.IsGrounded = true;
        body.DisableShadowInstant();
        body.AnimatorPlay("Idle");
        body.DesactivateAllForHidingTransformOrControl();
    }

    public override void OnEnabled()
    {
        // Enabling while the pool is being filled is no real spawn, and counting it would use up
        // `initDone` too early.
        if (!AssetBundleCustomManager.PoolingInProgress) OnSpawned();
    }

    public void OnSpawned()
    {
        if (initDone || controller == null) return;
        initDone = true;
        if (controller is not AI2DController { spawnWithYZOffset: true } enemy) return;
        enemy.SetGraphicLocalPosition(Vector3.Zero);
        // A zero target means there is none. Giving it a depth of, say, 2 would make (0, 0, 2),
        // which `EnemySpawning` would take for a real place and carry the enemy there.
        if (!Same(enemy.SpawningTarget, Vector3.Zero)) enemy.SpawningTarget = enemy.SpawningTarget with { Z = enemy.Zoffset };
    }

    public void OnUnspawn(SceneObject thing)
    {
        if (thing != null) Destroy(thing);
    }

    public void OnReset() { }

    public override void OnDestroyed()
    {
        if (controller != null) OnUnspawn(controller.RelatedGameObjectOnly);
    }
}
