/// A marker that hangs on an enemy that heroes can take over, also while a hero rides the enemy.
/// It hangs on the first such enemy that it finds, or on the one that a script names.
public class ControlledObject : Behaviour
{
    /// How the marker changes size or place while its enemy plays a certain animation.
    public class TransformScalerOnAnim
    {
        public string animStateName = "";
        public TransformScaler.Transformation transformation = new();
        public float delayAfterOut;                             // seconds after the animation until the marker changes back
    }

    public BoneFollower boneFollower;                           // if not set, the one on this object
    public bool attachToFirstDisponible;
    public SceneObject toActivateOnAttach;
    public TransformScaler transformScaler;
    public TransformScaler.Transformation baseTransformation = new();
    public TransformScalerOnAnim[] transformScalerOnAnim = [];

    TransformScaler.Transformation lastTransformation;
    Custom2DController nextControlled;
    bool isAttached;                                            // still true right after the enemy was destroyed, when `attachedTo` already counts as null
    float nextWait;                                             // seconds left until the marker changes back

    public Custom2DController attachedTo { get; private set; }

    static bool IsInPlay(Custom2DController character) => character != null && character.IsOnAndActive;

    public override void OnEnabled()
    {
        if (boneFollower == null) boneFollower = Get<BoneFollower>();
    }

    public override void OnFrame()
    {
        if (attachToFirstDisponible) FindBearer();
        else FollowBearer();
        if (transformScaler != null && attachedTo != null) ScaleWithClip();
    }

    void FindBearer()
    {
        if (!isAttached)
        {
            var found = PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers.Find(static body => body != null);
            if (found == null) found = PlayerNetSpawner.SpawnedPlayers.Find(static hero => hero != null && hero.GetIsControlled());
            if (found != null) AttachTo(found);
        }
        DetachIfBearerIsGone();
    }

    void DetachIfBearerIsGone()
    {
        if (isAttached && !IsInPlay(attachedTo)) AttachTo(null);
    }

    // When a hero takes the enemy over, a twin replaces it. The marker then moves on to the twin.
    void FollowBearer()
    {
        DetachIfBearerIsGone();
        if (!isAttached && nextControlled != null) AttachTo(nextControlled);
    }

    /// For level scripts: hangs the marker on this enemy. If a hero takes the enemy over later, the marker stays with it.
    public void AttachToController(Custom2DController controller)
    {
        if (controller == null) return;
        if (controller.GetIsControllable() && controller.Get<ControllableEnemy>().Is(out var enemy) && enemy.controlledGameObject.Is(out var twin))
            nextControlled = twin.GetBelow<Custom2DController>(true);
        AttachTo(controller);
    }

    void AttachTo(Custom2DController bearer)
    {
        (attachedTo, isAttached) = (bearer, bearer != null);
        if (boneFollower != null) boneFollower.CustomAnimator = isAttached ? bearer.customAnimator : null;
        toActivateOnAttach.SetActive(isAttached);
        nextWait = 0;
    }

    void ScaleWithClip()
    {
        bool isMatched = false;
        foreach (var entry in transformScalerOnAnim)
        {
            if (!attachedTo.IsAnimatorStateWithNameActive(entry.animStateName)) continue;
            isMatched = true;
            if (entry.transformation == lastTransformation) continue;
            StartTransformation(entry.transformation);
            nextWait = entry.delayAfterOut;
        }
        if (isMatched || lastTransformation == baseTransformation) return;
        if (nextWait <= 0) StartTransformation(baseTransformation);
        else nextWait -= Clock.Delta;
    }

    void StartTransformation(TransformScaler.Transformation next) => transformScaler.StartTransformation(lastTransformation = next);
}
