using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// A fry moves like a rubber ball. In its poses, `NearFoot` and `FarFoot` hold the angles of its legs, and `NearArm` and `FarArm` move its feelers.
public partial class Fry
{
    const float WindUpTime = 0.4f;

    static readonly Pose stand = new();
    static readonly Pose coiled =
        new() { X = -20, Lean = 14, Squash = 0.24f, NearArm = (110, 0), FarArm = (110, 0), Open = 0.6f, Eyes = Angry, Mouth = Teeth, Sign = Alarm };
    static readonly Pose hidden = new() { X = 6, Squash = 0.1f, Planted = 1, Look = -0.5f, Eyes = Wince, Mouth = Teeth };

    protected override float CrouchDepth => 6;
    protected override Pose Stand => stand;
    protected override Pose Threat =>
        new() { Y = 12, Lean = -22, Squash = -0.1f, NearFoot = (20, 0), FarFoot = (20, 0), Open = 0.7f, Eyes = Angry, Mouth = Shout };
    protected override Pose Floored => new() { Y = 30, Spin = -170, Open = 0.3f, NearArm = (-120, 0), FarArm = (-120, 0) };
    protected override Pose Asleep => new() { Y = -20, Lean = 6, Nod = 40, Open = 1.5f };

    // small fry scuttle with quicker steps than large ones, so they are never in step
    Motion Scuttle(string name, float seconds, float pace, float hop, Pose body) => new Motion(name, seconds * size, loops: true).WithSnappiness(2)
        .Striding(pace).Cycle(phase =>
    {
        float up = MathF.Sin(phase * MathF.PI), legs = 42 * MathF.Sin(2 * phase * MathF.Tau);
        return body with { Y = hop * up, Lean = body.Lean - 9 * MathF.Sin(phase * MathF.Tau), Nod = -30 * MathF.Sin(phase * MathF.Tau) - 10, Squash = hop / 200 * (0.7f - 1.2f * up), NearFoot = (legs, 0), FarFoot = (-legs, 0) };
    });

    protected override Motion[] OwnMotions =>
    [
        new Motion("Idle", 1.2f * size, loops: true).Blink(0.8f)
            .Cycle(phase =>
                stand with { Squash = 0.045f * MathF.Sin(2 * phase * MathF.Tau), Lean = 4 * MathF.Sin(phase * MathF.Tau), Nod = 10 * MathF.Cos(2 * phase * MathF.Tau) }),
        Scuttle("Walk", 0.3f, 480, 16, stand with { Lean = 4 }),
        WalkingBackwards(Scuttle("Walk", 0.3f, 480, 12, stand with { Lean = -8 }), pose => pose with { Mouth = Oh }),
        Scuttle("Run", 0.32f, 900, 44, stand with { Lean = 12, Eyes = Angry, Mouth = Grin }),

        // it hides behind a flower, which is too thin, and peeps
        new Motion("Joke", 2.6f).WithSnappiness(1.6f)
            .At(0, stand)
            .At(0.15f, stand with { Look = -1, Mouth = Oh })
            .At(0.35f, stand with { Look = -1, Mouth = Oh })
            .At(0.45f, stand with { Y = 14, Squash = -0.16f, Mouth = Teeth })
            .At(0.56f, hidden with { Planted = 1.15f, Tool = 10 })
            .At(0.66f, hidden with { Tool = -5 })
            .At(0.76f, hidden with { Tool = 5 })
            .At(0.86f, hidden with { Tool = -5 })
            .At(1.1f, hidden)
            .At(1.3f, hidden with { X = 34, Lean = 10, Tool = -16, Look = 0.2f, Squash = -0.06f, Eyes = null, Mouth = Oh })
            .At(1.65f, hidden with { X = 38, Lean = 12, Tool = -18, Look = 0.2f, Squash = -0.06f, Eyes = null, Mouth = Oh })
            .At(1.74f, hidden with { Tool = 8, Squash = 0.2f })
            .At(2.15f, hidden with { Eyes = Glad, Mouth = Grin })
            .At(2.32f, stand with { Eyes = Glad, Mouth = Grin })
            .At(2.6f, stand),

        // hops up and down, because it can't wait
        Voiced("Taunt", 0.9f, Cry.Jeer).WithSnappiness(2).Cycle(phase =>
        {
            float up = MathF.Abs(MathF.Sin(3 * phase * MathF.PI));
            return stand with { Y = 56 * up, Lean = -12 * up, Squash = 0.16f - 0.3f * up, Open = up, Nod = -30 * up, Eyes = Glad, Mouth = Shout };
        }),

        // wiggles like a kitten, bumps, and bounces off
        Attack(WindUpTime, 1.1f).Travel(0, 0, 0).Travel(WindUpTime - 0.02f, 0, 0).Travel(0.6f, 240, 0).Travel(0.86f, 80, 0)
            .Hitting(WindUpTime, new(Streak, -90, 130, 300, 170, 14, 0.26f))
            .At(0, stand with { Squash = -0.1f, Eyes = Angry, Sign = Alarm })
            .At(0.1f, coiled)
            .At(0.17f, coiled with { Lean = 24, Tail = 30 })
            .At(0.24f, coiled with { Lean = 8, Tail = -30 })
            .At(0.3f, coiled with { Lean = 24, Tail = 30 }).At(0.37f, coiled with { X = -30, Squash = 0.34f, Sign = null })
            .At(0.44f, Threat with { Y = 60, Lean = -16, Squash = -0.16f, NearFoot = (-50, 0), FarFoot = (-50, 0) })
            .At(0.58f, Threat with { Y = 110, Lean = 16, Squash = 0, Eyes = Wince })
            .At(0.72f, Hurt with { Y = 100, Spin = -180, Open = 1, Mouth = Oh })
            .At(0.86f, stand with { Spin = -360, Squash = 0.28f, Eyes = Shut })
            .At(0.98f, stand with { Spin = -360, Eyes = Glad })
            .At(1.1f, stand with { Spin = -360 }),
    ];
}
