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
    public Bone AddBone(string name, string? parent = null, float x = 0, float y = 0, float angle = 0, float length = 0)
    {
        var bone = new Bone { name = name, parent = parent is null ? -1 : IndexOf(parent), place = new(x, y), angle = angle, length = length };
        bones.Add(bone);
        return bone;
    }

    /// A place for drawings on a bone. The order goes from back to front; equal ones keep the order of adding.
    public Slot AddSlot(string name, string bone, float order = 0)
    {
        var slot = new Slot { name = name, bone = IndexOf(bone), order = order };
        slots.Add(slot);
        return slot;
    }

    /// A drawing that the slot can show; the first one is shown in the setup pose. The pivot lies on the bone
    /// and is given, like the size, as in the drawing's own file: from its upper left corner, y down.
    public Attachment AddDrawing(string slot, string art, Vector2 size, Vector2 pivot, string? name = null, string? skin = null)
    {
        var attachment = new Attachment { slot = slot, name = name ?? art, art = art, size = size, pivot = pivot };
        var place = FindSlot(slot) ?? throw new ArgumentException($"{Name}: no slot \"{slot}\"");
        if (place.shown == "") place.shown = attachment.name;
        SkinNamed(skin ?? (skins.Count > 0 ? skins[0].name : "Default")).attachments.Add(attachment);
        return attachment;
    }

    Skin SkinNamed(string name)
    {
        if (FindSkin(name) is { } found) return found;
        var skin = new Skin { name = name };
        skins.Add(skin);
        return skin;
    }

    /// Two bones that bend so that the end bone, like a foot, stays on a goal: a bone of the reach's own name,
    /// made where the end stands in the setup pose. They bend to the side to which they bend there.
    public Reach AddReach(string name, string upper, string lower, string end)
    {
        int tip = IndexOf(end);
        var pose = new SkeletonPose(this);
        var stands = pose.Bones[tip];
        AddBone(name, null, stands.WorldPlace.X / unit, stands.WorldPlace.Y / unit, stands.WorldAngle);
        Vector2 joint = pose.FindBone(lower)!.WorldPlace, first = joint - pose.FindBone(upper)!.WorldPlace, second = stands.WorldPlace - joint;
        var reach = new Reach
        {
            name = name,
            upper = IndexOf(upper),
            lower = IndexOf(lower),
            end = tip,
            goal = bones.Count - 1,
            bendsBack = first.X * second.Y < first.Y * second.X,
        };
        reaches.Add(reach);
        return reach;
    }

    public SkeletonClip AddClip(string name, float length, bool loops = false)
    {
        var clip = new SkeletonClip(name, length, loops);
        clips.Add(clip);
        return clip;
    }

    /// What bends is worked out now, not when it is first seen in play.
    public override void OnLoaded()
    {
        SkeletonPose? setup = null;
        foreach (var skin in skins)
            foreach (var attachment in skin.attachments)
                if (attachment.chain.Length > 0) attachment.Bending ??= new(setup ??= Bending.SetupOf(this), attachment);
    }

    int IndexOf(string bone)
    {
        int index = bones.FindIndex(b => b.name == bone);
        return index >= 0 ? index : throw new ArgumentException($"{Name}: no bone \"{bone}\" yet");
    }

    public Bone? FindBone(string name) => bones.Find(bone => bone.name == name);
    public Slot? FindSlot(string name) => slots.Find(slot => slot.name == name);
    public Skin? FindSkin(string name) => skins.Find(skin => skin.name == name);
    public SkeletonClip? FindClip(string name) => clips.Find(clip => clip.Name == name);

    /// What a slot shows under a name; the first skin helps out.
    internal Attachment? FindAttachment(Skin? skin, string slot, string name)
    {
        if (name == "") return null;
        return In(skin, slot, name) ?? (skins.Count > 0 ? In(skins[0], slot, name) : null);
    }

    static Attachment? In(Skin? skin, string slot, string name)
    {
        if (skin is null) return null;
        foreach (var attachment in skin.attachments)
            if (attachment.name == name && attachment.slot == slot) return attachment;
        return null;
    }
}
