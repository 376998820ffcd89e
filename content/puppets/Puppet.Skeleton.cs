namespace Brondelix.Content.Puppets;

public abstract partial class Puppet
{
    /// How long a drawing unit is in the game: a hero is 6 to 8 units tall.
    public virtual float DrawingScale => 1 / 80f;

    /// The puppet as the game plays it, with all its motions. Parts that it can lose are left out, unless `whole` is set.
    public Skeleton MakeSkeleton(string name, bool whole = false)
    {
        var skeleton = new Skeleton { Name = name, drawingScale = DrawingScale };
        foreach (var joint in Joints)
        {
            var (place, angle, _) = joint.InParent(joint.TransformAtRest, joint.Parent?.TransformAtRest ?? default);
            skeleton.AddBone(joint.Name, joint.Parent?.Name, place.X, place.Y, angle, joint.Length).scalesWithParent = !joint.KeepsScale;
        }
        foreach (var part in Parts.Where(part => whole || !part.IsDetachable))
        {
            skeleton.AddSlot(part.Name, part.Bone.Name, part.Order);
            foreach (string drawing in part.Drawings) Hang(skeleton, part, drawing);
        }
        var motions = Motions.ToArray();
        if (Array.Find(motions, motion => !motion.HasPoses) is { } empty) throw new ContentException($"{name}'s motion \"{empty.Name}\" has no poses: add some with At or Cycle");
        SmearShape[] shapes = [.. motions.SelectMany(motion => motion.Smears).Select(each => each.smear.Shape).Distinct().Order()];
        if (shapes.Length > 0) Smearing.Prepare(skeleton, Folder, shapes);
        var clips = new SkeletonClip[motions.Length];
        Parallel.For(0, clips.Length, i => clips[i] = new SimulatedMotion((Puppet)Activator.CreateInstance(GetType()), motions[i]).ToClip()); // each clip needs a puppet of its own
        skeleton.clips.AddRange(clips);
        return skeleton;
    }

    void Hang(Skeleton skeleton, Part part, string drawing)
    {
        var cutout = CutoutOf(drawing);
        var attachment = skeleton.AddDrawing(part.Name, $"{Folder}/{drawing}", cutout.Size, cutout.Pivot, drawing);
        // bones of cloth point along the cloth, but the drawing keeps its own angle
        (attachment.place, attachment.angle) = (Geometry.Turned(part.Place, -part.Bone.Angle), part.Angle - part.Bone.Angle);
        attachment.area = cutout.Area;
        if (part.BendJoints.Length > 0) attachment.Bend(part.Columns, part.Rows, [.. part.BendJoints.Select(bone => bone.Name)]);
    }
}
