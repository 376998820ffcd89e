namespace Brondelix.Engine;

// When particles come out, and how they start.
public sealed partial class ParticleSystem
{
    float CycleLength => MathF.Max(duration, 0.01f);

    void EmitFor(float step)
    {
        if (delay > 0)
        {
            delay -= step;
            if (delay > 0) return;
            step = -delay;
        }
        float before = time;
        time += step;
        if (emits)
        {
            EmitSteadily(step, before);
            EmitBursts(before, MathF.Min(time, CycleLength));
        }
        lastPlace = Transform.Position;
        if (time < CycleLength) return;
        if (loops)
        {
            time %= CycleLength;
            if (emits) EmitBursts(0, time);
            return;
        }
        time = CycleLength;
        if (count == 0) state = State.Stopped;
    }

    void EmitSteadily(float step, float before)
    {
        if (before >= CycleLength) return;
        float share = before / CycleLength;
        owedByTime += rate.At(share, dice.Float()) * step;
        owedByDistance += ratePerUnit.At(share, dice.Float()) * (Transform.Position - lastPlace).Length();
        int due = (int)owedByTime, dueByWay = (int)owedByDistance;
        owedByTime -= due;
        owedByDistance -= dueByWay;
        for (int i = 0; i < due + dueByWay; i++) Throw(step * (i + 0.5f) / (due + dueByWay), step);
    }

    void EmitBursts(float from, float to)
    {
        foreach (var burst in bursts)
            for (int i = 0; i < burst.Cycles; i++)
            {
                float at = burst.Time + i * burst.Interval;
                if (at >= from && at < to) Emit((int)burst.Count.At(at / CycleLength, dice.Float()));
            }
    }

    /// Throws out this many particles now.
    public void Emit(int number)
    {
        WakeUp();
        for (int i = 0; i < number; i++) Throw(0, 0);
        FitBounds();
    }

    // A particle that came out between two frames is already some time old, and started where the object was then.
    void Throw(float age, float step)
    {
        if (count >= limit) return;
        if (count == 0) origin = inWorldSpace ? Transform.Position : default;
        if (count == particles.Length) Array.Resize(ref particles, Math.Min(limit, Math.Max(16, count * 2)));
        float share = Math.Clamp(time / CycleLength, 0, 1);
        var (place, way) = PickStartInShape();
        float size = startSize.At(share, dice.Float());
        var flight = way * startSpeed.At(share, dice.Float());
        if (inWorldSpace)
        {
            ref readonly var matrix = ref Transform.Matrix;
            place = Vector3.Transform(place, matrix) - origin;
            if (step > 0) place += (lastPlace - Transform.Position) * (age / step);
            flight = Vector3.TransformNormal(flight, matrix);
            size *= MathF.Abs(Transform.WorldScale.Y);
        }
        particles[count++] = new()
        {
            Place = place + flight * age,
            Velocity = flight,
            Age = age,
            Life = MathF.Max(lifetime.At(share, dice.Float()), 0.001f),
            Size = size,
            Angle = startAngle.At(share, dice.Float()),
            AngularVelocity = angularVelocity.At(share, dice.Float()),
            Color = otherColor is { } other ? Numbers.Blend(startColor, other, dice.Float()) : startColor,
            RandomShare = dice.Float(),
        };
    }

    (Vector3 place, Vector3 way) PickStartInShape()
    {
        switch (shape)
        {
            case ParticleShape.Circle:
                var outward = Angles.ToDirection(dice.Float(0, 360));
                return ((outward * radius * MathF.Sqrt(dice.Float())).WithZ(0), outward.WithZ(0));
            case ParticleShape.Box:
                return (new Vector3(dice.Float(-0.5f, 0.5f), dice.Float(-0.5f, 0.5f), dice.Float(-0.5f, 0.5f)) * shapeSize, Vector3.UnitY);
            default:
                return (new(dice.Float(-radius, radius), 0, 0), Angles.ToDirection(90 + dice.Float(-angle, angle)).WithZ(0));
        }
    }
}
