/// The parent of all states of a walking bomb, with the spark on its fuse and the burst.
/// A walking bomb bursts when it has swollen; a thrown bomb bursts when it touches a foe or the ground.
public class EnemyExplosiveBaseState : EnemyGroundBaseState
{
    const float FuseDelay = 0.5f;                               // seconds until its fuse burns

    public SceneObject glowFeedBack;                            // shown while it may burst
    public Animator explosiveObjectAnimator;                    // shows how far the burst will reach
    public CollidingEnumerator exploseOnContact;
    public string wickFxName = "";

    SceneObject spawnedWickFx;
    Routine activeDelay;
    bool spawnedWickFxFlag, currentlyExploseOnContact, init;

    /// Whether the bomb has burst by itself, and not because it was beaten.
    public bool HasGoneOff { get; private set; }

    /// The fuse of a bomb from the pool doesn't burn yet, however the bomb's last use ended.
    public override void Init()
    {
        base.Init();
        RemoveFxAndExploseOnContact();
        Animate("Idle");
        HasGoneOff = false;
    }

    public override void Enter()
    {
        init = false;
        base.Enter();
    }

    public override void UpdateState()
    {
        InitExplo();
        base.UpdateState();
    }

    /// Subscribes to the bomb's events, and lights its fuse a moment later. Further calls do nothing until the state is entered again.
    public void InitExplo()
    {
        if (init) return;
        init = true;
        UnsubscribeEvents();
        controller.OnEnterStrongStun += RemoveFxAndExploseOnContact;
        controller.OnExitStrongStun += AddFxAndExploseOnContact;
        controller.OnUnspawn += RemoveFxAndExploseOnContact;
        controller.OnDeathEvent += Explose;
        controller.OnReceiveHit += GoToStopped;
        ThrownState.OnEnterThrown += GoToBouncing;

        activeDelay.Stop();
        activeDelay = controller.Run(LightFuseAfterDelay());
    }

    void UnsubscribeEvents()
    {
        controller.OnEnterStrongStun -= RemoveFxAndExploseOnContact;
        controller.OnExitStrongStun -= AddFxAndExploseOnContact;
        controller.OnUnspawn -= RemoveFxAndExploseOnContact;
        controller.OnDeathEvent -= Explose;
        controller.OnReceiveHit -= GoToStopped;
        ThrownState.OnEnterThrown -= GoToBouncing;
    }

    EnemyGroundThrown ThrownState => ((EnemyGenericStateMachine)StateMachine).thrown;

    IEnumerator<Wait> LightFuseAfterDelay()
    {
        yield return Wait.Seconds(FuseDelay);
        while (controller.customAnimator != null && !controller.customAnimator.initDone) yield return Wait.NextFrame;
        if (isActive && !IsIn(StateNames.Stopped)) AddFxAndExploseOnContact();
    }

    // ---- the spark

    public void AddExplosiveFXs()
    {
        if (controller.IsDead) return;
        bool burns = spawnedWickFxFlag && (spawnedWickFx == null || spawnedWickFx.ActiveInHierarchy);       // also true while the effect is still being loaded
        if (!burns && wickFxName is not ("" or "None"))
        {
            spawnedWickFxFlag = true;
            FxSpawner.SpawnFx(wickFxName, controller, ReceiveSpark);
        }
        Switch(glowFeedBack, true);
    }

    // The fuse may have been put out while the effect of its spark was still being loaded.
    void ReceiveSpark(SceneObject spark)
    {
        if (spawnedWickFxFlag) spawnedWickFx = spark;
        else PrefabPool.Release(spark);
    }

    public void RemoveExplosiveFXs()
    {
        if (spawnedWickFx != null && spawnedWickFx.Active) PrefabPool.Release(spawnedWickFx);
        (spawnedWickFx, spawnedWickFxFlag) = (null, false);
        Switch(glowFeedBack, false);
    }

    // ---- bursting at a touch

    bool IsInFlight => IsIn(StateNames.Bouncing) || IsIn(StateNames.Thrown);

    public void ActivateExploseOnContact()
    {
        if (exploseOnContact == null || currentlyExploseOnContact || !IsInFlight) return;
        currentlyExploseOnContact = true;
        exploseOnContact.Object.Active = true;                  // a foe that is already touching the bomb makes it burst too
        exploseOnContact.StartCollidingEvent += Explose;
    }

    public void DesactivateExploseOnContact()
    {
        if (exploseOnContact == null) return;
        exploseOnContact.Object.Active = false;
        if (currentlyExploseOnContact) exploseOnContact.StartCollidingEvent -= Explose;
        currentlyExploseOnContact = false;
    }

    public void AddFxAndExploseOnContact()
    {
        AddExplosiveFXs();
        ActivateExploseOnContact();
    }

    public void RemoveFxAndExploseOnContact()
    {
        RemoveExplosiveFXs();
        DesactivateExploseOnContact();
    }

    // ---- the burst

    public void Explose(SceneObject touched) => Explose();

    /// A bomb that dies bursts, and one that bursts dies. While stunned, a bomb bursts only if it is beaten.
    public void Explose()
    {
        if (!controller.IsDead)
        {
            if (IsIn(StateNames.Stun)) return;
            HasGoneOff = true;
            controller.Death();
            return;
        }
        RemoveFxAndExploseOnContact();
        Animate("Explosion");
    }

    /// Plays a clip on the object that shows how far the burst will reach.
    public void Animate(string clip)
    {
        if (explosiveObjectAnimator != null) explosiveObjectAnimator.Play(clip);
    }

    public void GoToBouncing() => GoUnlessDead(StateNames.Bouncing);
    public void GoToStopped() => GoUnlessDead(StateNames.Stopped);

    void GoUnlessDead(string state)
    {
        if (!controller.IsDead) GoTo(state);
    }
}
