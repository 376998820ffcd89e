namespace Brondelix.Content.Puppets;

// Motions that all creatures share, each made from a creature's own few poses. If a creature has its own motion of the same name, that one is played.
public abstract partial class Creature
{
    protected const string Shut = "eye-closed", Angry = "eye-angry", Wince = "eye-hurt", Glad = "eye-happy";
    protected const string Oh = "mouth-2", Shout = "mouth-3", Teeth = "mouth-4", Grin = "mouth-5";

    protected abstract Pose Stand { get; }

    /// How it looks when it threatens a hero.
    protected abstract Pose Threat { get; }

    /// Knocked over, on the ground.
    protected abstract Pose Floored { get; }

    /// For creatures that are found sleeping.
    protected virtual Pose Asleep => null;

    /// How far it can crouch.
    protected virtual float CrouchDepth => 30;

    /// Its own motions: at least "Idle", "Joke", "Taunt", "Walk", "WalkBack", "Run" and "Attack".
    protected abstract Motion[] OwnMotions { get; }

    /// Prefix for motions that look different with a hero on the creature's back.
    public const string RiddenPrefix = "Ridden ";

    IEnumerable<Motion> WildMotions => OwnMotions.Concat(Arrivals).Concat(Leaps).Concat(Wounds).Concat(Sleep).DistinctBy(motion => motion.Name);

    // a ridden creature shows no warning sign above its head
    public override IEnumerable<Motion> Motions => Coats is null ? WildMotions
        : WildMotions.Concat(WildMotions.Where(motion => motion.HasSign(Alarm)).Select(motion => motion.WithoutSign(RiddenPrefix + motion.Name)));

    Pose Scowling => Stand with { Eyes = Angry };
    Pose Crouched => Stand with { Y = Stand.Y - CrouchDepth, Lean = Stand.Lean + 12, Nod = 14, Squash = 0.14f };

    Pose Stretched => Stand with
    {
        Y = 0,
        Lean = -4,
        Nod = -14,
        Squash = -0.14f,
        NearArm = (-40, 10),
        FarArm = Stand.FarArm with { Swing = Stand.FarArm.Swing + 20 },
        NearFoot = (-24, 0, -40),
        FarFoot = (24, 10, -30),
        Open = 0.5f,
    };

    /// A motion with a sound in the creature's own voice.
    protected Motion Voiced(string name, float seconds, Cry cry, float at = 0) => new Motion(name, seconds).Call(at, "Sound", SoundOf(Kind, cry));

    public static string SoundOf(string kind, Cry cry) => $"Foe_{kind}_{cry}";

    /// An attack: the creature gives warning at once, and is heard again as it strikes.
    protected Motion Attack(float ready, float seconds, string name = "Attack") =>
        Voiced(name, seconds, Cry.Warning).WithSnappiness(2.4f).Call(ready, "Sound", SoundOf(Kind, Cry.Effort));

    protected static Motion Breathing(string name, float seconds, Pose full, Pose empty) => new Motion(name, seconds, loops: true).At(0, full)
        .At(seconds / 2, empty);

    /// Hovering: the body hangs from its wings, and head, tail and feet follow a little late.
    protected static Motion Hover(string name, float seconds, float bob, Pose body) => new Motion(name, seconds, loops: true).Cycle(phase =>
    {
        float up = MathF.Sin(phase * MathF.Tau), late = MathF.Cos(phase * MathF.Tau);
        return body with { Y = body.Y + bob * up, Lean = body.Lean + 2 * late, Nod = body.Nod + 3 * late, Tail = body.Tail - 6 * late, NearFoot = (body.NearFoot.X + 24 * late, body.NearFoot.Lift), FarFoot = (body.FarFoot.X - 20 * up, body.FarFoot.Lift) };
    });

    /// Walks backwards, with an eye on the hero in front.
    protected static Motion WalkingBackwards(Motion walk, Func<Pose, Pose> wary) =>
        new Motion("WalkBack", walk.Length, loops: true).Striding(-walk.WalkingSpeed).Cycle(phase => wary(walk.PoseAt((1 - phase) * walk.Length)));

