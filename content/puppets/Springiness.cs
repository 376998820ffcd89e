namespace Brondelix.Content.Puppets;

/// How a part of the body follows its pose: like a spring that swings `Frequency` times a second.
/// With damping 1 it arrives softly; below 1 it shoots past the goal and settles. With an `InitialResponse` below 0, it first moves the other way.
public record struct Follow(float Frequency, float Damping = 0.7f, float InitialResponse = 0)
{
    public readonly void Step(float seconds, float goal, float before, ref float value, ref float speed)
    {
        if (Frequency <= 0)
        {
            value = goal;
            return;
        }
        float k1 = Damping / (MathF.PI * Frequency), k2 = 1 / MathF.Pow(MathF.Tau * Frequency, 2), k3 = InitialResponse * Damping / (MathF.Tau * Frequency);
        value += seconds * speed;
        speed += seconds * (goal + k3 * (goal - before) / seconds - value - k1 * speed) / k2;
    }
}

/// How springily each part of a body follows its poses. It makes two puppets move differently through the same poses.
public record Springiness(Follow Body, Follow Head, Follow Arms, Follow Hands, Follow Tool)
{
    const float MaxFrequency = 18;  // swings a second: with a quicker spring, each step would overshoot more than the last

    /// Returns how the body follows each value of a pose. Feet and hips go exactly where the pose has them, or they would slide.
    public Follow[] ForPose(float haste)
    {
        var follows = new Follow[Pose.Count];
        follows.AsSpan(Pose.FirstIndexes.Body, 4).Fill(Body);
        follows.AsSpan(Pose.FirstIndexes.Head, 5).Fill(Head);
        foreach (int arm in new[] { Pose.FirstIndexes.NearArm, Pose.FirstIndexes.FarArm })
        {
            follows[arm] = Arms;
            follows[arm + 1] = Arms with { Frequency = Arms.Frequency * 0.85f };
            follows[arm + 2] = Hands;
        }
        follows[Pose.FirstIndexes.Tool] = follows[Pose.FirstIndexes.Open] = Tool;
        follows[Pose.FirstIndexes.Tail] = Hands;
        for (int i = 0; i < follows.Length; i++) follows[i].Frequency = MathF.Min(follows[i].Frequency * haste, MaxFrequency);
        return follows;
    }
}
