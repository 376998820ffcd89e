namespace Brondelix.Engine;

/// The bones, drawings and clips of a figure. All lengths are in the units of its drawings, y up, angles from +x toward +y.
public class Skeleton : Asset
{
    public float unit = 1;                         // how long one unit of the drawings is in the game
    public List<Bone> bones = new();               // parents before their children
    public List<Slot> slots = new();
    public List<Skin> skins = new();               // the first serves wherever the chosen one has nothing
    public List<Reach> reaches = new();            // solved in this order
    public List<SkeletonClip> clips = new();

    /// A bone at a place of its parent. The length only matters to reaches and bending drawings.
    public Bone AddBone(string name, string? parent = null, float x = 0, float y = 0, float angle = 0, float length = 0) => throw new NotImplementedException();

    /// A place for drawings on a bone. The order goes from back to front; equal ones keep the order of adding.
    public Slot AddSlot(string name, string bone, float order = 0) => throw new NotImplementedException();

    /// A drawing that the slot can show; the first one is shown in the setup pose. The pivot lies on the bone
    /// and is given, like the size, as in the drawing's own file: from its upper left corner, y down.
    public Attachment AddDrawing(string slot, string art, Vector2 size, Vector2 pivot, string? name = null, string? skin = null) => throw new NotImplementedException();

    /// Two bones that bend so that the tip of the lower one reaches the goal bone, like a leg to a planted foot.
    public Reach AddReach(string name, string upper, string lower, string goal, bool bendsBack = false) => throw new NotImplementedException();

    public SkeletonClip AddClip(string name, float length, bool loops = false) => throw new NotImplementedException();

    public Bone? FindBone(string name) => bones.Find(bone => bone.name == name);
    public Slot? FindSlot(string name) => slots.Find(slot => slot.name == name);
    public Skin? FindSkin(string name) => skins.Find(skin => skin.name == name);
    public SkeletonClip? FindClip(string name) => clips.Find(clip => clip.Name == name);
}
