using Tavik.Visual;

/// A statue that only one hero can use. He presses a button and runs to his spot, and the statue acts. Other heroes only shake their heads.
/// This basic version blows up a block; others have actions of their own.
public partial class CharacterSpecificTrigger : UpdateOnVisible, IChecked
{
    public enum TriggerType { RaskoKing = 0, Yestin = 1, Borrak = 2 }

    const float FirstCooldownShare = 0.25f;
    const float DelayAfterPause = 0.25f;        // seconds without reaction after a pause, because the press that closed the menu isn't meant for the statue
    const float MaxTimeAtSpot = 0.4f;           // seconds that a statue without an action of its own keeps its hero

    public static readonly List<CharacterSpecificTrigger> inCameraCharacterGPE = new();

    public int actionNeeded = ActionId.Grab;
    public Vector3 deadSoulTargetOffset = new(0, 20, 0);    // from the statue to the place where its hero's soul drifts after he was beaten
    public float animHorizontalOffset;                      // units from the statue to the hero's spot
    public float directionAtAnimBegin;                      // direction that the hero faces there; 0: either
    public DestructibleGPE toDestroyOnActivate;
    public float runToTargetSpeedRatio = 0.5f;
    // Overridden in content/things/statues/Crests.cs.
    [Needed] public LayerMask mask;
    public float maxTimeGoToTarget = 2;         // seconds that the hero may take to the spot
    public ClipPlayer socleAnimation;
    public Clip toPlayOnAvailable, toPlayOnNotAvailable;
    public float cooldown = 0.5f;               // seconds
    public SceneObject glyphPlace;              // place where the button is shown

    [Stored] TriggerType hero;
    protected Collider myCol;
    protected bool triggerActivated, goToAnimPosition, disableForAllPlayer;
    protected float nextReactivate;             // seconds until it can be used again
    protected PlayerControllerCustom controllerTrigger;
    float timeGoToTarget, timeAtSpot;
    FastRunTransitionParam wayToSpot;
    bool holdsUser;

    public TriggerType triggerType { get => hero; set => hero = value; }

    /// Whether the statue has an action of its own, which lets the hero go when it ends. If not, he is free after `MaxTimeAtSpot` seconds.
    protected virtual bool HasOwnAction => false;

    public virtual bool IsActivated() => triggerActivated;
    public virtual bool IsGPEInUse() => false;
    public virtual void ListenSpecGPEActivation(CharacterSpecificTrigger otherGPE) { }
    public virtual void OnReset() { }

    public void ActivateGPE() => disableForAllPlayer = false;
    public void DeactivateGPE() => disableForAllPlayer = true;

    public virtual bool IsCorrectCharacter(Custom2DController controller) => !disableForAllPlayer && triggerType switch
    {
        TriggerType.RaskoKing => controller.IsPlayerPrefabType(PlayerPrefabType.Rasko),
        TriggerType.Yestin => controller.IsPlayerPrefabType(PlayerPrefabType.Yestin),
        TriggerType.Borrak => controller.IsPlayerPrefabType(PlayerPrefabType.Borrak),
        _ => false,
    };

    public override void OnWake()
    {
        (_OnBecameVisible, _OnBecameInvisible) = (OnBecameVisible, OnBecameInvisible);
        (myCol, inputType) = (Get<Collider>(), InputHandler.ActionToInputType(Input.Action(actionNeeded), false));
    }

    public override void OnStart()
    {
        base.OnStart();
        Show(toPlayOnAvailable);
    }

    public override void OnEnabled()
    {
        base.OnEnabled();
        if (visibleRendererCounter > 0) OnBecameVisible();
        (myCol.Enabled, nextReactivate) = (false, float.Max(cooldown * FirstCooldownShare, Clock.Step));
        EventManager.AddListener(CustomMessage.UnPauseUI, OnUnPauseUI);
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        EventManager.RemoveListener(CustomMessage.UnPauseUI, OnUnPauseUI);
        ResetTrigger();
        glyph?.Hide();
        OnBecameInvisible();
    }

    public void OnBecameVisible()
    {
        if (Enabled) inCameraCharacterGPE.AddUniqueList(this);
    }

    public void OnBecameInvisible() => inCameraCharacterGPE.Remove(this);

    public void OnUnPauseUI(object param)
    {
        if (!triggerActivated) nextReactivate = DelayAfterPause;
    }

