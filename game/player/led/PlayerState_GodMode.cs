/*
 * Lets a developer fly a character through the level, with cheats on button pairs and a free
 * camera. `Enter` switches off gravity, colliders, damage and shadow, and `Exit` switches them on
 * again and puts the camera layer back, so whatever is added to one needs its counterpart in the
 * other. Each frame, `UpdateState` empties the shared text, lets the cheat and steering methods
 * read the buttons and add their help lines, and then shows the result. Flight itself happens in
 * `FixedUpdateState`, with the speed that `Steer` has set. Without a player's input, or while the
 * game is paused, both updates do nothing of their own.
 */
using System.Text;
using Tavik.Helpers;
using static ActionId;

/// For developers: the hero flies through the level, and nothing stops him or the camera.
/// Pressing two buttons together triggers a cheat. A text on screen lists the cheats.
public class PlayerState_GodMode : State
{
    public enum DebugTextMode { Show = 0, Hide = 1, OnlyShowOne = 2 }

    const float minimumDistanceKill = 10, killzoneExpendSpeed = 50;             // units around the hero in which the cheat kills at first; units a second by which that grows
    const float CheatAmount = 999;                                              // amount of life that a cheat gives or takes
    /// <summary>
    /// At a ratio of 1 the camera moves 50 units a second with the stick fully pushed, and at the
    /// highest ratio 500.
    /// </summary>
    const float CameraSpeed = 50, SpeedStep = 0.1f, MaxSpeedRatio = 10;
    const float Fade = 0.25f;                                                   // seconds

    static readonly List<Custom2DController> gods = new();                      // everybody who has ever been in this state: heroes, and enemies that a hero steers

    /// Counted at each call, because heroes can also leave this state without notice, when their level or their form ends.
    public static int playersInGodMode
    {
        get
        {
            int count = 0;
            // Entries stay in the list after somebody has left the state, so each one is checked
            // here: destroyed, inactive or hidden ones and those in another state don't count.
            foreach (var god in gods)
                if (god != null && god.IsOnAndActive && !god.Hidden && god.stateMachine.IsStateActive(StateNames.GodMode)) count++;
            return count;
        }
    }

    public Text debugText;

    /// <summary>
    /// Refilled each frame. The order of the `AddLine` calls is the order on screen.
    /// </summary>
    readonly StringBuilder lines = new();
    DebugTextMode showDebugText;
    float speedRatio, speedRatioModifier, cameraSpeedRatio, lastDistanceKillCheat;
    bool wasPushingGodModeButtons;

    Custom2DController controller;                                              // a hero, or an enemy that a hero steers

    /// <summary>
    /// Can be null, so both updates check it before they touch any button.
    /// </summary>
    InputPlayer Player => controller.PlayerInput;
    static PlayerCamera Camera => PlayerCamera.singleton;
    /// <summary>
    /// Null when there is no fight zoom or it has no such layer; the callers then leave the camera
    /// alone. It is static, so everybody in this state moves the same layer.
    /// </summary>
    static Transform CameraHolder => FightZoom.singleton.Is(out var zoom) && zoom.fightCameraEffectHandler.Is(out var layer) ? layer.Transform : null;
    /// <summary>
    /// While both are held, the sticks turn the camera, and `FixedUpdateState` doesn't push the
    /// hero.
    /// </summary>
    bool IsRotating => Player.Held(PowerUp_Double_Input_1) && Player.Held(PowerUp_Double_Input_2);

    public override void Init()
    {
        base.Init();
        controller = StateMachine.controller;
    }

