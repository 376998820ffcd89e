using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// In its poses, `HeadStretch` lengthens the stalks, `Billow` lengthens the sole, `PlantX` pushes the shell ahead, and `Grip` lifts the shell.
public partial class Snail
{
    const float WindUpTime = 0.6f;

    static readonly Pose stand = new() { Lean = 4 };
    static readonly Pose ducked =
        new() { Lean = 20, Bend = 10, Stretch = -0.3f, HeadStretch = -0.5f, Nod = -10, PlantX = -14, Billow = -0.16f, Eyes = Shut, Mouth = Teeth };
    static readonly Pose peeking = new() { Lean = 2, Bend = 10, Stretch = 0.18f, HeadStretch = 0.45f, Nod = 16, Tool = 6, Mouth = Oh };
    static readonly Pose hauling =
        new() { X = -30, Lean = -22, Bend = -6, Stretch = 0.06f, Nod = 20, PlantX = -70, Grip = 70, Tool = -26, Billow = -0.24f, Eyes = Angry, Mouth = Teeth, Sign = Alarm };
    static readonly Pose shoving =
        new() { X = 20, Y = 46, Lean = 44, Stretch = 0.14f, Nod = -36, PlantX = 100, Grip = -20, Tool = 20, Tail = 12, Billow = 0.2f, Eyes = Angry, Mouth = Shout };

    protected override float CrouchDepth => 0;
    protected override Pose Stand => stand;
    protected override Pose Threat => stand with { Lean = -6, Stretch = 0.12f, HeadStretch = 0.2f, Grip = 60, Tool = -12, Eyes = Angry, Mouth = Shout };
    protected override Pose Asleep => new() { Lean = 20, Bend = 22, Stretch = -0.06f, HeadStretch = -0.2f, Nod = 56, NearArm = (50, 0), Billow = -0.1f };
    protected override Pose Curled => ducked with { Billow = -0.4f, Tail = 20 };

    // on its back, under its own shell
    protected override Pose Floored => new() { Y = 6, Lean = -26, Bend = -54, Nod = -50, Grip = 70, PlantX = -110, Tool = -110, Tail = -8, Billow = -0.3f };

    protected override Pose Flailing(float side) =>
        Hurt with { Lean = -8, HeadStretch = 0.4f, NearArm = (70 * side + 40, 0), FarArm = (-70 * side - 30, 0), Grip = 50, Tool = -14 + 10 * side, Tail = 12 * side + 6 };

    // its shell rolls off without it
    protected override Pose WithoutLostParts(Pose pose, float share) =>
        pose with { PlantX = 300 * share, Grip = 260 * share * (1 - share), Tool = 200 * share, Spin = 0, Cloth = WithoutHands };

