using Tavik.Visual;

/// The camera of a level: it keeps all living heroes in view, looks a little ahead of a single one, and draws back when they part.
/// Its object has several child objects, one inside the other: the layers. Each adds an offset of its own, such as for zoom or cutscenes.
public partial class PlayerCamera : SingletonNoEdit<PlayerCamera>
{
    /// How the camera gets to where it should be.
    public enum MovementType { Simple = 0, Lerp = 1, Damp = 2, CustomSpring = 3, MoveTowards = 4 }

    /// The directions in which the camera can look ahead.
    public enum OffsetDirection { top = 0, bottom = 1, left = 2, right = 3, center = 4, falling = 5 }

    /// The axes that a change of the camera's movement applies to.
    public enum AllMov { both = 0, x = 1, y = 2, None = 3 }

    // Where the camera looks, in units from a single hero's feet.
    public Vector2 centerOffset, leftOffset = new(-1, 0), rightOffset = new(1, 0), topOffset = new(0, 1), bottomOffset = new(0, -1);
    public Vector2 fallingOffset;                                                   // where the camera looks during a long fall, to show the landing
    public float timeBeforeLookAhead;                                               // seconds of running one way until the camera looks ahead
    public float maxGroupLowering;                                                  // units that the camera looks lower, at most, when heroes are far above each other
    // Overridden in content/kit/LevelCamera.cs.
    public float singlePlayerCloseUp, singlePlayerZoomSpeed = 10;                   // units that the camera comes closer to a single player, except above deep drops; speed of that move
    public float glideZOffset;                                                      // units that the camera draws back, at most, to show the ground below a gliding hero
    public float singlePlayerSafeZoneWidth;                                         // how far a single hero can step without moving the camera: share of the view's width

    // How far heroes can go before the camera follows, in shares of the view. When they are far above or below, it also draws back.
    // Overridden in content/kit/LevelCamera.cs.
    public float minimumYFromCenter = 20, minimumYFromCenterDezoom = 15, minimumXFromCenter;
    public float maxDezoomIfYFar = 10, speedDezoomIfYFar = 5, speedZoomIfYFar = 1, waitBeforeZoomIfYFar = 3;

    // Distances between the heroes, in shares of the view: at the first, the camera moves away; below the second, it comes near again.
    // Then the speeds of these two moves, in the same order.
    public float screenRatioMultiPlayerDezoom = 0.5f, screenRatioMultiplayerZoom = 0.25f, multiplayerDezoomBaseSpeed = 2, multiplayerZoomBaseSpeed = 0.5f;

    public Vector2 springStrength = new(5, 5);
    public float switchOffsetSpeed = 1, centerswitchOffsetSpeed = 1, topBottomSwitchOffsetSpeed = 2;
    public float timeInSecondsForTopCamera = 1, timeInSecondsForBottomCamera = 1;   // seconds for which a stick is held until the camera looks up or down
    public float cameraMaxSpeed = 50;                                               // units a frame
    public float maxAcceleration, maxZoomAcceleration;                              // units a second, each second; 0 is no limit
    public float notFarthestPlayerWeight, changePlayerWeightSpeed = 5.25f;          // how much each hero other than the leader counts when the camera picks its place; how fast that changes
    public float cameraFrameDezoomSpeed = 1, cameraFrameZoomSpeed = 2, cameraFrameZoomMinTimeBeforeDezoom = 2;
    public MovementType movementType;
    public Curve speedDependingOnDistX, speedDependingOnDistY, speedDependingOnDistZ;