    public override void Enter()
    {
        (speedRatio, speedRatioModifier, cameraSpeedRatio, lastDistanceKillCheat) = (1, 1, 1, 0);
        controller.DisableAllPhysCol(false);
        controller.DisabledGravity = true;
        controller.DesactivateDamageReceiver(true);
        controller.DisableShadowInstant();
        controller.SetFXEmitterActive(false);
        controller.EnableCharacterCollider(false);
        EnableCornerCheck(false);
        if (GlobalEditorParam.instance is { godModeInvisible: true }) ShowBody(false);
        if (controller.Animator != null) controller.Animator.CrossFade("GodMode", Fade);
        // Buttons still held from before mustn't throw him out at once. `UpdateState` clears this
        // when the pair for leaving is no longer held.
        wasPushingGodModeButtons = true;
        if (Camera != null) (Camera.FollowX, Camera.FollowY) = (3, 10);
        if (PlayerNetSpawner.ActiveHardwareCount <= 1 && CameraHolder.Is(out var layer)) layer.LocalPosition = Vector3.Zero;
        // Destroyed characters would otherwise pile up in this static list. Each character may be
        // in it only once, or `playersInGodMode` would count him twice.
        gods.RemoveAll(static god => god == null);
        gods.AddUniqueList(controller);
        showDebugText = DebugTextMode.OnlyShowOne;
        // `Exit` destroys the text. If he left without `Exit`, the old one is still there and is
        // used again.
        if (debugText == null) debugText = MakersTools.CreateHelp();
        base.Enter();
    }

    void EnableCornerCheck(bool feels)
    {
        // A steered enemy has no `PlayerController`, so nothing happens for him.
        if (controller.PlayerController is { } hero && hero.cornerTriggerCheck != null) hero.cornerTriggerCheck.Active = feels;
    }

    public override void UpdateState()
    {
        if (PauseManager.IsTimePaused || Player is null) return;
        lines.Clear();
        // Starts at `OnlyShowOne`, which shows just the hint. The first press shows the full list,
        // and from then on presses switch between `Show` and `Hide`.
        if (Player.Pressed(Select)) showDebugText = showDebugText == DebugTextMode.Show ? DebugTextMode.Hide : DebugTextMode.Show;
        AddLine("Select =  Toggle ");
        bool leaves = Player.Held(RightStickClick) && Player.Held(Select);
        AddLine(" || RightStickClick + Select = Go NormalMovement ");
        // Until the pair has been let go once, it only keeps this flag up. Holding it after that
        // leaves the state.
        if (wasPushingGodModeButtons) wasPushingGodModeButtons = leaves;
        else if (leaves)
        {
            StateMachine.TransitionTo(StateNames.NormalMovement);
            return;
        }
        Cheat();
        HandleWorldCheats();
        Steer();
        // Comes last, because the methods above add their lines while they work. The lines are
        // gathered even when they aren't shown.
        if (debugText != null) debugText.text = showDebugText switch { DebugTextMode.Hide => "", DebugTextMode.OnlyShowOne => PlayerUI.alwaysHideUI ? "" : "Select =  Toggle \n", _ => lines.ToString() };
        base.UpdateState();
    }

    void AddLine(string line) => lines.Append(line).Append('\n');

    /// Whether one button is held while the other is pressed.
    bool ArePressedTogether(int one, int other) => Player.Pressed(one) && Player.Held(other) || Player.Held(one) && Player.Pressed(other);

