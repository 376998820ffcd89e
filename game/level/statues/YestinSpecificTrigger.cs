using static MobileInputParam.OverrideStickParam;

/// At this statue, Yestin folds a paper swallow, aims it and lets it fly. She throws it with a second press, or by releasing a button that she has held.
public partial class YestinSpecificTrigger : CharacterSpecificTrigger, IBundleReferences, IFxReferences
{
    const float MinHoldTime = 0.5f;                     // seconds of aiming after which releasing the button throws
    const float ControlDelay = 0.5f;                    // seconds after the throw until the player controls Yestin again

    public BundleReference toThrow = new();
    [Needed] public Transform toThrowSpawnPos, toRotate;        // the second one shows the direction
    public string startAnim = "", stopAnim = "";
    // Overridden in content/things/statues/PaperSwallows.cs.
    public float projectileDuration = 3;                // seconds that the swallow flies at most
    public RigidBody moveRigid;                         // body of a moving statue, which holds still while it is used
    public ClipPlayer yestinGPEAnimation;
    public Clip toPlayOnUse, toPlayAfterUse;
    public CollisionOptions disableProjectileOptions = new();
    [AudioEvent] public string soundOnThrow = "";
    [FxName] public string fxOnEnd = "";                // shown where the swallow's flight ends
    public float angle = 90;                            // direction in which she aims, in degrees

    SceneObject spawnedToThrown;
    Grabbable paperSwallow;
    float timeSinceThrow, timeSinceInit;                // seconds since the throw, and since aiming began
    bool initDone, throwDone;

    public List<BundleReference> BundleReferences => [toThrow];
    public List<string> FxReferences => [fxOnEnd];

    protected override bool HasOwnAction => true;

    public override bool IsGPEInUse() => triggerActivated && throwDone;

    public override void OnEnabled()
    {
        base.OnEnabled();
        triggerType = TriggerType.Yestin;
        if (moveRigid == null) moveRigid = Get<RigidBody>();
        HoldStill(false);
        if (yestinGPEAnimation != null && toPlayAfterUse != null) yestinGPEAnimation.Play(toPlayAfterUse.Name);
        if (spawnedToThrown == null) FoldPaperSwallow();
    }

    void FoldPaperSwallow()
    {
        spawnedToThrown = PrefabPool.Instantiate(toThrow.Prefab, toThrowSpawnPos.Position, Quaternion.Identity);
        if (spawnedToThrown == null) return;
        paperSwallow = spawnedToThrown.Get<Grabbable>();
        if (spawnedToThrown.GetBelow<DisableOnTrigger>(inactiveToo: true).Is(out var end))
        {
            end.options = disableProjectileOptions;
            end.options.InitColliders(end);
        }
        PutSwallowAway();
    }

    public override void ActivateTrigger()
    {
        base.ActivateTrigger();
        if (yestinGPEAnimation != null && toPlayOnUse != null)
        {
            yestinGPEAnimation.Play(toPlayOnUse.Name);
            if (toPlayAfterUse != null) yestinGPEAnimation.PlayQueued(toPlayAfterUse.Name);
        }
        HoldStill(true);
        (initDone, throwDone) = (false, false);
        toRotate.LocalRotation = Quaternion.Identity;
        MobileSpecialInputHandler.ApplyAimMode(controllerTrigger, ActionType.YestinAim);
        if (spawnedToThrown == null) return;
        spawnedToThrown.Active = true;
        ClearTrail();
        StopSwallowAt(controllerTrigger.GetPosition());
    }

    public override void OnFrame()
    {
        base.OnFrame();
        if (PauseManager.IsTimePaused) return;
        if (triggerActivated && !throwDone && !AtLeastOneCorrectCharacter()) ResetTrigger();
        if (triggerActivated && !throwDone && !goToAnimPosition && controllerTrigger.Is(out var user)) Aim(user);
        else if (throwDone) Follow();
    }

    void Follow()
    {
        bool hasMetSomething = spawnedToThrown == null || !spawnedToThrown.Active;
        if (!hasMetSomething && (timeSinceThrow += Clock.Delta) <= projectileDuration) return;
        if (spawnedToThrown != null) FxSpawner.SpawnFx(fxOnEnd, spawnedToThrown.Transform.Position, null);
        ResetTrigger();
    }

    public override void OnReset()
    {
        base.OnReset();
        if (initDone && !throwDone) Exit();
        (initDone, throwDone) = (false, false);
        HoldStill(false);
        PutSwallowAway();
    }

    void PutSwallowAway()
    {
        toRotate.Object.Active = false;
        if (spawnedToThrown == null) return;
        ClearTrail();
        StopSwallowAt(toThrowSpawnPos.Position);
        if (paperSwallow != null) paperSwallow.canBeGrabbed = false;
        spawnedToThrown.Active = false;
    }

    void StopSwallowAt(Vector3 place)
    {
        spawnedToThrown.Transform.Position = place;
        if (spawnedToThrown.Get<RigidBody>().Is(out var body)) body.Velocity = Vector2.Zero;
    }

    void ClearTrail()
    {
        if (spawnedToThrown.GetBelow<TrailRenderer>(inactiveToo: true).Is(out var trail)) trail.Clear();
    }

    void HoldStill(bool still)
    {
        if (moveRigid == null) return;
        moveRigid.Kind = still ? BodyKind.Kinematic : BodyKind.Dynamic;
        if (still) moveRigid.Velocity = Vector2.Zero;
    }
}