    // Parts of the camera. The four handlers lie one inside the other, and each adds a movement of its own, such as a zoom.
    public Camera cameraComp;                                   // draws the game
    public Camera cameraCompPlayground;                         // whatever this camera sees counts as on screen
    public Tavik.Visual.BrownianMotion cameraRandomMove;        // lets the camera sway in places whose look asks for it
    public CameraTremble tremble;
    public Transform multiPlayerEffectsHandler, zoomDezoomHandler, cameraZoomHandler, toolAndCineOffsetHandler;
    public SceneObject warningPlayerOutOfCamIconPrefab;
    public CameraRatioChange cameraRatioChange;
    public Activable fadeInActivable, fadeOutActivable, fadeOutThenInActivable, longFadeOutThenInActivable;
    public ArtSetting noRandomCamArtSetting;                    // keeps the camera from swaying in cutscenes
    public Camera foregroundCam;                                // draws canvases that are in the level, not on the HUD
    public string onTeleportPlayer = "";                        // name of the effect shown where a teleported hero vanishes or appears
    public SceneObject blackDirectArtSetting;                   // covers the whole screen

    public static bool FilmMode;

    [NotStored] public CameraSwitching cameraSwitching;
    [NotStored] public bool canTakeInterpolateTriggerDuringCine, canTakeCameraFrameDuringCine = true;

    float lastAspect;
    bool updateWhenGameInPause;

    public float normalZValue { get; private set; }
    public bool GetPlayersInUpdate { get; set; } = true;
    public bool GetCamTargetInUpdate { get; set; } = true;      // false while something else decides where the camera looks
    public bool UpdateWhenGameInPause { get => updateWhenGameInPause; set => updateWhenGameInPause = value; }
    public AudioListener AudioListener { get; set; }
    public Action OnCameraAspectChanged { get; set; }

    /// Seconds left in which no zone attracts the camera.
    public float influenceCooldown { get; set; }

    public override void OnWake()
    {
        base.OnWake();
        normalZValue = Transform.LocalPosition.Z;
        AudioListener = GetBelow<AudioListener>(true);
        topOffsetTimer = TavikTimer.Init(this, timeInSecondsForTopCamera);
        bottomOffsetTimer = TavikTimer.Init(this, timeInSecondsForBottomCamera);
        InitializeCamera();
    }

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.EndOfLoading, InitializeCamera);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.EndOfLoading, InitializeCamera);

    public override void OnStart()
    {
        playersAndTimeOffCamera.Clear();
        currentTargetsAndWeight.Clear();
        CurrentOffset = centerOffset.WithZ(0);
        if (cameraComp != null) cameraComp.Transform.LocalPosition = Vector3.Zero;
        followX = followY = 1;
        EnabledMovementBehavior = true;
        if (CameraRatioHandler.Instance.Is(out var shapes)) shapes.Init(cameraCompPlayground);
    }

    /// Decides where to look. The camera moves there later in the frame, after everything else has moved.
    public override void OnFrame()
    {
        if (!updateWhenGameInPause && PauseManager.IsPaused) return;
        DesiredFieldOfView = desiredFieldOfView;                // the window may have changed its shape
        if (GetPlayersInUpdate) FindTargets();
        if (targetControllers.Count > 0)
        {
            CheckPlayersOffCamera();
            UpdateZoom();
        }
        else ForgetPlayersOutOfPlay();
        if (enabledMovementBehavior)
        {
            shouldKeepTopTimer = shouldKeepBottomTimer = false;
            if (targetControllers.Count > 0) UpdateTarget();
            if (!shouldKeepBottomTimer && bottomOffsetTimer.IsTimerStarted()) bottomOffsetTimer.StopTimer();
            if (!shouldKeepTopTimer && topOffsetTimer.IsTimerStarted()) topOffsetTimer.StopTimer();
            UpdateFollowing();
        }
        if (influenceCooldown > 0) influenceCooldown -= Clock.Delta;
        FreeStuckMovement();
        CheckAspect();
    }

    void UpdateTarget()
    {
        UpdateNormalBehaviorCameraTarget(GetCamTargetInUpdate);
        if (GetCamTargetInUpdate) ApplyInfluences();
    }

    void CheckAspect()
    {
        if (cameraComp == null || cameraComp.Aspect == lastAspect) return;
        OnCameraAspectChanged?.Invoke();
        lastAspect = cameraComp.Aspect;
    }
}
