namespace Brondelix.Engine;

/// Blends all clips that play on an object and moves its parts accordingly.
internal sealed class ClipMixer(SceneObject owner, bool givesBack)
{
    record struct Key(TrackKind Kind, string Target, string Member);

    readonly Dictionary<Key, Moving?> found = new();
    readonly Dictionary<Clip, Moving?[]> bound = new();
    readonly List<Moving> all = new();
    SkeletonPose? pose;

    public void Add(Clip clip, float passes, float share)
    {
        if (clip.tracks.Count == 0 || share <= 0) return;
        if (SkeletonPose.On(owner) != pose) ForgetSkeleton();
        if (!bound.TryGetValue(clip, out var moved)) bound.Add(clip, moved = Bind(clip));
        float time = clip.TimeAt(passes);
        for (int i = 0; i < moved.Length; i++) moved[i]?.Add(clip.tracks[i], clip, time, share);
    }

    public void EndLayer(float weight)
    {
        foreach (var moving in all) moving.EndLayer(weight);
    }

    public void Finish()
    {
        foreach (var moving in all) moving.Finish(givesBack);
    }

    // Starts over when the object shows another skeleton.
    void ForgetSkeleton()
    {
        pose = SkeletonPose.On(owner);
        found.Clear();
        bound.Clear();
        all.Clear();
    }

    Moving?[] Bind(Clip clip)
    {
        var moved = new Moving?[clip.tracks.Count];
        found.EnsureCapacity(found.Count + moved.Length);
        all.EnsureCapacity(all.Count + moved.Length);
        for (int i = 0; i < moved.Length; i++)
        {
            var track = clip.tracks[i];
            var key = new Key(track.kind, track.target, track.member);
            if (!found.TryGetValue(key, out moved[i]))
            {
                found.Add(key, moved[i] = Find(track));
                if (moved[i] is { } fresh) all.Add(fresh);
            }
        }
        return moved;
    }

    Moving? Find(Track track)
    {
        if (track.kind <= TrackKind.SlotOrder) return pose is null ? null : FindInSkeleton(track, pose);
        if (owner.Transform.Find(track.target) is not { } target) return null;
        return track.kind switch
        {
            TrackKind.Field or TrackKind.ColorField => MovingField.Find(target.Object, track.member),
            TrackKind.Tint => MovingField.FindColor(target.Object),
            _ => new MovingObject(target, track.kind),
        };
    }

    static Moving? FindInSkeleton(Track track, SkeletonPose pose)
    {
        if (track.kind is TrackKind.SlotTint or TrackKind.SlotShow or TrackKind.SlotOrder)
            return pose.FindSlot(track.target) is { } slot ? new MovingSlot(slot, track.kind) : null;
        return pose.FindBone(track.target) is { } bone ? new MovingBone(bone, track.kind) : null;
    }
}
