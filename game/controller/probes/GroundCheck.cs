/// Feels the ground under a character with a circle at its feet: whether it stands, on what, and how steep that is.
/// Everything it touches is either a ground, or a candidate that can't carry the character yet, or excluded for now.
public partial class GroundCheck : Behaviour
{
    /// One ground, or something touched that isn't one yet.
    public class ColliderInfo
    {
        public Collider col;
        public PlatformEffector effector;
        public float angle;                         // degrees of its slope; below 0 it rises to the right
        public Gap colDist;                         // the gap between the probe's circle and this ground; its `PointB` lies on the ground
        public float distanceToController;          // from the body; the nearest ground comes first
        public RegisterControllers register;        // of a ground that carries characters
        public Vector2 normal;                      // out of the ground
        public float lastCollidedTime;              // seconds until the contact no longer counts; each touch sets them back to `ContactLifetime`
        public ApplySimilarForces similarForceComp;
        public Vector2 lastCollidedNormal;          // for a collider that isn't a ground yet: direction from the probe's circle to that collider
        public float lastCollidedAngle;

        public void CopyFrom(ColliderInfo from)
        {
            (col, effector, register, similarForceComp) = (from.col, from.effector, from.register, from.similarForceComp);
            (angle, normal, colDist, distanceToController) = (from.angle, from.normal, from.colDist, from.distanceToController);
            (lastCollidedTime, lastCollidedNormal, lastCollidedAngle) = (from.lastCollidedTime, from.lastCollidedNormal, from.lastCollidedAngle);
        }

        public void Reset()
        {
            (col, effector, register, similarForceComp) = (null, null, null, null);
            (normal, lastCollidedNormal) = (Vector2.Zero, Vector2.Zero);
            angle = distanceToController = lastCollidedTime = lastCollidedAngle = 0;
        }
    }

    public Custom2DController controller;
    // Overridden in content/puppets/body/CharacterBody.cs.
    public LayerMask layers;                        // what can be ground
    public float updateEvery;                       // seconds between two looks at the slopes
    public bool takeMaxSlopeStep;                   // for characters that walk on walls and ceilings: ground whose slope changes too suddenly doesn't count
    public float overrideMaxSlopeAngle = -1;        // instead of the controller's when 0 or more
    public bool shouldUpdateAngles = true;

    const float FALL_FROM_ROOF_TIME = 0.5f;         // seconds for which a character that falls off a ceiling finds new ground one physics step later than usual
    const float WallWalkerAngle = 180;              // degrees; characters whose `maxSlopeAngle` is greater walk on walls and ceilings
    const float ReducedMaxSlopeAngle = 60;
    const float NoAngle = -1;                       // the controller's value when there is no slope
    const string DefaultGroundType = "Default";

    CircleCollider myCol;
    Collider colliderPhys;
    readonly List<ColliderInfo> colliderToCheck = new();
    GroundFXInfo fxInfo;
    GroundSlipperyInfo sliperryInfo;
    float disabledTime;                             // seconds left in which a touched collider doesn't become a ground at once, but only in a later physics step
    bool justFlipped;

    /// All grounds, the nearest one first.
    public List<ColliderInfo> collList { get; private set; } = new();

    /// Platforms that the character drops through. If it touches no other ground, it counts as being in the air.
    public List<Collider> excludeList { get; set; } = new();

    /// The ground that was added to `collList` last.
    public Collider lastHitCollider { get; private set; }

    public bool isOnPlatformMover { get; private set; }
    public bool isOnOneWay { get; private set; }

    public float MaxSlopeAngle => overrideMaxSlopeAngle >= 0 ? overrideMaxSlopeAngle : controller.maxSlopeAngle;
    public int ColCount => collList.Count;

    bool IsChecking => myCol != null && myCol.Enabled;

    public override void OnWake()
    {
        myCol = Get<CircleCollider>();
        if (controller == null) controller = GetAbove<Custom2DController>();
    }

    public override void OnStart()
    {
        if (controller == null) return;
        colliderPhys = controller.GetPhysCol();
        if (!controller.GetIsPlayerOrControlled() && controller.FightE.Is(out var fight)) updateEvery = fight.GetEnemySizeCategory().timeGroundCheckUpdate;
    }

    public override void OnTriggerEnter(Contact contact) => HandleTouch(contact.Other);
    public override void OnCollisionEnter(Contact contact) => HandleTouch(contact.Other);
    public override void OnTriggerExit(Contact contact) => HandleSeparation(contact.Other);
    public override void OnCollisionExit(Contact contact) => HandleSeparation(contact.Other);

    void HandleTouch(Collider other)
    {
        if (!IsChecking || other.IsTrigger) return;
        if (ContainsCollider(other) || !layers.Has(other.Layer)) AddToCollideThisFrameIfNeeded(other);
        else if (disabledTime <= 0 && AddColliderToList(other)) SendIsGrounded();
        else AddColliderToCheck(other);
    }

    void HandleSeparation(Collider other)
    {
        RemoveColliderFromAllLists(other);
        SendIsGrounded();
    }

    public void SendIsGrounded()
    {
        if (controller != null) controller.SetIsGrounded(collList.Count - excludeList.Count > 0);
    }

    /// Call it after gravity has turned over: the character lets go of its grounds.
    /// For a moment, colliders that it touches then become grounds one physics step later than usual.
    public void FallFromRoof()
    {
        Clear();
        disabledTime = FALL_FROM_ROOF_TIME;
    }

    public void JustFlippedCharacter() => justFlipped = true;

    /// Switches the circle off for a step, so that it notices everything again.
    public void ResetMyCol()
    {
        if (myCol == null) return;
        myCol.Enabled = false;
        TavikUtility.RunAfterOneFixedFrame(() =>
        {
            if (this == null) return;
            myCol.Enabled = true;
            CheckOnceGrounded();
        });
    }

    /// The type of ground underfoot, which decides the effects and sounds of steps.
    public string GetGroundType() => fxInfo != null ? fxInfo.type : DefaultGroundType;

    public GroundSlipperyInfo GetGroundSlipperyInfo() => sliperryInfo;

    public void UpdateFXInfo() => fxInfo = collList.Count > 0 ? collList[0].col.GetAbove<GroundFXInfo>() : null;
    public void UpdateSlipperyInfo() => sliperryInfo = collList.Count > 0 ? collList[0].col.GetAbove<GroundSlipperyInfo>() : null;
}
