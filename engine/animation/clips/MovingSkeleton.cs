namespace Brondelix.Engine;

/// A bone's turn, place or scale, added to the setup pose.
internal sealed class MovingBone(LiveBone bone, TrackKind kind) : Moving
{
    protected override Vector4 Read() => kind == TrackKind.BoneScale ? new(1, 1, 0, 0) : default;
    protected override void Write(Vector4 value) => bone.Set(kind, value);
}

/// A slot's colour, order or attachment.
internal sealed class MovingSlot(LiveSlot slot, TrackKind kind) : Moving
{
    readonly List<string> names = [slot.Definition.attachmentName]; // clips pass attachments on as numbers: their places in this list

    protected override bool CannotBlend => kind != TrackKind.SlotTint;

    protected override Vector4 Read() => kind switch
    {
        TrackKind.SlotTint => slot.Definition.color,
        TrackKind.SlotOrder => new(slot.Definition.order, 0, 0, 0),
        _ => default,
    };

    public override void Add(Track track, Clip clip, float time, float share)
    {
        if (kind == TrackKind.SlotShow) Add(new Vector4(IndexOf(track.NameAt(time)), 0, 0, 0), share);
        else base.Add(track, clip, time, share);
    }

    int IndexOf(string name)
    {
        int at = names.IndexOf(name);
        if (at >= 0) return at;
        names.Add(name);
        return names.Count - 1;
    }

    protected override void Write(Vector4 value)
    {
        if (kind == TrackKind.SlotTint) slot.Color = value;
        else if (kind == TrackKind.SlotOrder) slot.Order = value.X;
        else slot.AttachmentName = names[(int)value.X];
    }
}
