namespace Brondelix.Content.Puppets;

/// A motion as a puppet really performs it, frame by frame: its body follows the poses like a spring, and its cloth trails behind.
public class SimulatedMotion
{
    public const float FrameTime = 0.022222223f;        // seconds a frame, as in the baked frames of characters
    const int stepsPerFrame = 4;                        // steps in a frame, for springs and cloth

    public readonly Motion Motion;
    public readonly Puppet Puppet;
    public readonly List<MotionFrame> Frames = [];

    public record MotionFrame(float Time, JointTransform[] Joints, Pose Pose);

    readonly Follow[] springs;
    readonly float[] values = new float[Pose.Count], speeds = new float[Pose.Count], goals = new float[Pose.Count];

    public SimulatedMotion(Puppet puppet, Motion motion)
    {
        (Puppet, Motion, springs) = (puppet, motion, puppet.Springiness.ForPose(motion.Snappiness));
        foreach (var chain in puppet.Chains) chain.Rest();
        motion.PoseAt(0).Values.CopyTo(values);
        values.CopyTo(goals, 0);

        int count = motion.Loops ? (int)MathF.Round(motion.Length / FrameTime) : (int)(motion.Length / FrameTime) + 1;
        float step = motion.Loops ? motion.Length / (count * stepsPerFrame) : FrameTime / stepsPerFrame;
        // a loop first runs a few times, until its springs move in the same way each time; any other motion starts from stillness
        int early = motion.Loops ? Math.Max(3, (int)(3 / motion.Length)) * count * stepsPerFrame : stepsPerFrame * 20;
        for (int i = -early; i < count * stepsPerFrame; i++)
        {
            float time = motion.Loops ? i * step : Math.Max(0, i * step);
            var pose = PoseAt(time, step);
            puppet.ApplyPose(pose);
            var speed = motion.SpeedAt(time);
            foreach (var chain in puppet.Chains) chain.Step(step, -speed, i * step * WaveFrequency, pose.Billow, onGround: speed.Y == 0);
            if (i >= 0 && i % stepsPerFrame == 0)
                Frames.Add(new(i * step, [.. puppet.Joints.Select(joint => joint.CurrentTransform)], pose));
        }
    }

    /// How often a second the cloth waves: faster in a stronger wind, and a whole number of times in a loop.
    float WaveFrequency
    {
        get
        {
            float waves = 1.6f + Motion.SpeedAt(0).Length() / 450;
            return Motion.Loops ? MathF.Max(1, MathF.Round(waves * Motion.Length)) / Motion.Length : waves;
        }
    }

    /// The pose that the body has really reached, on its way to the pose of the motion.
    Pose PoseAt(float time, float step)
    {
        var goal = Motion.PoseAt(time);
        bool flips = time >= Motion.FlipTime && time < Motion.FlipTime + step;
        for (int i = 0; i < values.Length; i++)
            if (flips) (values[i], speeds[i]) = (goal.Values[i], 0);
            else springs[i].Step(step, goal.Values[i], goals[i], ref values[i], ref speeds[i]);
        if (flips)
            foreach (var chain in Puppet.Chains) chain.Mirror();
        goal.Values.CopyTo(goals);
        return new(values, goal) { Time = time, Period = Motion.Loops ? Motion.Length : 0 };
    }

    /// Returns the simulated motion as a clip of the puppet's skeleton.
    public SkeletonClip ToClip()
    {
        var clip = Motion.WriteInto(new SkeletonClip(Motion.Name, Motion.Length, Motion.Loops), Puppet.DrawingScale);
        foreach (var joint in Puppet.Joints) Write(clip, joint);
        if (Motion.IsMirrored) clip.Scale("root", (0, -1, 1));
        if (Motion.TravelPath.Count > 0) clip.Move("TavikBox", [.. Motion.TravelPath]);
        if (Frames.Any(picture => ScaleOf(picture.Pose) != Vector2.One))
            clip.Scale(Puppet.WholeFigureBone, [.. Frames.Select(picture => new PointKey(picture.Time, ScaleOf(picture.Pose), Ease.Hold))]);
        foreach (var part in Puppet.Parts.Where(part => !part.IsDetachable)) Write(clip, part);
        Smearing.Write(Motion, clip, Puppet.DrawingScale);
        return clip;
    }

    static Vector2 ScaleOf(Pose pose) => new Vector2(Width(pose.Turn) * (1 + 0.7f * pose.Squash), 1 - pose.Squash) * (1 - pose.Small);

    // a flat figure that turns round never gets quite as thin as paper
    static float Width(float turn)
    {
        float seen = MathF.Cos(turn * Angles.ToRadians);
        return MathF.CopySign(0.65f + 0.35f * MathF.Abs(seen), seen);
    }

    void Write(SkeletonClip clip, Joint joint)
    {
        var setup = joint.InParent(joint.TransformAtRest, joint.Parent?.TransformAtRest ?? default);
        var turns = new Key[Frames.Count];
        var moves = new PointKey[Frames.Count];
        var scales = new PointKey[Frames.Count];
        float turn = 0;
        for (int i = 0; i < Frames.Count; i++)
        {
            var (time, joints, _) = Frames[i];
            var now = joint.InParent(joints[joint.Index], joint.Parent == null ? default : joints[joint.Parent.Index]);
            turn += Angles.ShortestTurn(setup.Turn + turn, now.Turn);   // the short way round from frame to frame
            turns[i] = new(time, turn, Ease.Linear);
            moves[i] = new(time, now.Spot - setup.Spot, Ease.Linear);
            scales[i] = new(time, now.Scale, Ease.Linear);
        }
        if (turns.Any(key => MathF.Abs(key.Value) > 0.01f)) clip.Turn(joint.Name, turns);
        if (moves.Any(key => key.Value.LengthSquared() > 0.001f)) clip.Move(joint.Name, moves);
        if (scales.Any(key => (key.Value - Vector2.One).LengthSquared() > 1e-6f)) clip.Scale(joint.Name, scales);
    }

    void Write(SkeletonClip clip, Part part)
    {
        var shown = Changes(pose => Puppet.DrawingOf(part, pose) ?? "");
        if (shown.Count > 1 || shown[0].value != part.Drawings[0]) clip.Show(part.Name, [.. shown.Select(change => new NameKey(change.time, change.value))]);
        var order = Changes(pose => Puppet.OrderOf(part, pose));
        if (order.Count > 1 || order[0].value != part.Order) clip.Order(part.Name, [.. order.Select(change => new Key(change.time, change.value))]);
    }

    List<(float time, T value)> Changes<T>(Func<Pose, T> of)
    {
        var changes = new List<(float time, T value)>();
        foreach (var picture in Frames)
            if (of(picture.Pose) is var value && (changes.Count == 0 || !value.Equals(changes[^1].value))) changes.Add((picture.Time, value));
        return changes;
    }
}