    void Cheat()
    {
        AddLine(" || Attack + Grab = Invincible ");
        // True only in the frame in which the second button goes down, so holding the pair doesn't
        // flip invincibility again and again.
        if (ArePressedTogether(ActionId.Attack, Grab)) controller.HealthManager.ChangeInvincible();
        // Jump and Grab are also halves of other cheats. Their long presses count only while none
        // of these three buttons is held.
        bool isPair = Player.Held(ActionId.Attack) || Player.Held(Heavy_Attack) || Player.Held(Controlled_Action);
        if (Player.LongPressed(Jump) && !isPair) GlobalGameParam.singleton.ToggleSwitchResolution();
        if (Player.LongPressed(Grab) && !isPair) GlobalGameParam.singleton.ToggleSwitchQuality();   // once for each press, or it would flicker
        AddLine(" || Jump + Grab = Suicide ");
        if (ArePressedTogether(Jump, Grab)) controller.HealthManager.ApplyDamage(CheatAmount, StateMachine.Object);
        AddLine("Heavy Attack + Attack =  max hp/powerup ");
        if (ArePressedTogether(Heavy_Attack, ActionId.Attack))
        {
            controller.HealthManager.ApplyHeal(CheatAmount);
            if (controller.FightP.Is(out var fight)) fight.AddPowerUpPoint(CheatAmount);       // steered enemies have no power
            if (AdventureBehavior.singleton is { } mode && mode.GetInstance().Is(out var adventure)) adventure.AddCheckpointBonus((int)CheatAmount);
        }
        AddLine("Heavy Attack + Grab =  change skin ");
        // Goes round: with 3 skins, number 2 is followed by 0. The check for an empty list also
        // keeps the remainder from dividing by zero. Grab has to be down before Heavy Attack is
        // pressed.
        if (Player.Pressed(Heavy_Attack) && Player.Held(Grab) && controller.allSkinData.Length > 0) controller.ChangeSkin((controller.GetCurrentSkinID() + 1) % controller.allSkinData.Length, false, true);
        AddLine(" || Jump + Attack =  kill enemies");
        // Unlike the other pairs, this one works for as long as both are held, because its range
        // grows with time.
        KillNearby(Player.Held(Jump) && Player.Held(ActionId.Attack) || DebugKillEnnemiesButton.isPressed);
        AddLine(" || Jump + Heavy Attack =  Change visibility ");
        // Reads whether the mesh shows now, so it also brings back a hero whom the editor setting
        // made invisible in `Enter`.
        if (ArePressedTogether(Jump, Heavy_Attack)) ShowBody(!controller.customAnimator.MeshRenderer.Enabled);
    }

    void ShowBody(bool shown)
    {
        if (controller.customAnimator != null && controller.customAnimator.MeshRenderer is { } mesh) mesh.Enabled = shown;
        if (controller.PlayerController != null) controller.PlayerController.ActivateCape(shown);
    }

    void KillNearby(bool isAsked)
    {
        // The range is 10 in the first frame and then grows by 50 a second: 11 after another 0.02
        // seconds, 60 after a full one. Letting go sets it to 0, so the next use starts at 10
        // again.
        lastDistanceKillCheat = !isAsked ? 0 : lastDistanceKillCheat == 0 ? minimumDistanceKill : lastDistanceKillCheat + Clock.Delta * killzoneExpendSpeed;
        if (!isAsked) return;
        if (EnemiesManager.singleton.Is(out var enemies))
            foreach (var fight in enemies.GetAllEnemyFightComponents())
                if (fight != null && IsNear(fight.Controller2D)) fight.Controller2D.HealthManager.ApplyDamage(CheatAmount, StateMachine.Object);
        // Also reaches characters that the manager of the enemies doesn't list. Whoever is in both
        // loops can be hit twice in a frame. This searches the scene in each frame in which the
        // cheat is held.
        foreach (var health in Scenes.FindAll<HealthManager>())
            if (IsNear(health.Get<Custom2DController>())) health.ApplyDamage(CheatAmount, StateMachine.Object);
    }

    /// <summary>
    /// Spares heroes and steered enemies, and so himself. The test for null matters, because not
    /// everything with health has a `Custom2DController`.
    /// </summary>
    bool IsNear(Custom2DController other) => other != null && !other.GetIsPlayerOrControlled() && Vector2.Distance(other.GetRigidPosition(), controller.GetRigidPosition()) < lastDistanceKillCheat;

    void HandleWorldCheats()
    {
        bool asks = Player.Held(Controlled_Action);
        AddLine(" || Controlled_Action + Attack =  No UI mode ");
        if (asks && Player.Pressed(ActionId.Attack)) buildTools.ToggleHud();
        // The line is written before the button is handled, so a change shows in the text one
        // frame later. The same goes for the time scale and the one-shot mode below.
        AddLine($" || Controlled_Action + Heavy_Attack =  FilmMode mode : {PlayerCamera.FilmMode} ");
        if (asks && Player.Pressed(Heavy_Attack))
        {
            buildTools.ToggleHud();
            PlayerCamera.FilmMode = !PlayerCamera.FilmMode;
        }
        AddLine($" || Controlled_Action + Grab =  Change Time Scale Current :{TimeManager.normalTimeScale}");
        if (asks && Player.Pressed(Grab)) TimeManager.ChangeNormalTimeScale();
        AddLine($" || Controlled_Action + Jump =  Change One shot mode Current :{SpecialRules.IsRuleActive(SpecialRules.RuleType.OneShotSpecialRule)}");
        if (asks && Player.Pressed(Jump)) OneShotRuleDebugButton.Toggle();
    }

