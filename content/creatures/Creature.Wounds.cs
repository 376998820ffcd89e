namespace Brondelix.Content.Puppets;

// Being hit, thrown about and beaten. A hit freezes on its first frame for a moment, so that frame shows the strongest pose.
public abstract partial class Creature
{
    protected Pose Hurt => Stand with { Eyes = Wince, Mouth = Shout, Cloth = null };

    /// All limbs in the air; the side goes from -1 to 1 and back as the creature struggles.
    protected virtual Pose Flailing(float side) => Hurt with
    {
        Y = 0,
        NearArm = (-110 + 30 * side, -10),
        FarArm = (115 + 30 * side, 10),
        NearFoot = (-20 + 34 * side, 24 + 14 * side, 20),
        FarFoot = (46 - 34 * side, 28 - 14 * side, 30),
        Open = 0.8f,
        Tail = 16 * side,
        Hat = 30,
    };

    protected virtual Pose Curled =>
        Stand with { Lean = 24, Bend = 14, Nod = 30, NearArm = (20, 80), FarArm = (40, 70), NearFoot = (20, CrouchDepth, -20), FarFoot = (50, CrouchDepth, -10), Tail = 30, Eyes = Shut, Mouth = Teeth };

    Pose Reeling =>
        Hurt with { X = -22, Lean = -22, Bend = -8, Nod = -34, NearArm = (70, 10), FarArm = (100, 10), FarFoot = (50, CrouchDepth * 0.8f, 30), Open = 0.5f, Tail = 20, Hat = 50 };
    Pose Stumbling =>
        Hurt with { X = 26, Lean = 26, Bend = -22, Nod = -24, NearArm = (-80, 10), FarArm = (-30, 40), NearFoot = (-50, CrouchDepth * 0.8f, -50), Open = 0.7f, Tail = -24, Hat = 50 };

    IEnumerable<Motion> Wounds =>
    [
        Flinch("Hit", Reeling, Stand with { X = 4, Y = Stand.Y - CrouchDepth / 2, Lean = 18, Nod = 18 }),
        Flinch("HitBehind", Stumbling, Stand with { X = -4, Y = Stand.Y - CrouchDepth / 2, Lean = -6, Nod = 4, Look = -1 }),
        new Motion("LightHit", 0.24f).WithSnappiness(2.4f).At(0, Stand with { X = -6, Nod = -8, Squash = 0.1f, Eyes = Shut, Mouth = Teeth }).At(0.24f, Scowling),

        Voiced("Tumble", 0.5f, Cry.Ouch).WithSnappiness(2.4f).Moving(0, -300, 900).Moving(0.5f, -300, -600)
            .At(0, Flailing(1) with { Squash = -0.14f, Nod = -35, Spin = -12 }).At(0.16f, Flailing(-1) with { Nod = -20, Spin = -40 })
            .At(0.33f, Flailing(1) with { Spin = -58 }).At(0.5f, Flailing(-1) with { Spin = -66 }),

        new Motion("GetUp", 0.62f).WithSnappiness(2.6f).Call(0, "SpawnGroundFX", "Land")
            .At(0, Kicking(0) with { Squash = 0.2f }).At(0.1f, Kicking(1).Raised(16)).At(0.22f, Kicking(-1) with { Mouth = Teeth })
            .At(0.36f, Curled.Raised(46) with { Spin = Floored.Spin * 0.25f }).At(0.46f, Crouched with { Eyes = Shut, Mouth = Teeth }).At(0.62f, Scowling),

        // where gravity points up, it paddles on its back
        new Motion("Paddling", 0.5f, loops: true).Cycle(phase => Kicking(MathF.Sin(phase * MathF.Tau)) with { Eyes = Wince, Mouth = Oh }),

        new Motion("Stunned", 0.76f, loops: true).Cycle(phase => Swaying(MathF.Sin(phase * MathF.Tau), MathF.Cos(phase * MathF.Tau))),

        // it falls over, kicks its legs, and is gone
        Voiced("Death", 1.05f, Cry.Beaten).WithSnappiness(2.6f)
            .At(0, WithoutLostParts(Flailing(1), 0) with { Squash = -0.14f, Nod = -40, Spin = -10 })
            .At(0.16f, WithoutLostParts(Flailing(-1), 0.3f).Raised(70) with { Spin = Floored.Spin * 0.7f })
            .At(0.3f, WithoutLostParts(Kicking(0), 0.55f) with { Squash = 0.2f, Sign = Dizzy }).At(0.42f, WithoutLostParts(Kicking(1), 0.75f).Raised(18) with { Sign = Dizzy })
            .At(0.56f, WithoutLostParts(Kicking(-1), 0.9f) with { Mouth = Oh, Sign = Dizzy })
            .At(0.72f, WithoutLostParts(Kicking(1), 1) with { Eyes = Shut, Mouth = Oh, Sign = Dizzy })
            .At(0.84f, WithoutLostParts(Kicking(0), 1) with { Eyes = Shut, Mouth = Oh, Sign = Dizzy }).At(1.05f, WithoutLostParts(Kicking(0), 1) with { Small = 0.96f }),

        new Motion("Grabbed", 0.36f, loops: true).WithSnappiness(2).Cycle(phase => Flailing(MathF.Sin(phase * MathF.Tau)) with { Spin = -70, Eyes = Angry }),
        new Motion("Thrown", 0.4f, loops: true).WithSnappiness(0).Cycle(phase => Flailing(0) with { Spin = 360 * phase }),
    ];

    /// Takes off what a beaten creature loses, such as its hat. `share` grows from 0 to 1 while that comes off.
    protected virtual Pose WithoutLostParts(Pose pose, float share) => pose;

    Motion Flinch(string name, Pose struck, Pose caught) => Voiced(name, 0.42f, Cry.Ouch).WithSnappiness(2.6f)
        .At(0, struck with { Squash = 0.1f }).At(0.09f, struck with { X = struck.X * 1.3f, Squash = -0.07f })
        .At(0.26f, caught with { Squash = 0.05f, Eyes = Angry, Mouth = Teeth }).At(0.42f, Scowling);

    protected Pose Kicking(float side) => Floored with
    {
        NearArm = Floored.NearArm with { Swing = Floored.NearArm.Swing + 30 * side },
        FarArm = Floored.FarArm with { Swing = Floored.FarArm.Swing - 30 * side },
        NearFoot = Floored.NearFoot with { X = Floored.NearFoot.X + 26 * side },
        FarFoot = Floored.FarFoot with { X = Floored.FarFoot.X - 26 * side },
        Spin = Floored.Spin + 5 * side,
        Eyes = Wince,
        Mouth = Shout,
    };

    Pose Swaying(float side, float late) => Hurt with
    {
        X = 10 * side,
        Y = Stand.Y - CrouchDepth * 0.4f,
        Lean = 6 + 11 * side,
        Nod = 8 - 16 * late,
        Look = -0.5f + 0.4f * side,
        NearArm = (-6 - 14 * late, 6),
        FarArm = (20 - 14 * late, 6),
        Tail = 10 * late,
        Mouth = Oh,
        Sign = Dizzy,
    };
}
