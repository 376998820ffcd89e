/// Keeps an object on a bone of a character: a collider on its fist, a thing in its hand, an effect at its feet.
public class BoneFollower : Behaviour
{
    const float AtOnce = -1;

    public CustomAnimator customAnimator;
    public string boneName = "";
    public bool inFixedUpdate;                                    // in physics steps, not in frames
    public bool followZPosition = true, followBoneRotation = true, followBoneScaleXY = true, followBonePosition = true;
    public float followSpeed = AtOnce;                            // share of the remaining way in a second; -1 follows at once
    public Vector3 offset;
    public float rotOffset;                                       // degrees
    public bool offsetDependOnFlip, followSkeletonFlip, initializeOnAwake = true;

    // Keeps the bone at the same height while the character in `recalibrationWhenGroundedController` stands on the ground:
    // if the bone rises, the character moves down as far; if the bone sinks, the character moves up.
    public bool useRecalibrationWhenGroundedController;
    public Custom2DController recalibrationWhenGroundedController;

    [NotStored] public LiveBone bone;                             // the bone of a live skeleton, for characters that aren't baked
    [NotStored] public bool valid;
    [NotStored] public Transform skeletonTransform;
    Collider colliderToCheck;

    /// The character whose bone it follows.
    public CustomAnimator CustomAnimator
    {
        get => customAnimator;
        set
        {
            customAnimator = value;
            Initialize();
        }
    }

    public bool SetBone(string name)
    {
        boneName = name;
        return true;
    }

    public void Initialize()
    {
        bone = null;
        valid = customAnimator != null;
        if (valid) skeletonTransform = customAnimator.Transform;
    }

    /// Runs while a character is put together: finds its animator, and has the bone baked into the frames.
    public void PrepareForBuild()
    {
        if (customAnimator == null) CustomAnimator = Transform.Root.Object.GetBelow<CustomAnimator>(inactiveToo: true);
        if (customAnimator == null || boneName == "" || Array.IndexOf(customAnimator.bonesToSave, boneName) >= 0) return;
        customAnimator.bonesToSave = [.. customAnimator.bonesToSave, boneName];
    }

    public override void OnWake()
    {
        if (initializeOnAwake) Initialize();
        if (Get<FightCollider>() != null) colliderToCheck = Get<Collider>();
    }

    public override void OnPhysicsStep()
    {
        if (inFixedUpdate) Follow();
    }

    public override void OnLateFrame()
    {
        if (!inFixedUpdate) Follow();
    }

    static bool UsesBakedFrames => GlobalGameParam.singleton == null || GlobalGameParam.singleton.newAnimSystem;

    bool IsMirrored => skeletonTransform.WorldScale.X < 0;
    bool IsUpsideDown => skeletonTransform.Up.Y < 0;

    void Follow()
    {
        if (!valid || customAnimator == null || skeletonTransform == null)
        {
            Initialize();
            return;
        }
        if (!FindBone(out var place)) return;
        var aside = offsetDependOnFlip && IsMirrored ? offset with { X = -offset.X } : offset;
        if (Transform.Parent == skeletonTransform) FollowAsChild(place, aside);
        else FollowInWorld(place, IsUpsideDown ? aside * new Vector3(-1, -1, 1) : aside);

        var scale = Transform.LocalScale;
        if (followSkeletonFlip) scale.X = MathF.Abs(scale.X) * (IsMirrored ? -1 : 1);
        if (followBoneScaleXY) (scale.X, scale.Y) = (Sign(scale.X) * place.scaleX, Sign(scale.Y) * place.scaleY);
        Transform.LocalScale = scale;
    }

    bool FindBone(out CustomAnimator.CustomBoneFloat place)
    {
        place = default;
        if (UsesBakedFrames)
        {
            bool rests = !customAnimator.initDone || colliderToCheck != null && !colliderToCheck.Enabled;
            return !rests && customAnimator.TryGetBoneData(boneName, out place);
        }
        if (bone is null)
        {
            if (boneName != "") TavikDebug.DebugLogWarning("No live bone to follow: " + boneName);
            return false;
        }
        place = new(bone.PlaceInSkeleton.X, bone.PlaceInSkeleton.Y, bone.AngleInSkeleton, bone.ScaleInSkeleton.X, bone.ScaleInSkeleton.Y);
        return true;
    }

    void FollowAsChild(CustomAnimator.CustomBoneFloat place, Vector3 aside)
    {
        if (followBonePosition)
            Transform.LocalPosition = new Vector3(place.x, place.y, 0) + aside with { Z = followZPosition ? aside.Z : Transform.LocalPosition.Z };
        if (followBoneRotation) Transform.LocalRotation = Angles.PlaneRotation(place.rotation + rotOffset);
        else Transform.Angle = skeletonTransform.Angle + RotationOffset;
    }

    float RotationOffset => offsetDependOnFlip ? Sign(Transform.LocalScale.X) * rotOffset : rotOffset;

    void FollowInWorld(CustomAnimator.CustomBoneFloat place, Vector3 aside)
    {
        if (followBonePosition)
        {
            var (from, to) = (Transform.Position, skeletonTransform.PointToWorld(new(place.x, place.y, 0)) + aside);
            if (!followZPosition) to.Z = from.Z;
            if (followSpeed != AtOnce) to = Blend(from, to, Clock.Delta * followSpeed);
            Transform.Position = to;
            CompensateRise(to.Y - from.Y);
        }
        // on a mirrored character, bones turn the other way
        float turn = !followBoneRotation ? RotationOffset : IsMirrored ? -place.rotation - rotOffset : place.rotation + rotOffset;
        Transform.WorldAngles = skeletonTransform.WorldAngles + new Vector3(0, 0, turn);
    }

    void CompensateRise(float risen)
    {
        if (!useRecalibrationWhenGroundedController || recalibrationWhenGroundedController is var body && body == null) return;
        if (body.IsGrounded && !(UsesBakedFrames && body.Slide)) body.Transform.Position -= new Vector3(0, risen, 0);
    }
}