    void Steer()
    {
        bool first = Player.Held(PowerUp_Double_Input_1), second = Player.Held(PowerUp_Double_Input_2), rotates = IsRotating;
        // Holding the first button makes him 5 times as fast, the second 2.5 times. With both, the
        // factor has no effect, because he isn't pushed while the camera turns.
        speedRatioModifier = first ? 5 : second ? 2.5f : 1;
        AddLine($" || DashButton + PowerUp_Double_Input_1 =  Change cameraSpeedRatio :{speedRatio}");
        AddLine($" || DashButton =  Change zoomSpeedRatio :{cameraSpeedRatio}");
        float step = Player.Pressed(DashButton) ? SpeedStep : Player.Pressed(Change_Player) ? -SpeedStep : 0;
        // The same two buttons change either ratio: that of the flight while the first button is
        // held, otherwise that of the camera. At 0, the movement stops.
        if (first) speedRatio = Math.Clamp(speedRatio + step, 0, MaxSpeedRatio);
        else cameraSpeedRatio = Math.Clamp(cameraSpeedRatio + step, 0, MaxSpeedRatio);
        AddLine($" || Rotation mode Hold  PowerUp_Double_Input_1 + PowerUp_Double_Input_2 :{rotates}");
        if (CameraHolder.Is(out var layer)) MoveCamera(layer, rotates);
    }

    void MoveCamera(Transform layer, bool rotates)
    {
        float speed = cameraSpeedRatio * Clock.Delta * CameraSpeed, along = Player.Axis(VerticalDash);
        if (!rotates)
        {
            // Moves along the layer's own forward axis, so after a turn the camera travels where
            // it looks. The sign of the axis chooses forward or back; its size both scales and
            // eases the step.
            if (along != 0) layer.LocalPosition += Vector3.Transform(Vector3.UnitZ, layer.LocalRotation) * TavikGeometry.SmoothStep(0, along * speed, MathF.Abs(along));
            return;
        }
        var turn = new Vector3(-Player.Axis(Move_Vertical), Player.Axis(Move_Horizontal), Player.Axis(Dash));
        // With the sticks at rest, the rotation isn't written at all, which spares it the way
        // through angles and back.
        if (!Same(turn, Vector3.Zero)) layer.LocalRotation = Angles.ToRotation(Angles.Of(layer.LocalRotation) + turn * speed);
        // Comes after the turn, so the click wins over the sticks. It does this only in rotation
        // mode.
        if (Player.Held(RightStickClick)) layer.LocalRotation = Quaternion.Identity;
    }

    public override void FixedUpdateState()
    {
        var stick = controller.inputHandler.data;
        // With both ratios at 1 he is pushed with 3 times his running speed; with the first button
        // held, 15 times.
        if (Player is not null && !IsRotating && !PauseManager.IsTimePaused) controller.AddForceToRigidBody(new Vector2(stick.horizontal, stick.vertical) * (speedRatio * speedRatioModifier * 3 * controller.runSpeed), false);
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        // The scale is passed back as it is; only place and rotation are reset.
        if (CameraHolder.Is(out var layer)) layer.SetLocal(Vector3.Zero, Quaternion.Identity, layer.LocalScale);
        controller.EnableAllPhysCol(true);
        controller.DisabledGravity = false;
        controller.ActivateDamageReceiver();
        if (controller.Animator != null) controller.Animator.CrossFade("Idle", Fade);
        if (Camera != null)
        {
            Camera.LerpFollowXToFull(1);
            Camera.LerpFollowYToFull(1);
        }
        controller.EnableShadow();
        controller.SetFXEmitterActive(true);
        EnableCornerCheck(true);
        // Shows him again whether the cheat or the editor setting has hidden him.
        ShowBody(true);
        controller.EnableCharacterColliderWhenPossible();
        if (debugText != null) TavikGameObject.Destroy(debugText.Object);
        base.Exit();
    }
}