    // the neck goes ahead with the shell, and the sole follows
    static Motion Creep(string name, float seconds, float pace, float reach, Pose body) => new Motion(name, seconds, loops: true).Striding(pace).Cycle(phase =>
    {
        float ahead = MathF.Sin(phase * MathF.Tau), late = MathF.Cos(phase * MathF.Tau);
        return body with { X = reach * ahead, Lean = body.Lean + 7 * late, Stretch = body.Stretch - 0.05f * late, Nod = body.Nod - 14 * late, Billow = reach / 170 * ahead, PlantX = 10 * late, Tool = 7 * ahead };
    });

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 1.8f, stand with { NearArm = (20, 0), FarArm = (10, 0) },
            stand with { Lean = 7, Stretch = -0.05f, HeadStretch = -0.1f, NearArm = (-20, 0), FarArm = (-20, 0), Tool = 2 })
            .Blink(1.3f),
        Creep("Walk", 0.8f, 264, 24, stand with { Lean = 12, Stretch = -0.1f }),
        WalkingBackwards(Creep("Walk", 0.8f, 264, 20, stand with { Lean = 0, Stretch = -0.12f }), pose => pose with { Mouth = Teeth }),
        Creep("Run", 0.6f, 440, 32, stand with { Lean = 22, Stretch = -0.08f, Nod = -20, Eyes = Angry, Mouth = Teeth }),

        // it has a look at the face on its shell, and gets a fright
        new Motion("Joke", 2.6f).WithSnappiness(1.8f).Call(1.2f, "Sound", SoundOf(Kind, Cry.Ouch))
            .At(0, stand).At(0.5f, peeking with { Lean = 16, Bend = 26, Nod = 60, Mouth = null })
            .At(0.85f, peeking with { Lean = 22, Bend = 36, Stretch = 0.26f, HeadStretch = 0.7f, Nod = 96, Tool = -14 })
            .At(1.15f, peeking with { Lean = 22, Bend = 36, Stretch = 0.26f, HeadStretch = 0.7f, Nod = 100, Tool = -16 })
            .At(1.27f, Flailing(0).Raised(50) with { Lean = -24, Stretch = 0.24f, HeadStretch = 0.8f, Grip = -50, PlantX = 20, Eyes = null })
            .At(1.48f, ducked with { Squash = 0.1f })
            .At(1.6f, ducked with { Tool = 4 })
            .At(1.7f, ducked with { Tool = -4 })
            .At(1.8f, ducked with { Tool = 4 })
            .At(1.95f, ducked)
            .At(2.25f, stand with { Look = -1, Eyes = Glad, Mouth = Grin }).At(2.6f, stand),

        // it shakes its shell with the painted face: boo!
        Voiced("Taunt", 1, Cry.Jeer, 0.15f).WithSnappiness(2.6f)
            .At(0, stand)
            .At(0.18f, Threat)
            .At(0.3f, Threat with { Tool = 14, PlantX = 24 })
            .At(0.42f, Threat with { Tool = -16 })
            .At(0.54f, Threat with { Tool = 14, PlantX = 24 })
            .At(0.74f, stand with { Squash = 0.08f, Eyes = Glad, Mouth = Grin })
            .At(1, stand),

        // hauls the shell up to its chin, shoves, and lies there for a moment
        Attack(WindUpTime, 1.5f).Call(0.8f, "SpawnGroundFX", "Land").Travel(0, 0, 0).Travel(WindUpTime - 0.02f, 0, 0).Travel(0.76f, 240, 0).Travel(0.9f, 270, 0)
            .Hitting(WindUpTime, new(Spray, 500, 190, 340, 460, 0, 0.24f))
            .At(0, stand with { Stretch = -0.12f, Eyes = Angry, Sign = Alarm })
            .At(0.22f, hauling)
            .At(0.32f, hauling with { Tool = -20 })
            .At(0.42f, hauling with { X = -40, Tool = -32, Grip = 84 })
            .At(0.54f, hauling with { X = -50, Lean = -30, Tool = -34, Squash = 0.1f, Sign = null }).At(0.63f, shoving)
            .At(0.73f, shoving with { Y = 30, Tail = 8 })
            .At(0.82f, shoving with { Y = 0, Lean = 52, Nod = 50, Grip = 0, PlantX = 130, Tool = 40, Tail = 0, Squash = 0.1f, Eyes = Wince, Mouth = Teeth })
            .At(1.05f, shoving with { Y = 0, Lean = 44, Nod = 30, Grip = 0, PlantX = 110, Tool = 30, Tail = 0, Eyes = Shut, Mouth = Oh })
            .At(1.35f, stand).At(1.5f, stand),

        Breathing("Defend", 0.5f, ducked, ducked with { Stretch = -0.33f, Tool = 2, Nod = -2 }),
        new Motion("HitDefend", 0.3f).WithSnappiness(3).At(0, ducked with { X = -20, PlantX = -34, Tool = -16, Squash = 0.1f, Eyes = Wince })
            .At(0.14f, ducked with { X = -10, Tool = 6, Eyes = Wince }).At(0.3f, ducked),

        // the eyes first, then all of its neck: now a blow hurts it
        new Motion("Peek", 1.2f).WithSnappiness(1.6f).Call(0.2f, "Sound", "Slug_Squelch").Blink(0.62f)
            .At(0, ducked)
            .At(0.18f, ducked with { HeadStretch = 0.5f, Eyes = null })
            .At(0.4f, peeking)
            .At(0.65f, peeking with { Nod = 34, NearArm = (-40, 0) })
            .At(0.85f, peeking with { Nod = -14, Look = -1 })
            .At(1.02f, peeking)
            .At(1.2f, ducked),

        new Motion("Tumble", 0.5f).WithSnappiness(2.4f).Call(0, "Sound", SoundOf(Kind, Cry.Ouch)).At(0, Flailing(1) with { Squash = -0.14f })
            .At(0.25f, Flailing(-1) with { Spin = -16, Grip = 110 }).At(0.5f, Kicking(1) with { Grip = 150 }),

        // tipped over, it takes its time to get up
        new Motion("GetUp", 1.7f).WithSnappiness(2).Call(0, "SpawnGroundFX", "Land")
            .At(0, Kicking(0) with { Squash = 0.2f })
            .At(0.2f, Kicking(1) with { Tool = -90, Sign = Dizzy })
            .At(0.45f, Kicking(-1) with { Tool = -130, Sign = Dizzy })
            .At(0.7f, Kicking(1) with { Tool = -90, Mouth = Oh, Sign = Dizzy })
            .At(0.95f, Kicking(-1) with { Tool = -130, Mouth = Teeth })
            .At(1.2f, hauling with { Grip = 130, Sign = null })
            .At(1.38f, ducked with { Squash = 0.12f })
            .At(1.7f, stand with { Eyes = Angry }),
    ];
}
