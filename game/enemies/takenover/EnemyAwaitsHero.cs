/// A beaten enemy lies there until a hero takes it over. A button above it shows which heroes are near enough.
public abstract class EnemyAwaitsHero : EnemyState
{
    const float CameraRange = 200;                              // units; farther from the camera, the enemy feels no gravity and doesn't lean with the slope
    const float LeaningSpeed = 5;
    const float LongestTakeOver = 2;                            // seconds, even if its clip is longer
    const float ClipEnd = 0.9f;
    const float DepthOffset = 0.15f;                            // units: the enemy lies that far back, so that it hides no fighter
    public const string TakeOverTag = "TransitionControllable";

    public Transform UIButtonHolder;                            // where the button hangs; if not set, no button is shown
    public string beforeControlFx = "";                         // shown with the button
    public bool playPreNearlyDeadAnim, playFallingPreNearlyDeadAnim;

    readonly List<Custom2DController> nearControllers = new();
    PlayerControllerCustom taker;                               // the hero who is climbing on
    float takeOverTime;                                         // seconds since a hero began to climb on; -1 if nobody has
    bool isDrawnBehindFighters;
    PromptGlyph button;
    TakeOverEffect effect;

    protected virtual bool IsOffered => true;

    /// Called when the hero has climbed on and steers from now on.
    protected abstract void HandControlTo(PlayerControllerCustom hero);

    public override void Init()
    {
        base.Init();
        isDrawnBehindFighters = false;                          // reused enemies start at their normal depth
        effect?.ReleaseEffect();
        (button, effect) = (PromptGlyph.CreateAt(UIButtonHolder != null ? UIButtonHolder.Object : null), new(beforeControlFx));
    }

    public override void Enter()
    {
        (takeOverTime, taker) = (-1, null);
        nearControllers.Clear();
        SetDrawnBehindFighters(true);
        Fight.AttackColliderOffEvenAlwaysOn();
        controller.FallFromRoof();
        controller.CanBeCurrentlyControlledByPlayer = true;
        controller.AnimatorPlay(playPreNearlyDeadAnim ? "PreNearlyDead" : playFallingPreNearlyDeadAnim && !TouchesGround ? "FallingPreNearlyDead" : "NearlyDead");
        Show("NearlyDead", true);
        base.Enter();
    }

    protected bool TouchesGround => controller.GroundCheckComp != null && controller.GroundCheckComp.ColCount > 0;

    public override void FixedUpdateState()
    {
        RestOnGround();
        if (taker != null && !IsOnHisWay) CancelTakeOver();
        if (takeOverTime < 0) OfferToHeroes();
        else if (IsOffered && ((takeOverTime += Clock.Step) > LongestTakeOver || IsPlayingTag(TakeOverTag) && ClipProgress >= ClipEnd))
        {
            GetUp();
            return;
        }
        effect.Show(button is { IsShown: true }, controller);
        base.FixedUpdateState();
    }

    void RestOnGround()
    {
        if (!PlayerCamera.singleton.Is(out var camera) || Vector2.DistanceSquared(camera.GetCameraCompPosition().Flat(), Position) < CameraRange * CameraRange)
        {
            if (controller.handleSlopes) controller.HandleGravity(controller.groundLayer, true);
            if (controller.alignToGround) controller.AlignToGroundWithRaycast(false, LeaningSpeed);
        }
        controller.StickOnMovingPlatform();
    }

    // ---- which hero may take it over

    void OfferToHeroes()
    {
        if (!IsOffered) return;
        nearControllers.RemoveAll(static hero => hero == null || hero.IsDead || !hero.Object.ActiveInHierarchy || hero.Invisible || !hero.IsGrounded);
        ShowButton();
        foreach (var each in controller.Heroes)
            if (each != controller && each is PlayerControllerCustom { isPlayer: true, isTransformation: false } hero && hero != null && hero.Object.ActiveInHierarchy)
                hero.LastNearlyDeadEnemy.AddUniqueList(controller);
    }

    void AddNearHero(Custom2DController hero)
    {
        if (hero == null || PlayerNetSpawner.IsFriend(hero) || nearControllers.Contains(hero)) return;
        nearControllers.Add(hero);
        ShowButton();
    }

    void ShowButton()
    {
        if (nearControllers.Count == 0) button?.Hide();
        else if (taker == null && !PlayerUI.alwaysHideUI) button?.Show(nearControllers, ActionId.Grab, false, default);
    }

    bool IsOnHisWay => taker.IsOnAndActive && taker.stateMachine.IsStateActive(StateNames.Control);

    // Offers the enemy to heroes again: the hero was called away before the takeover began.
    void CancelTakeOver()
    {
        (taker, takeOverTime) = (null, -1);
        Show(TakeOverTag, false);
        controller.CanBeCurrentlyControlledByPlayer = true;
    }

    public override void ReceiveMessage(Enum message, object value)
    {
        switch (message)
        {
            case EnemyStateMachineMessage.ControllerNear when IsOffered: AddNearHero(value as Custom2DController); break;
            case EnemyStateMachineMessage.ControllerFar:
                nearControllers.Remove(value as Custom2DController);
                ShowButton();
                break;
            case EnemyStateMachineMessage.DesactivateUIButton:
                taker = value as PlayerControllerCustom;
                button?.Hide();
                break;
            case EnemyStateMachineMessage.StartBeingControlled: BeginTakeOver(value as PlayerControllerCustom); break;
            case EnemyStateMachineMessage.ForceStartBeingControlled: GetUp(); break;
        }
    }

    void BeginTakeOver(PlayerControllerCustom hero)
    {
        Show(TakeOverTag, true);
        if (hero == null) return;
        (taker, takeOverTime) = (hero, 0);
        EventManager.SendMessage(controller.Object, CustomMessage.StartOfControlNPC);
    }

    void GetUp()
    {
        SetDrawnBehindFighters(false);
        HandControlTo(taker);
    }

    void SetDrawnBehindFighters(bool lies)
    {
        if (lies != isDrawnBehindFighters) controller.Transform.Position += (lies ? DepthOffset : -DepthOffset) * Vector3.UnitZ;
        isDrawnBehindFighters = lies;
    }

    protected static void AddControllableBody(Custom2DController body, bool isSteered)
    {
        PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers.AddUniqueList(body);
        if (isSteered) PlayerNetSpawner.EmptyControlledControllers.AddUniqueList(body);
    }

    public override void Exit()
    {
        Show("NearlyDead", false);
        Show(TakeOverTag, false);
        button?.Hide();
        effect.ReleaseEffect();
        SetDrawnBehindFighters(false);
        PlayerNetSpawner.RemoveControllableBody(controller);
        base.Exit();
    }
}
