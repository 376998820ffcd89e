namespace Brondelix.Engine;

/// Ties an object to a bone of a live skeleton: the object follows the bone, or the bone follows the object.
public class BoneObject : Behaviour
{
    public SkeletonRenderer? skeleton;                 // if empty, the nearest one above this object in the hierarchy
    public string bone = "";
    public bool leadsBone;                             // the bone follows the object
    public bool turns = true, scales;
    public float weight = 1;                           // how far the bone follows the object, 0 to 1

    /// Makes an object with a `BoneObject` for every bone, named and nested like the bones. To move a bone by code, find its object and set `leadsBone`.
    public static Transform MakeAll(SkeletonRenderer skeleton)
    {
        var root = new SceneObject("Bones", skeleton.Transform).Transform;
        if (skeleton.Pose is not { } pose) return root;
        var made = new Dictionary<LiveBone, Transform>();
        foreach (var bone in pose.Bones)
        {
            var tied = new SceneObject(bone.Definition.name, bone.Parent is null ? root : made[bone.Parent]).Add<BoneObject>();
            (tied.skeleton, tied.bone) = (skeleton, bone.Definition.name);
            made[bone] = tied.Transform;
        }
        return root;
    }

    public LiveBone? Bone
    {
        get
        {
            if (skeleton == null) skeleton = GetAbove<SkeletonRenderer>();
            return skeleton == null ? null : skeleton.Pose?.FindBone(bone);
        }
    }

    public override void OnAnimated()
    {
        if (!leadsBone || Bone is not { } led) return;
        led.MoveTo(Numbers.Blend(led.PlaceInSkeleton, skeleton!.Transform.PointToLocal(Transform.Position).Flat(), weight));
        if (turns) led.Angle += weight * Angles.ShortestTurn(led.AngleInSkeleton, Angles.OfDirection(skeleton.Transform.VectorToLocal(Transform.VectorToWorld(Vector3.UnitX)).Flat()));
    }

    public override void OnLateFrame()
    {
        if (leadsBone || Bone is not { } followed) return;
        var at = followed.PlaceInSkeleton;
        var home = skeleton!.Transform;
        Transform.Position = home.PointToWorld(new(at, 0));
        if (turns)
        {
            var way = home.DirectionToWorld(new(Angles.ToDirection(followed.AngleInSkeleton), 0)).Flat();
            Transform.Angle = Angles.OfDirection(way * Numbers.Sign(Transform.WorldScale.X));
        }
        if (scales) Transform.LocalScale = new(followed.ScaleInSkeleton, Transform.LocalScale.Z);
    }
}
