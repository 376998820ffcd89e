namespace Brondelix.Engine;

/// What a track moves. Bones are moved away from their setup pose, objects to the given values.
public enum TrackKind
{
    BoneTurn, BoneMove, BoneScale, SlotTint, SlotShow, SlotOrder, Reach, ReachBend,
    Place, Turn, Scale, Tint, Switch, Field,
}

/// The keys of one moving thing in a clip.
public class Track
{
    public TrackKind kind;
    public string target = "";                         // a bone, a slot, a reach, or the path of an object
    public string member = "";                         // of a field: "Type.member"
    public float[] times = [];
    public float[] values = [];                        // as many for each key as the kind has parts
    public Ease[] eases = [];
    public string[] names = [];                        // in place of values, for attachments
}
