namespace Brondelix.Engine;

// When particles come out, and how they start.
public sealed partial class ParticleSystem
{
    float Round => MathF.Max(duration, 0.01f);

    void ThrowOut(float step)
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
            ThrowSteadily(step, before);
            ThrowBursts(before, MathF.Min(time, Round));
        }
        lastPlace = Transform.Position;
        if (time < Round) return;
        if (loops)
        {
            time %= Round;
            if (emits) ThrowBursts(0, time);
            return;
        }
        time = Round;
        if (count == 0) state = State.Stopped;
    }

    void ThrowSteadily(float step, float before)
    {
        if (before >= Round) return;
        float share = before / Round;
        owed += rate.At(share, dice.Float()) * step;
        owedByWay += ratePerUnit.At(share, dice.Float()) * (Transform.Position - lastPlace).Length();
        int due = (int)owed, dueByWay = (int)owedByWay;
        owed -= due;
        owedByWay -= dueByWay;
        for (int i = 0; i < due + dueByWay; i++) Throw(step * (i + 0.5f) / (due + dueByWay), step);
    }

    void ThrowBursts(float from, float to)
    {
        foreach (var burst in bursts)
            for (int i = 0; i < burst.Times; i++)
            {
                float at = burst.Time + i * burst.Every;
                if (at >= from && at < to) Emit((int)burst.Count.At(at / Round, dice.Float()));
            }
    }

    /// Throws out this many particles now.
    public void Emit(int number)
    {
        GoOn();
        for (int i = 0; i < number; i++) Throw(0, 0);
        FitBounds();
    }

    // The particle is already some time old, and started where the object was at that time.
    void Throw(float age, float step)
    {
        if (count >= limit) return;
        if (count == 0) home = inWorld ? Transform.Position : default;
        if (count == particles.Length) Array.Resize(ref particles, Math.Min(limit, Math.Max(16, count * 2)));
        float share = Math.Clamp(time / Round, 0, 1);
        var (place, way) = PlaceInShape();
        float size = startSize.At(share, dice.Float());
        var flight = way * startSpeed.At(share, dice.Float());
        if (inWorld)
        {
            ref readonly var matrix = ref Transform.Matrix;
            place = Vector3.Transform(place, matrix) - home;
            if (step > 0) place += (lastPlace - Transform.Position) * (age / step);
            flight = Vector3.TransformNormal(flight, matrix);
            size *= MathF.Abs(Transform.WorldScale.Y);
        }
        particles[count++] = new()
        {
            Place = place + flight * age,
            Flight = flight,
            Age = age,
            Life = MathF.Max(lifetime.At(share, dice.Float()), 0.001f),
            Size = size,
            Angle = startAngle.At(share, dice.Float()),
            Spin = spin.At(share, dice.Float()),
            Color = otherColor is { } other ? Numbers.Blend(startColor, other, dice.Float()) : startColor,
            Draw = dice.Float(),
        };
    }

    (Vector3 place, Vector3 way) PlaceInShape()
    {
        switch (shape)
        {
            case ParticleShape.Circle:
                var outward = Angles.ToDirection(dice.Float(0, 360));
                return ((outward * radius * MathF.Sqrt(dice.Float())).At(0), outward.At(0));
            case ParticleShape.Box:
                return (new Vector3(dice.Float(-0.5f, 0.5f), dice.Float(-0.5f, 0.5f), dice.Float(-0.5f, 0.5f)) * shapeSize, Vector3.UnitY);
            default:
                return (new(dice.Float(-radius, radius), 0, 0), Angles.ToDirection(90 + dice.Float(-angle, angle)).At(0));
        }
    }
}
