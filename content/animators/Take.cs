namespace Brondelix.Content.Figures;

/// A motion as a figure really does it, picture by picture: with its temper, its weight and its trailing cloth.
public class Take
{
    public const float PictureTime = 0.022222223f;      // as the frames of characters are baked
    const int parts = 4;                                 // of a picture, for springs and cloth

    public readonly Motion Motion;
    public readonly Figure Figure;
    public readonly List<Picture> Pictures = [];

    public record struct Bone(Vector2 Spot, float Turn, Vector2 Scale);
    public record Picture(Bone[] Bones, Pose Pose);

    readonly float[] values = new float[Pose.Count], speeds = new float[Pose.Count], goals = new float[Pose.Count];

    public Take(Figure figure, Motion motion)
    {
        (Figure, Motion) = (figure, motion);
        int count = motion.Loops ? (int)MathF.Round(motion.Length / PictureTime) : (int)(motion.Length / PictureTime) + 1;
        float step = motion.Loops ? motion.Length / (count * parts) : PictureTime / parts;
        foreach (var chain in figure.Chains) chain.Rest();
        motion.PoseAt(0).Values.CopyTo(values);
        values.CopyTo(goals, 0);
        var follows = figure.Temper.ForPose(motion.Haste);

        // cloth waves faster in a stronger wind, and a whole number of times in a loop
        float waves = 1.6f + motion.SpeedAt(0).Length() / 450;
        if (motion.Loops) waves = MathF.Max(1, MathF.Round(waves * motion.Length)) / motion.Length;

        // a loop is run in until its springs repeat; a single motion starts from stillness
        int early = motion.Loops ? Math.Max(3, (int)(3 / motion.Length)) * count * parts : parts * 20;
        for (int i = -early; i < count * parts; i++)
        {
            float time = motion.Loops ? i * step : Math.Max(0, i * step);
            var goal = motion.PoseAt(time);
            if (i > -early)
                for (int v = 0; v < values.Length; v++)
                    follows[v].Step(step, goal.Values[v], goals[v], ref values[v], ref speeds[v]);
            if (time >= motion.Flips && time < motion.Flips + step)
            {
                goal.Values.CopyTo(values);
                Array.Clear(speeds);
                foreach (var chain in figure.Chains) chain.Mirror();
            }
            goal.Values.CopyTo(goals);
            var pose = new Pose(values, goal);
            figure.Take(pose);
            foreach (var chain in figure.Chains) chain.Step(step, -motion.SpeedAt(time), i * step * waves, pose.Billow);
            if (i >= 0 && i % parts == 0)
                Pictures.Add(new([.. figure.Joints.Select(j => new Bone(j.Spot, j.Turn, j.Scale))], pose));
        }
    }

    /// Puts the figure back as it stands in one of the pictures.
    public void Show(int picture)
    {
        for (int i = 0; i < Figure.Joints.Count; i++)
        {
            var (joint, bone) = (Figure.Joints[i], Pictures[picture].Bones[i]);
            (joint.Spot, joint.Turn, joint.Scale) = (bone.Spot, bone.Turn, bone.Scale);
        }
    }
}
