/// Over all that a walking bomb does: the spark on its fuse, and the burst. On foot it bursts when it has swollen; thrown, at the first touch.
public class EnemyExplosiveBaseState : EnemyGroundBaseState
{
    const float Sputters = 0.5f;                                // seconds until its fuse burns

    public SceneObject glowFeedBack;                            // shown while it may burst
    public Animator explosiveObjectAnimator;                    // shows how far the burst will reach
    public CollidingEnumerator exploseOnContact;
    public string wickFxName = "";

    SceneObject spawnedWickFx;
    Routine activeDelay;
    bool spawnedWickFxFlag, currentlyExploseOnContact, init;

    /// It has burst by itself, and not because it was beaten.
    public bool HasGoneOff { get; private set; }

    /// Whatever became of its last life, nothing burns in this one.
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

    /// Once for each entry.
    public void InitExplo()
    {
        if (init) return;
        init = true;
        ForgetEvents();
        controller.OnEnterStrongStun += RemoveFxAndExploseOnContact;
        controller.OnExitStrongStun += AddFxAndExploseOnContact;
        controller.OnUnspawn += RemoveFxAndExploseOnContact;
        controller.OnDeathEvent += Explose;
        controller.OnReceiveHit += GoToStopped;
        Thrown.OnEnterThrown += GoToBouncing;

        activeDelay.Stop();
        activeDelay = controller.Run(LightSoon());
    }

    void ForgetEvents()
    {
        controller.OnEnterStrongStun -= RemoveFxAndExploseOnContact;
        controller.OnExitStrongStun -= AddFxAndExploseOnContact;
        controller.OnUnspawn -= RemoveFxAndExploseOnContact;
        controller.OnDeathEvent -= Explose;
        controller.OnReceiveHit -= GoToStopped;
        Thrown.OnEnterThrown -= GoToBouncing;
    }

    EnemyGroundThrown Thrown => ((EnemyGenericStateMachine)StateMachine).thrown;

    IEnumerator<Wait> LightSoon()
    {
        yield return Wait.Seconds(Sputters);
        while (controller.customAnimator != null && !controller.customAnimator.initDone) yield return Wait.NextFrame;
        if (isActive && !Is(StateNames.Stopped)) AddFxAndExploseOnContact();
    }

    // ---- the spark

    public void AddExplosiveFXs()
    {
        if (controller.IsDead) return;
        bool burns = spawnedWickFxFlag && (spawnedWickFx == null || spawnedWickFx.ActiveInHierarchy);       // or will as soon as its effect is there
        if (!burns && wickFxName is not ("" or "None"))
        {
            spawnedWickFxFlag = true;
            FxSpawner.SpawnFx(wickFxName, controller, TakeSpark);
        }
        Switch(glowFeedBack, true);
    }

    // It may have been put out before it came.
    void TakeSpark(SceneObject spark)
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

    // ---- the touch

    bool Flies => Is(StateNames.Bouncing) || Is(StateNames.Thrown);

    public void ActivateExploseOnContact()
    {
        if (exploseOnContact == null || currentlyExploseOnContact || !Flies) return;
        currentlyExploseOnContact = true;
        exploseOnContact.Object.Active = true;                  // whom it touches already counts too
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

    /// Who dies bursts, and who bursts dies. Stunned it does neither.
    public void Explose()
    {
        if (!controller.IsDead)
        {
            if (Is(StateNames.Stun)) return;
            HasGoneOff = true;
            controller.Death();
            return;
        }
        RemoveFxAndExploseOnContact();
        Animate("Explosion");
    }

    /// Of what it shows around itself.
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
