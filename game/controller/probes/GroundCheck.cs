/// Feels the ground under a character: whether it stands, on what, and how steep that is.
public partial class GroundCheck : Behaviour
{
    /// One ground, or something touched that isn't one yet.
    public class ColliderInfo
    {
        public Collider col;
        public PlatformEffector effector;
        public float angle;                         // degrees of its slope
        public Gap colDist;                         // from the probe's circle; point B lies on the ground
        public float distanceToController;          // from the body; the nearest ground comes first
        public RegisterControllers register;        // of a ground that carries characters
        public Vector2 normal;                      // out of the ground
        public float lastCollidedTime;              // seconds that the contact still counts
        public ApplySimilarForces similarForceComp;
        public Vector2 lastCollidedNormal;          // of something that isn't ground: from the character to it
        public float lastCollidedAngle;

        public void Reset() => throw new NotImplementedException();
    }

    public Custom2DController controller;
    public LayerMask layers;                        // what can be ground
    public float updateEvery;                       // seconds between two looks at the slopes
    public bool takeMaxSlopeStep;                   // for those that walk on walls and roofs: no sudden change of slope
    public float overrideMaxSlopeAngle = -1;        // instead of the controller's when 0 or more
    public bool shouldUpdateAngles = true;

    public Collider lastHitCollider;
    public CircleCollider myCol;

    public List<ColliderInfo> collList { get; private set; } = new();
    public List<Collider> excludeList { get; set; } = new();
    public bool isOnPlatformMover { get; private set; }
    public bool isOnOneWay { get; private set; }
    public float MaxSlopeAngle => throw new NotImplementedException();
    public int ColCount => throw new NotImplementedException();

    public void CheckOnceGrounded() => throw new NotImplementedException();
    public bool AddColliderToList(Collider col) => throw new NotImplementedException();
    public void SendIsGrounded() => throw new NotImplementedException();
    public void AddGrounds(GroundCheck from, bool force) => throw new NotImplementedException();
    public bool ContainsCollider(Collider col) => throw new NotImplementedException();
    public bool ContainsColliderInfo(ColliderInfo info) => throw new NotImplementedException();
    public bool ContainsTransform(Transform transform) => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public void SafeClear() => throw new NotImplementedException();
    public void AddColliderToCheck(Collider col) => throw new NotImplementedException();
    public void RemoveCollider(ColliderInfo info) => throw new NotImplementedException();
    public void RemoveColliderToCheck(Collider col) => throw new NotImplementedException();
    public void RemoveColliderFromAllLists(Collider col) => throw new NotImplementedException();
    public ColliderInfo GetBestCol(bool onlyOneWay) => throw new NotImplementedException();
    public List<ColliderInfo> GetAllColliders() => throw new NotImplementedException();
    public ColliderInfo GetColAt(int index) => throw new NotImplementedException();
    public ColliderInfo GetCol(Collider col) => throw new NotImplementedException();
    public void FallFromRoof() => throw new NotImplementedException();
    public void JustFlippedCharacter() => throw new NotImplementedException();
    public void ResetMyCol() => throw new NotImplementedException();
    public string GetGroundType() => throw new NotImplementedException();
    public GroundSlipperyInfo GetGroundSlipperyInfo() => throw new NotImplementedException();
    public void UpdateFXInfo() => throw new NotImplementedException();
    public void UpdateSlipperyInfo() => throw new NotImplementedException();
    public void CheckStillGrounded() => throw new NotImplementedException();
    public bool CanMoveInAirAgainstWall(float direction) => throw new NotImplementedException();
    public bool TryToPushOnEdge(Collider col) => throw new NotImplementedException();
}
