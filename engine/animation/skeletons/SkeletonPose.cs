namespace Brondelix.Engine;

/// A skeleton as it stands now: where its bones are and what its slots show.
/// Places are in the skeleton's own space, in game units.
public class SkeletonPose
{
    public readonly Skeleton Skeleton;
    public Color Color = Color.White;

    public SkeletonPose(Skeleton skeleton) => Skeleton = skeleton;

    public LiveBone[] Bones => throw new NotImplementedException();
    public LiveSlot[] Slots => throw new NotImplementedException();

    /// The skin by its name; an unknown one changes nothing.
    public string Skin { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public LiveBone? FindBone(string name) => throw new NotImplementedException();
    public LiveSlot? FindSlot(string name) => throw new NotImplementedException();

    /// Back to the setup pose, slots included.
    public void Reset() => throw new NotImplementedException();

    /// Lays a clip over the pose, as it stands at that time. Call `Solve` after the last one.
    public void Apply(Clip clip, float time, float share = 1) => throw new NotImplementedException();

    /// Works out where every bone is, reaches included.
    public void Solve() => throw new NotImplementedException();
}

/// A bone of a live skeleton. What a clip doesn't move stays as code sets it until the next reset.
public class LiveBone
{
    public Bone Data = null!;
    public Vector2 Place, Scale;                   // drawing units, in the parent's space
    public float Angle;
    public Vector2 WorldPlace, WorldScale;         // in the skeleton's space, game units
    public float WorldAngle;                       // degrees
}

/// A slot of a live skeleton.
public class LiveSlot
{
    public Slot Data = null!;
    public Color Color;
    public float Order;
    public string Shown = "";                      // the attachment's name; empty for none
}
