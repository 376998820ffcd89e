using Tavik.Visual;

/// A column of hot clay that comes out of its bed, bites whoever touches it, and sinks again. Blown cold it is stone for a while:
/// one climbs it, stands on it, or smashes its blocks. Out of view it stands still.
public partial class LavaToStoneGroup : UpdateOnVisible, IChecked
{
    public enum eOrientation { Up = 0, Left = 1, Right = 2, Down = 3 }

    public const int blockSize = 10;                            // units
    const float GROUNDDAMAGEMARGIN = 3, damageTriggerValue = 1;

    // Seconds. The figures in force stand in content/things/embers/Columns.cs.
    public float moveInDuration = 2, moveOutDuration = 2;       // of the whole way
    public float waitHotDuration = 2;                           // 0: until somebody blows at it
    public float stoningDuration = 0.6f, StoneDuration = 2, hiddenDuration = 2;
    public float forceMoveInDurationRatio = 0.2f;               // of the rise: before that it can't be blown cold
    public Curve moveInAnimation, moveOutAnimation;             // share of the way over share of the time

    [AudioEvent] public string freezingSound = "";
    public SceneObject[] fsmReceivers = [];                     // their scripts hear of its freezing and its sinking
    public eOrientation orientation;                            // where it points
    public bool noCornerTrigger;                                // fully risen it lies level with the ground beside it
    public bool bridges;                                        // and foes walk over it

    [Needed] public LavaToStoneItem[] lavaToStoneItems = [];    // its foot first
    [Needed] public Transform itemsRoot, columnGroup;           // of its blocks, and of the corners that heroes catch
    [Needed] public BoxCollider damageTriggerCol, groundCol;    // while it is hot
    [Needed] public RigidBody mainRigidbody2D;                  // a child, so that the column's own place stays

    public LavaToStoneGroupStatemachine statemachine { get; private set; }
    public bool wasInit { get; private set; }
    public bool wasStoned { get; set; }                         // since it last came out
    public bool isMoveOut { get; set; }
    public float columnSizeY { get; private set; }

    public bool IsSideways => orientation is eOrientation.Left or eOrientation.Right;

    public override void OnWake() => InitializeOnce();

    public void InitializeOnce()
    {
        if (wasInit) return;
        wasInit = true;
        foreach (var item in lavaToStoneItems) item.InitializeOnce();
        InitializeCore();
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
        Watched.Fleeting.Add(Transform);
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        Watched.Fleeting.Remove(Transform);
    }

    void InitializeCore()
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
        Watch(columnSizeY, new(0, columnSizeY / 2, 0));
    }

    // A sphere that its builder has made already isn't in use yet.
    void Watch(float radius, Vector3 middle)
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

    /// The zone that bites turns itself off and on while somebody stays in it: both have to end.
    public void Burn(bool isHot)
    {
        damageTriggerCol.Enabled = isHot;
        if (damageTriggerCol.Get<DamageTrigger>().Is(out var bite)) bite.Enabled = isHot;
    }

    // ---- seen and unseen

    public void DesactiveComponent() => Work(false);
    public void ActivateComponent() => Work(true);

    void Work(bool isSeen)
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

    /// Tells the scripts of those who wait for it.
    public void Tell(string happening)
    {
        foreach (var receiver in fsmReceivers)
            if (receiver != null && receiver.Get<ScriptMachine>().Is(out var script)) script.Send(happening);
    }

    public IEnumerable<Mistake> Mistakes()
    {
        if (mainRigidbody2D != null && mainRigidbody2D.Object == Object) yield return new(nameof(mainRigidbody2D), "moves the column's own place, so that it would rise from elsewhere each time: put it on a child");
    }
}