    public override void OnFrame()
    {
        if (PauseManager.IsTimePaused) return;
        if (!triggerActivated && nextReactivate > 0)
        {
            CoolDown();
            return;
        }
        RemoveRiders();
        ShowGlyph();
        if (triggerActivated) ContinueUse();
        else ListenForPresses();
    }

    void CoolDown()
    {
        nextReactivate -= Clock.Delta;
        if (nextReactivate > 0) return;
        myCol.Enabled = true;
        Show(toPlayOnAvailable);
    }

    void BeginUse(PlayerControllerCustom user)
    {
        (triggerActivated, controllerTrigger) = (true, user);
        Show(toPlayOnNotAvailable);
        GotoAnimationTarget();
    }

    public void GotoAnimationTarget()
    {
        (goToAnimPosition, holdsUser, timeGoToTarget, timeAtSpot) = (true, true, 0, 0);
        controllerTrigger.EnableInputs = false;
        controllerTrigger.DesactivateDamageReceiver(true);
        controllerTrigger.FightP.canBeGrabbed = false;
        wayToSpot = new()
        {
            speedRatio = runToTargetSpeedRatio,
            tolerance = 1,
            directionAtEnd = directionAtAnimBegin,
            target = Transform.Position.Flat() + new Vector2(animHorizontalOffset, 0),
        };
        controllerTrigger.stateMachine.TransitionTo(StateNames.FastRunTransition, wayToSpot);
    }

    void ContinueUse()
    {
        if (!controllerTrigger.Is(out var user) || (!user.Object.ActiveInHierarchy || user.IsDead) && !IsGPEInUse()) ResetTrigger();
        else if (goToAnimPosition) LeadToSpot(user);
        else if (!HasOwnAction && (timeAtSpot += Clock.Delta) > MaxTimeAtSpot) ResetTrigger();
    }

    void LeadToSpot(PlayerControllerCustom user)
    {
        bool isOnHisWay = user.stateMachine.IsStateActive(StateNames.FastRunTransition);
        if (isOnHisWay && (timeGoToTarget += Clock.Delta) <= maxTimeGoToTarget) return;
        if (isOnHisWay || !wayToSpot.hasArrived)                // something blocks the way
        {
            user.ResetBehavior(false, true, false);
            ResetTrigger();
            return;
        }
        bool LooksAway() => directionAtAnimBegin != 0 && user.GetSpriteDirection() != Sign(directionAtAnimBegin);
        if (LooksAway()) user.MeshDirectionChoose(Sign(directionAtAnimBegin), true, false, 1, true);
        var spot = new Vector2(Transform.Position.X + animHorizontalOffset, user.GetRigidPosition().Y);
        if (LooksAway() || directionAtAnimBegin != 0 && user.PerformUturn > 0)
        {
            user.RigidB2D.MoveTo(spot);
            return;
        }
        user.SetPosition(spot.WithZ(0));
        goToAnimPosition = false;
        ActivateTrigger();
    }

    public virtual void ActivateTrigger()
    {
        if (toDestroyOnActivate != null) toDestroyOnActivate.DirectExplosion(Vector2.UnitY);
    }

    public virtual void FailedActivateTrigger(PlayerControllerCustom controller) => CheckPoint.ShowRefusal(controller);

    /// Ends the use of the statue, so that it can be used again. Heroes who are still in the zone are registered again.
    public void ResetTrigger()
    {
        Show(toPlayOnNotAvailable);
        OnReset();
        (triggerActivated, goToAnimPosition, disableForAllPlayer, nextReactivate) = (false, false, false, cooldown);
        ReEnableInputForAllPlayers();
        ReleaseUser();
        if (myCol == null) return;
        myCol.Enabled = false;
        if (Object.ActiveInHierarchy) Run(ReopenZone());
    }

    /// Gives the hero back to his player. From now on he can be hit and lifted again.
    protected void ReleaseUser()
    {
        if (holdsUser && controllerTrigger.Is(out var user))
        {
            (user.EnableInputs, user.FightP.canBeGrabbed) = (true, true);
            user.ActivateDamageReceiver();
        }
        holdsUser = false;
    }

    IEnumerator<Wait> ReopenZone()
    {
        yield return Wait.NextStep;
        myCol.Enabled = true;
    }

    void Show(Clip clip)
    {
        if (socleAnimation != null && clip != null) socleAnimation.Play(clip.Name);
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!this.HasTrigger()) yield return new(nameof(Collider), "is missing or solid, so nobody can step up to it: give the object a trigger");
    }
}
