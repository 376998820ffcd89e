namespace Brondelix.Content.Puppets;

/// What a puppet does over time: key poses with smooth movement between them, or a cycle worked out from its phase.
public class Motion(string name, float length, bool loops = false)
{
    record struct Key(float Time, Pose Pose);
    record struct SpeedKey(float Time, Vector2 Speed);

    public readonly string Name = name;
    public readonly float Length = length;
    public readonly bool Loops = loops;

    /// How fast the puppet must move so that its feet don't slide over the ground, in drawing units per second.
    public float WalkingSpeed { get; private set; }

    public readonly List<(float time, string method, string text)> Calls = [];

    /// Seconds until the puppet turns round, if it does. From then on, all its drawings are mirrored.
    public float FlipTime { get; private set; } = float.MaxValue;

    readonly List<Key> keys = [];
    readonly List<float> blinks = [];
    readonly List<SpeedKey> speedKeys = [];
    Func<float, Pose> cycle;

    public Motion At(float time, Pose pose)
    {
        keys.Add(new(time, pose));
        return this;
    }

    /// Works out the pose from the phase of the cycle, 0 to 1.
    public Motion Cycle(Func<float, Pose> pose)
    {
        cycle = pose;
        return this;
    }

    /// How many times quicker than usual the body follows its poses, for blows and turns that can't wait.
    public float Snappiness { get; private set; } = 1;

    public Motion WithSnappiness(float haste)
    {
        Snappiness = haste;
        return this;
    }

    public Motion Striding(float pace)
    {
        WalkingSpeed = pace;
        return Moving(0, pace, 0);
    }

    /// The puppet's speed through the air at this time, for its cloth. Drawing units per second, y up.
    /// Between two such times, the speed changes evenly.
    public Motion Moving(float time, float x, float y)
    {
        speedKeys.Add(new(time, new(x, y)));
        return this;
    }

    /// Moves the character itself, if the game lets it: `x` and `y` are where it has got to by this time, in drawing units.
    public Motion Travel(float time, float x, float y)
    {
        TravelPath.Add((time, x, y, Ease.Linear));
        return this;
    }

    public readonly List<PointKey> TravelPath = [];

    /// Draws the puppet the other way round, for motions with its back to a wall.
    public Motion Mirrored()
    {
        IsMirrored = true;
        return this;
    }

    public bool IsMirrored { get; private set; }

    /// Turns round: the pose just before and the mirrored one just after should look alike.
    public Motion Flip(float time)
    {
        FlipTime = time;
        return Call(time, "FlipCharacter");
    }

    public Motion Blink(params ReadOnlySpan<float> times)
    {
        blinks.AddRange(times);
        return this;
    }

    public Motion Call(float time, string method, string text = null)
    {
        Calls.Add((time, method, text));
        return this;
    }

    /// Writes the motion's pace and its calls into a clip.
    public T WriteInto<T>(T clip, float unit) where T : Clip
    {
        clip.walkingSpeed = WalkingSpeed * unit;
        foreach (var (time, method, text) in Calls)
            if (text == null) clip.Call(time, method);
            else clip.Call(time, method, text);
        return clip;
    }

    public readonly List<(float time, Smear smear)> Smears = [];

    /// Shows the path of a movement that is too quick to see.
    public Motion Smearing(float time, Smear smear)
    {
        Smears.Add((time, smear));
        return this;
    }

    /// Where its blow lands, in drawing units.
    public Rect? HitBox { get; private set; }

    /// Adds a smear that hurts everything it touches, and everything between it and the body.
    public Motion Hitting(float time, Smear smear)
    {
        HitBox ??= smear.HitBox;
        return Smearing(time, smear).Call(time, "AttackColOn").Call(MathF.Min(time + smear.Duration * 0.8f, Length), "AttackColOff");
    }

    /// Sets the area in which the motion hurts, in drawing units. The foe's state must switch the attack on and off.
    public Motion HittingArea(float x, float y, float width, float height)
    {
        HitBox = new(new(x, y), new(width, height));
        return this;
    }

    public bool HasPoses => cycle != null || keys.Count > 0;

