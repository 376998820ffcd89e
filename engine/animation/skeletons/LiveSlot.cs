namespace Brondelix.Engine;

/// A slot of a live skeleton: the place on a bone that shows a drawing.
public class LiveSlot
{
    public readonly Slot Definition;
    public readonly LiveBone Bone;
    readonly SkeletonPose pose;
    readonly int index;
    Color color;
    float order;
    string attachmentName = "";

    internal LiveSlot(SkeletonPose pose, Slot data, LiveBone bone, int index) => (this.pose, Definition, Bone, this.index) = (pose, data, bone, index);

    public Color Color { get => color; set { color = value; pose.Changed(); } }

    /// Place in the drawing order: higher slots lie in front.
    public float Order { get => order; set { order = value; pose.Changed(); } }

    /// Whether this slot lies in front of the other one.
    internal bool IsInFrontOf(LiveSlot other) => order > other.order || order == other.order && index > other.index;

    /// The attachment's name; empty for none.
    public string AttachmentName
    {
        get => attachmentName;
        set
        {
            if (attachmentName == value) return;
            attachmentName = value;
            Refresh();
        }
    }

    public Attachment? Attachment { get; private set; }

    internal void Refresh()
    {
        Attachment = pose.FindAttachment(Definition.name, attachmentName);
        pose.Changed();
    }

    internal void Reset()
    {
        (color, order) = (Definition.color, Definition.order);
        AttachmentName = Definition.attachmentName;
    }
}
