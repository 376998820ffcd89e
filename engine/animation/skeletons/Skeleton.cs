namespace Brondelix.Engine;

/// The bones, drawings and clips of a character. Lengths are in drawing units, y up; angles go from +x toward +y.
public class Skeleton : Asset
{
    public float drawingScale = 1;                 // game units in one drawing unit
    public List<Bone> bones = new();               // parents before their children
    public List<Slot> slots = new();
    public List<Skin> skins = new();               // the first one fills in where the chosen skin has no drawing
    public List<SkeletonClip> clips = new();

    /// Adds a bone at a place in its parent's space. `length` only matters if a drawing bends along the bone.
    public Bone AddBone(string name, string? parent = null, float x = 0, float y = 0, float angle = 0, float length = 0)
    {
        var bone = new Bone { name = name, parent = parent is null ? -1 : IndexOf(parent), place = new(x, y), angle = angle, length = length };
        bones.Add(bone);
        return bone;
    }

    /// Adds a place for drawings on a bone. Slots with a higher order lie in front. Of slots with the same order, the one added last lies in front.
    public Slot AddSlot(string name, string bone, float order = 0)
    {
        var slot = new Slot { name = name, bone = IndexOf(bone), order = order };
        slots.Add(slot);
        return slot;
    }

    /// Adds a drawing that the slot can show. The setup pose shows the slot's first one. `pivot` is the point of the drawing that lies on the bone.
    /// `size` and `pivot` are in the units of the drawing's own file. The pivot counts from the upper left corner, y down.
    public Attachment AddDrawing(string slot, string art, Vector2 size, Vector2 pivot, string? name = null, string? skin = null)
    {
        var attachment = new Attachment { slot = slot, name = name ?? art, art = art, size = size, pivot = pivot };
        var place = FindSlot(slot) ?? throw new ArgumentException($"{Name}: no slot \"{slot}\"");
        if (place.attachmentName == "") place.attachmentName = attachment.name;
        GetOrAddSkin(skin ?? (skins.Count > 0 ? skins[0].name : "Default")).attachments.Add(attachment);
        return attachment;
    }

    Skin GetOrAddSkin(string name)
    {
        if (FindSkin(name) is { } found) return found;
        var skin = new Skin { name = name };
        skins.Add(skin);
        return skin;
    }

    public SkeletonClip AddClip(string name, float length, bool loops = false)
    {
        var clip = new SkeletonClip(name, length, loops);
        clips.Add(clip);
        return clip;
    }

    /// Prepares bending drawings while loading, so that play doesn't stutter when one first appears.
    public override void OnLoaded()
    {
        SkeletonPose? setup = null;
        foreach (var skin in skins)
            foreach (var attachment in skin.attachments)
                if (attachment.chain.Length > 0) attachment.Bending ??= new(setup ??= new(this), attachment);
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

    /// Returns the slot's attachment with this name, from the first skin if the chosen one has none.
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
