using Tavik.Visual;

/// A column of hot clay that comes out of its bed, burns everybody who touches it, and sinks again. Cold air turns it to stone for a while:
/// then heroes can climb it, stand on it or smash its blocks. Off screen it stands still.
public partial class LavaToStoneGroup : UpdateOnVisible, IChecked
{
    public enum eOrientation { Up = 0, Left = 1, Right = 2, Down = 3 }

    public const int blockSize = 10;                            // units
    const float GROUNDDAMAGEMARGIN = 3, damageTriggerValue = 1;

    // Seconds. Overridden in content/things/embers/Columns.cs.
    public float moveInDuration = 2, moveOutDuration = 2;       // for the whole way
    public float waitHotDuration = 2;                           // 0: until somebody cools it
    public float stoningDuration = 0.6f, StoneDuration = 2, hiddenDuration = 2;
    public float forceMoveInDurationRatio = 0.2f;               // share of `moveInDuration` that must pass before cold air can freeze the column
    public Curve moveInAnimation, moveOutAnimation;             // share of the way that is done, by share of the time

    [AudioEvent] public string freezingSound = "";
    public SceneObject[] fsmReceivers = [];                     // objects whose scripts are told when it freezes or sinks
    public eOrientation orientation;                            // direction in which it comes out
    public bool noCornerTrigger;                                // when fully out, it is level with the ground beside it, so heroes needn't climb it
    public bool isBridge;                                       // when fully out, it is a bridge for foes too

    [Needed] public LavaToStoneItem[] lavaToStoneItems = [];    // from the foot up
    [Needed] public Transform itemsRoot, columnGroup;           // parents of the blocks, and of the corners that heroes catch
    [Needed] public BoxCollider damageTriggerCol, groundCol;    // used while the column is hot
    [Needed] public RigidBody mainRigidbody2D;                  // on a child, so that the column's own position doesn't change

    public LavaToStoneGroupStatemachine statemachine { get; private set; }
    public bool wasInit { get; private set; }
    public bool wasStoned { get; set; }                         // whether it has turned to stone since it last came out
    public bool isMoveOut { get; set; }
    public float columnSizeY { get; private set; }

    public bool IsSideways => orientation is eOrientation.Left or eOrientation.Right;

    public override void OnWake() => InitializeOnce();

    public void InitializeOnce()
    {
        if (wasInit) return;
        wasInit = true;
        foreach (var item in lavaToStoneItems) item.InitializeOnce();
        ArrangeBlocks();
        statemachine = Object.GetOrAdd<LavaToStoneGroupStatemachine>();
        _OnBecameInvisible += DesactiveComponent;
        _OnBecameVisible += ActivateComponent;
        foreach (var item in lavaToStoneItems) item.RegisterCallBackVisible(this);
        OnEnableVisible += ResetVariables;
        DesactiveComponent();
        mode = eMode.FixedUpdate;
        if (always || visibleRendererCounter > 0) ActivateComponent();
        if (groundCol != null) groundCol.Tag = GroundTags.NotWall;
    }

    public override void OnEnabled()
    {
        base.OnEnabled();
        ThingsPlayersWatch.VanishingGround.Add(Transform);
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        ThingsPlayersWatch.VanishingGround.Remove(Transform);
    }

    void ArrangeBlocks()
    {
        if (itemsRoot == null)
        {
            TavikDebug.LogArtSettings("Need ItemsRoot Reference", this);
            return;
        }
        MakeCornerSlots();
        if (lavaToStoneItems.Length == 0)
        {
            TavikDebug.LogArtSettings("Can't Initialize Items", this);
            return;
        }
        columnSizeY = lavaToStoneItems.Length * blockSize;
        for (int i = 0; i < lavaToStoneItems.Length; i++)
        {
            var item = lavaToStoneItems[i];
            (item.isRoot, item.parentItem, item.myLavaToStoneGroup) = (i == 0, i == 0 ? null : lavaToStoneItems[i - 1], this);
            item.Transform.LocalPosition = new(0, i * blockSize - (columnSizeY - blockSize) / 2, 0);
        }
        (groundCol.size, damageTriggerCol.size) = (new(blockSize, columnSizeY), new Vector2(blockSize, columnSizeY) + new Vector2(GROUNDDAMAGEMARGIN));
        groundCol.offset = damageTriggerCol.offset = Vector2.Zero;
        itemsRoot.LocalPosition = groundCol.Transform.LocalPosition = damageTriggerCol.Transform.LocalPosition = Vector3.Zero;
        if (damageTriggerCol.Get<DamageTrigger>().Is(out var bite)) bite.damage = damageTriggerValue;
        SetCullingSphere(columnSizeY, new(0, columnSizeY / 2, 0));
    }

    // If the builder has already added a culling sphere, it needs these values too.
    void SetCullingSphere(float radius, Vector3 middle)
    {
        (cullingRadius, cullingPosition) = (radius, middle);
        if (Get<VisibleCustomCulling>().Is(out var sphere)) sphere.Initialize(radius, middle, this);
    }

    public override void OnDestroyed()
    {
        base.OnDestroyed();
        if (!wasInit) return;
        _OnBecameInvisible -= DesactiveComponent;
        _OnBecameVisible -= ActivateComponent;
        foreach (var item in lavaToStoneItems)
            if (item != null) item.UnregisterCallBackVisible(this);
        OnEnableVisible -= ResetVariables;
    }

    /// `DamageTrigger` switches its collider off and on while somebody stays inside, so both must be switched.
    public void SetHot(bool isHot)
    {
        damageTriggerCol.Enabled = isHot;
        if (damageTriggerCol.Get<DamageTrigger>().Is(out var bite)) bite.Enabled = isHot;
    }

    // ---- on and off screen

    public void DesactiveComponent() => SetSimulated(false);
    public void ActivateComponent() => SetSimulated(true);

    void SetSimulated(bool isSeen)
    {
        statemachine.Enabled = isSeen;
        foreach (var item in lavaToStoneItems)
        {
            if (item == null) continue;
            if (item.isColliderActive) item.EnableColliders(isSeen);
            item.Enabled = item.statemachine.Enabled = isSeen;
        }
        if (mainRigidbody2D != null) mainRigidbody2D.Simulated = isSeen;
    }

    public void ResetVariables()
    {
        statemachine = Object.GetOrAdd<LavaToStoneGroupStatemachine>();
        InitializeOnce();
        animationTimeWhenExitMove = 0;
        foreach (var item in lavaToStoneItems)
        {
            item.Object.Active = true;
            item.Tag = IsSideways ? SceneObject.Untagged : GroundTags.NoGround;
        }
    }

    public override void StartVisible() => ReStart();
    public override void UpdateVisible() { }

    public void ReStart() => GoTo(LavaToStoneGroupState.Initialize);
    public void ResetState() => GoTo(LavaToStoneGroupState.Initialize);
    public void ChangeStateToMoveOut() => GoTo(LavaToStoneGroupState.MoveOut);

    void GoTo(string state)
    {
        if (statemachine != null) statemachine.TransitionTo(state);
    }

    /// Sends the event to the scripts of all `fsmReceivers`.
    public void SendScriptEvent(string happening)
    {
        foreach (var receiver in fsmReceivers)
            if (receiver != null && receiver.Get<ScriptMachine>().Is(out var script)) script.Send(happening);
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (mainRigidbody2D != null && mainRigidbody2D.Object == Object) yield return new(nameof(mainRigidbody2D), "moves the column's own place, so that it would rise from elsewhere each time: put it on a child");
    }
}
