namespace Brondelix.Engine;

/// How strongly each bone of a chain pulls at each point of a drawing that bends along it.
internal sealed class Bending
{
    record struct Point(int Bone, int Other, float OtherShare, Vector2 Place, Vector2 OtherPlace);

    readonly Point[] points;

    public Bending(SkeletonPose setup, Attachment attachment)
    {
        var skeleton = setup.Skeleton;
        var carrier = setup.FindSlot(attachment.slot)!.Bone;
        var chain = Array.ConvertAll(attachment.chain, name =>
            skeleton.bones.FindIndex(bone => bone.name == name) is >= 0 and var index ? index
            : throw new ArgumentException($"{skeleton.Name}: \"{attachment.name}\" bends along \"{name}\", which is no bone"));
        var joints = new Vector2[chain.Length + 1];
        for (int i = 0; i < chain.Length; i++) joints[i] = setup.Bones[chain[i]].PointToSkeleton(default);
        joints[^1] = setup.Bones[chain[^1]].PointToSkeleton(new(Math.Max(setup.Bones[chain[^1]].Definition.length, 1), 0));

        int columns = attachment.columns, rows = attachment.rows;
        points = new Point[(columns + 1) * (rows + 1)];
        for (int i = 0; i < points.Length; i++)
        {
            var share = new Vector2(i % (columns + 1) / (float)columns, i / (columns + 1) / (float)rows);
            points[i] = BindPoint(setup, chain, joints, carrier.PointToSkeleton(attachment.PointOnBone(share)));
        }
    }

    // Halfway along a bone, a point follows only that bone; at a joint, it follows both bones equally.
    static Point BindPoint(SkeletonPose setup, int[] chain, Vector2[] joints, Vector2 point)
    {
        int nearest = 0;
        float along = 0, least = float.MaxValue;
        for (int i = 0; i < chain.Length; i++)
        {
            var way = joints[i + 1] - joints[i];
            float t = Math.Clamp(Vector2.Dot(point - joints[i], way) / Math.Max(way.LengthSquared(), 1e-12f), 0, 1);
            float distance = (point - joints[i] - way * t).LengthSquared();
            if (distance >= least) continue;
            (nearest, along, least) = (i, t, distance);
        }
        int other = Math.Clamp(along < 0.5f ? nearest - 1 : nearest + 1, 0, chain.Length - 1);
        float far = MathF.Abs(along - 0.5f) * 2;
        return new(chain[nearest], chain[other], other == nearest ? 0 : far * far * (3 - 2 * far) / 2,
            setup.Bones[chain[nearest]].PointFromSkeleton(point), setup.Bones[chain[other]].PointFromSkeleton(point));
    }

    public Vector2 At(SkeletonPose pose, int index)
    {
        ref readonly var point = ref points[index];
        var place = pose.Bones[point.Bone].PointToSkeleton(point.Place);
        return point.OtherShare == 0 ? place
            : place + (pose.Bones[point.Other].PointToSkeleton(point.OtherPlace) - place) * point.OtherShare;
    }
}