    public bool HasSign(string sign) => keys.Exists(key => key.Pose.Sign == sign);

    /// Returns a copy of the motion without signs over the puppet's head.
    public Motion WithoutSign(string name)
    {
        var copy = new Motion(name, Length, Loops) { WalkingSpeed = WalkingSpeed, FlipTime = FlipTime, Snappiness = Snappiness, IsMirrored = IsMirrored, HitBox = HitBox };
        copy.Calls.AddRange(Calls);
        copy.keys.AddRange(keys.Select(key => key with { Pose = key.Pose with { Sign = null } }));
        copy.blinks.AddRange(blinks);
        copy.speedKeys.AddRange(speedKeys);
        copy.TravelPath.AddRange(TravelPath);
        copy.Smears.AddRange(Smears);
        return copy;
    }

    public Vector2 SpeedAt(float time)
    {
        if (speedKeys.Count == 0) return default;
        int next = speedKeys.FindIndex(a => a.Time > time);
        if (next <= 0) return next == 0 ? speedKeys[0].Speed : speedKeys[^1].Speed;
        var (from, to) = (speedKeys[next - 1], speedKeys[next]);
        return Vector2.Lerp(from.Speed, to.Speed, (time - from.Time) / (to.Time - from.Time));
    }

    public Pose PoseAt(float time)
    {
        if (Loops) time = (time % Length + Length) % Length;
        var pose = Interpolate(time);
        foreach (float blink in blinks)
            if (time >= blink && time < blink + 0.09f) return pose with { Eyes = "eye-closed" };
        return pose;
    }

    Pose Interpolate(float time)
    {
        if (cycle != null) return cycle(time / Length);
        int i = keys.FindLastIndex(key => key.Time <= time);
        if (!Loops && (i < 0 || i == keys.Count - 1)) return keys[Math.Max(i, 0)].Pose;
        Key a = KeyAt(i), b = KeyAt(i + 1), before = KeyAt(i - 1), after = KeyAt(i + 2);
        if (IsCut(a.Time, b.Time)) return a.Pose;
        if (IsCut(before.Time, a.Time)) before = a with { Time = a.Time - 1 };
        if (IsCut(b.Time, after.Time)) after = b with { Time = b.Time + 1 };
        Span<float> values = stackalloc float[Pose.Count];
        float span = b.Time - a.Time, share = (time - a.Time) / span;
        for (int v = 0; v < values.Length; v++)
        {
            float from = a.Pose.Values[v], to = b.Pose.Values[v];
            float start = Slope(from - before.Pose.Values[v], a.Time - before.Time, to - from, span);
            float end = Slope(to - from, span, after.Pose.Values[v] - to, after.Time - b.Time);
            values[v] = Hermite(from, to, start * span, end * span, share);
        }
        return new(values, a.Pose);
    }

    // a turn interrupts the smooth movement, because everything is mirrored there
    bool IsCut(float from, float to) => from < FlipTime && to >= FlipTime;

    // Also returns keys before the first one and after the last one.
    // In a loop, they come from its other passes; otherwise, they repeat the first or the last pose.
    Key KeyAt(int i)
    {
        if (!Loops) return i < 0 ? new(keys[0].Time - 1, keys[0].Pose) : i >= keys.Count ? new(keys[^1].Time + 1, keys[^1].Pose) : keys[i];
        int pass = (int)MathF.Floor(i / (float)keys.Count);
        var key = keys[i - pass * keys.Count];
        return key with { Time = key.Time + pass * Length };
    }

    // the slope at a key. It is 0 where the value turns back, so that the curve never goes beyond the key
    static float Slope(float rise1, float run1, float rise2, float run2)
    {
        if (run1 <= 0 || run2 <= 0 || rise1 * rise2 <= 0) return 0;
        float w1 = 2 * run2 + run1, w2 = run2 + 2 * run1;
        return (w1 + w2) / (w1 * run1 / rise1 + w2 * run2 / rise2);
    }

    static float Hermite(float a, float b, float start, float end, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return a * (2 * t3 - 3 * t2 + 1) + b * (3 * t2 - 2 * t3) + start * (t3 - 2 * t2 + t) + end * (t3 - t2);
    }
}
