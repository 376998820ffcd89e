namespace Brondelix.Engine;

/// The current pose of a skeleton: where its bones are and what its slots show.
/// Code may change bones and slots at any time; the next read returns the result.
public class SkeletonPose
{
    public readonly Skeleton Skeleton;
    public Color Color = Color.White;              // multiplies all slots

    readonly LiveBone[] bones;
    readonly LiveSlot[] slots;
    readonly LiveSlot[] drawOrder;
    Skin? skin;
    bool isSolved;

    public SkeletonPose(Skeleton skeleton)
    {
        Skeleton = skeleton;
        skin = skeleton.skins.Count > 0 ? skeleton.skins[0] : null;
        bones = new LiveBone[skeleton.bones.Count];
        for (int i = 0; i < bones.Length; i++)
        {
            var data = skeleton.bones[i];
            bones[i] = new(this, data, data.parent < 0 ? null : bones[data.parent]);
        }
        slots = new LiveSlot[skeleton.slots.Count];
        for (int i = 0; i < slots.Length; i++) slots[i] = new(this, skeleton.slots[i], bones[skeleton.slots[i].bone], i);
        drawOrder = [.. slots];
        Reset();
    }

    /// The pose of the live skeleton that this object shows, if any.
    internal static SkeletonPose? On(SceneObject owner) => owner.Get<IPosed>() is { } shown ? shown.Pose : null;

    /// Rises whenever a bone or slot changes: compare it to skip work that depends on the pose. Changing `Color` doesn't raise it.
    public int Version { get; private set; }

    public ReadOnlySpan<LiveBone> Bones => bones;
    public ReadOnlySpan<LiveSlot> Slots => slots;

    /// The chosen skin's name. Setting an unknown name changes nothing.
    public string Skin
    {
        get => skin?.name ?? "";
        set
        {
            if (Skeleton.FindSkin(value) is not { } found || found == skin) return;
            skin = found;
            foreach (var slot in slots) slot.Refresh();
        }
    }

    /// The slots from back to front.
    public ReadOnlySpan<LiveSlot> DrawOrder
    {
        get
        {
            for (int i = 1; i < drawOrder.Length; i++)         // the slots are mostly in order already
            {
                var slot = drawOrder[i];
                int at = i;
                for (; at > 0 && drawOrder[at - 1].IsInFrontOf(slot); at--) drawOrder[at] = drawOrder[at - 1];
                drawOrder[at] = slot;
            }
            return drawOrder;
        }
    }

    internal Attachment? FindAttachment(string slot, string name) => Skeleton.FindAttachment(skin, slot, name);

    public LiveBone? FindBone(string name)
    {
        foreach (var bone in bones)
            if (bone.Definition.name == name) return bone;
        return null;
    }

    public LiveSlot? FindSlot(string name)
    {
        foreach (var slot in slots)
            if (slot.Definition.name == name) return slot;
        return null;
    }

    /// Returns all bones and slots to the setup pose.
    public void Reset()
    {
        ResetBones();
        ResetSlots();
    }

    public void ResetBones()
    {
        foreach (var bone in bones) bone.Reset();
        Changed();
    }

    public void ResetSlots()
    {
        foreach (var slot in slots) slot.Reset();
        Changed();
    }

    /// Poses the skeleton as the clip has it at this time.
    public void Apply(Clip clip, float time)
    {
        foreach (var track in clip.tracks)
        {
            var value = track.kind == TrackKind.SlotShow ? default : track.At(time, clip.length, clip.loops);
            switch (track.kind)
            {
                case TrackKind.BoneTurn or TrackKind.BoneMove or TrackKind.BoneScale: FindBone(track.target)?.Set(track.kind, value); break;
                case TrackKind.SlotTint when FindSlot(track.target) is { } slot: slot.Color = value; break;
                case TrackKind.SlotOrder when FindSlot(track.target) is { } slot: slot.Order = value.X; break;
                case TrackKind.SlotShow when FindSlot(track.target) is { } slot: slot.AttachmentName = track.NameAt(time); break;
            }
        }
    }

    internal void Changed()
    {
        isSolved = false;
        Version++;
    }

    internal void Solve()
    {
        if (isSolved) return;
        isSolved = true;
        foreach (var bone in bones) bone.Recompute();
    }
}