    IEnumerable<Motion> Arrivals =>
    [
        // a creature that is thrown into the level: it starts tiny, and grows as it flies
        new Motion("Spawning", 0.2f).At(0.06f, Curled with { Spin = -120, Small = 0.98f }).At(0.2f, Curled with { Small = 0.25f }),
        new Motion("Ball", 0.44f, loops: true).WithSnappiness(0).Cycle(phase => Curled with { Spin = 360 * phase, Small = 0.25f }),

        // the creature jumps out of the ground, lands and threatens the heroes
        Voiced("Ready", 1, Cry.Arrival, 0.05f).WithSnappiness(2.4f).Call(0, "SpawnGroundFX", FightEffects.Burrow).Call(0.44f, "SpawnGroundFX", "Land")
            .At(0, Crouched with { Small = 0.65f, Squash = 0.3f, Eyes = Shut })
            .At(0.1f, Stretched.Raised(70) with { Small = 0.1f, Squash = -0.3f, Eyes = Shut, Mouth = Teeth })
            .At(0.26f, Flailing(0).Raised(170) with { Nod = -10, Eyes = null, Mouth = Grin })
            .At(0.4f, Stretched.Raised(20) with { Nod = 6, Eyes = Angry, Mouth = Grin })
            .At(0.46f, Crouched with { Squash = 0.24f, Eyes = Shut, Mouth = Teeth })
            .At(0.6f, Threat).At(0.82f, Threat.Toward(Stand, 0.15f)).At(1, Scowling),

        // a hop on the spot, with a glance at us on the way round
        new Motion("Turn", 0.24f).WithSnappiness(4).Flip(0.09f)
            .At(0, Stand with { Squash = 0.08f, Look = -0.5f })
            .At(0.089f, Turning)
            .At(0.09f, Turning)
            .At(0.18f, Stand with { Squash = 0.08f })
            .At(0.24f, Stand),
    ];

    Pose Turning => Stand.Raised(CrouchDepth * 0.6f) with { Lean = 0, Nod = 0, Look = -1, Turn = 80, Squash = -0.06f };

    IEnumerable<Motion> Leaps =>
    [
        new Motion("Jump", 0.3f).WithSnappiness(2.4f).Moving(0, 200, 1200).At(0, Stretched with { Squash = -0.22f, Eyes = Angry })
            .At(0.3f, Curled with { Eyes = Angry }),
        new Motion("Falling", 0.36f, loops: true).WithSnappiness(2).Moving(0, 0, -900)
            .Cycle(phase => Flailing(MathF.Sin(phase * MathF.Tau)) with { Nod = 12, LookUp = -1, Eyes = null, Mouth = Oh }),
        new Motion("Landing", 0.22f).WithSnappiness(3).Call(0, "SpawnGroundFX", "Run").At(0, Crouched with { Squash = 0.24f, Eyes = Shut }).At(0.07f, Crouched)
            .At(0.22f, Stand),
    ];

    IEnumerable<Motion> Sleep => Asleep is not { } asleep ? [] :
    [
        Breathing("Asleep", 2.4f,
            asleep with { Stretch = asleep.Stretch + 0.05f, Nod = asleep.Nod - 9, Squash = -0.02f, Eyes = Shut, Mouth = Oh, Sign = Snore },
            asleep with { Squash = 0.05f, Eyes = Shut, Sign = Snore }).Call(0.1f, "Sound", SoundOf(Kind, Cry.Snore)),

        // it wakes with a start, looks at us as if we had done it, and then at the hero who did
        Voiced("Waking", 1.1f, Cry.Arrival, 0.08f).WithSnappiness(2.4f).Call(0.4f, "SpawnGroundFX", "Land")
            .At(0, asleep with { Eyes = Shut }).At(0.06f, asleep with { Squash = 0.16f, Mouth = Oh })
            .At(0.2f, Flailing(1).Raised(110) with { Squash = -0.18f, Eyes = null, Sign = Alarm })
            .At(0.32f, Flailing(-1).Raised(70) with { Eyes = null, Sign = Alarm })
            .At(0.41f, Crouched with { Mouth = Oh }).At(0.52f, Stand with { Look = -1, Mouth = Oh }).At(0.68f, Stand with { Look = -1, Eyes = Angry })
            .At(0.8f, Threat).At(0.95f, Threat).At(1.1f, Scowling),
    ];
}

/// What every creature can say in its own voice.
public enum Cry { Arrival, Jeer, Warning, Effort, Ouch, Beaten, Snore }
