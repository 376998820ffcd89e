using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// In its poses, Lean and Bend swing its neck, Tool bends the neck's last piece, and Open lifts the lid. Planted sinks the whole plant into the ground.
public partial class Lurker
{
    const float SnapWindUp = 0.7f, SpitWindUp = 0.6f, BulgeTime = 0.5f;

    static readonly Pose stand = new() { Lean = -34, Bend = 34, Tool = 40, Nod = 10 };
    static readonly Pose hidden = stand with { Planted = 1, Billow = -0.5f };
    static readonly Pose coiled =
        stand with { Lean = -52, Bend = 10, Tool = 20, Nod = -22, Open = 0.7f, Grip = -0.1f, Billow = 0.6f, Eyes = Angry, Mouth = Oh, Sign = Alarm };
    static readonly Pose snapping = stand with { Lean = 44, Bend = 40, Tool = 16, Nod = 74, Grip = 0.8f, Open = 1, Eyes = Wince, Mouth = Shout };

    protected override float CrouchDepth => 0;
    protected override Pose Stand => stand;
    protected override Pose Threat => stand with { Lean = -20, Bend = 20, Nod = -8, Open = 0.9f, Eyes = Angry, Mouth = Shout };
    protected override Pose Asleep => stand with { Lean = -10, Bend = 30, Tool = 70, Nod = 60, Open = -0.2f };
    protected override Pose Curled => hidden with { Planted = 0.6f };
    protected override Pose Floored => stand with { Lean = 52, Bend = 44, Tool = 4, Nod = 104, Open = 0.5f };
    protected override Pose Flailing(float side) =>
        Hurt with { Lean = 30 * side, Bend = 20 * side, Tool = 20 * side, Nod = 20 * side, Open = 0.9f, Grip = 0.2f };

    static Pose Swaying(float phase) =>
        stand with { Lean = -34 + 5 * MathF.Sin(phase * MathF.Tau), Bend = 34 - 7 * MathF.Cos(phase * MathF.Tau), Nod = 10 + 5 * MathF.Sin(phase * MathF.Tau + 1), Open = 0.1f + 0.06f * MathF.Sin(phase * 2 * MathF.Tau) };

    protected override Motion[] OwnMotions =>
    [
        new Motion("Idle", 2, loops: true).Blink(1.2f).Cycle(Swaying),

        // it tips its lid to somebody who isn't there, and blushes
        new Motion("Joke", 2.6f).WithSnappiness(1.8f).Call(0.5f, "Sound", SoundOf(Kind, Cry.Jeer))
            .At(0, stand)
            .At(0.3f, stand with { Look = 1, Nod = -4 })
            .At(0.55f, stand with { Lean = -10, Nod = 30, Open = 1.1f, Eyes = Glad, Mouth = Grin })
            .At(1, stand with { Lean = -10, Nod = 30, Open = 1.1f, Eyes = Glad, Mouth = Grin })
            .At(1.25f, stand with { Open = 0.3f, Mouth = Oh })
            .At(1.6f, stand with { Nod = 0, Look = 1, Mouth = Oh })
            .At(1.9f, stand with { Lean = -50, Nod = 34, Open = -0.4f, Eyes = Shut })
            .At(2.6f, stand),

        Voiced("Taunt", 1, Cry.Jeer, 0.1f).WithSnappiness(2.2f)
            .At(0, stand)
            .At(0.2f, Threat)
            .At(0.35f, Threat with { Open = 0.1f })
            .At(0.5f, Threat)
            .At(0.65f, Threat with { Open = 0.1f })
            .At(1, stand),

        // a bud that trembles now and then
        new Motion("Hidden", 1.8f, loops: true).Cycle(phase => hidden with { Twist = phase < 0.3f ? 5 * MathF.Sin(phase * 90) : 0 }),

        // the mound swells, then the lurker comes out and snaps at heroes in front of it. Until it is out, it can't be hit
        Voiced("Rising", 1.5f, Cry.Warning).WithSnappiness(3).Call(0.01f, "DisableDamageReceiverCollider").Call(BulgeTime + 0.16f, "EnableDamageReceiverCollider")
            .Call(BulgeTime - 0.04f, "SpawnGroundFX", FightEffects.Burrow)
            .Call(BulgeTime, "Sound", SoundOf(Kind, Cry.Effort)).Call(BulgeTime + 0.06f, "Sound", "Lurker_Snap").Hitting(BulgeTime, new(Spray, 380, 250, 560, 460, 0, 0.2f))
            .At(0, hidden with { Sway = 0.3f, Twist = 8, Sign = Alarm })
            .At(0.12f, hidden with { Sway = 1, Twist = -10, Sign = Alarm })
            .At(0.24f, hidden with { Sway = 0.8f, Twist = 10, Sign = Alarm })
            .At(0.36f, hidden with { Sway = 1.6f, Twist = -10, Sign = Alarm })
            .At(BulgeTime - 0.03f, hidden with { Planted = 0.9f, Sway = 1.8f })
            .At(BulgeTime + 0.05f, snapping with { Planted = 0.1f })
            .At(BulgeTime + 0.12f, snapping with { Nod = 96, Open = -0.1f, Mouth = Teeth })
            .At(BulgeTime + 0.45f, snapping with { Nod = 88, Grip = 0.6f, Open = -0.1f, Eyes = null, Mouth = Teeth })
            .At(BulgeTime + 0.7f, stand with { Nod = 40, Eyes = Shut, Mouth = Teeth }).At(1.5f, stand with { Eyes = Angry }),

        new Motion("Sinking", 0.4f).WithSnappiness(3).Call(0.2f, "SpawnGroundFX", "Land")
            .At(0, stand)
            .At(0.1f, stand with { Lean = -10, Bend = 10, Tool = 10, Nod = -6, Grip = 0.15f, Look = 1 })
            .At(0.28f, hidden with { Planted = 0.8f, Sway = 0.4f })
            .At(0.34f, hidden)
            .At(0.4f, hidden),

        // a blow on the lid makes it dizzy, and it slides back into the ground
        Voiced("Hit", 0.75f, Cry.Ouch).WithSnappiness(3).Call(0.5f, "SpawnGroundFX", "Land")
            .At(0, Flailing(-1) with { Squash = 0.12f })
            .At(0.12f, Flailing(-1.3f) with { Open = -0.4f })
            .At(0.32f, Flailing(0.7f) with { Eyes = null, Mouth = Oh, Sign = Dizzy })
            .At(0.56f, hidden with { Planted = 0.75f, Eyes = Wince, Mouth = Oh, Sign = Dizzy })
            .At(0.66f, hidden)
            .At(0.75f, hidden),

        // it wilts, with a last polite bow
        Voiced("Death", 1.05f, Cry.Beaten).WithSnappiness(2.6f).Call(0.42f, "SpawnGroundFX", "Land")
            .At(0, Flailing(-1.2f) with { Squash = 0.1f })
            .At(0.16f, Flailing(1) with { Grip = 0.3f })
            .At(0.4f, Floored with { Eyes = Wince, Mouth = Oh, Sign = Dizzy })
            .At(0.5f, Floored with { Nod = 96, Open = 0.2f, Eyes = Wince, Mouth = Oh, Sign = Dizzy })
            .At(0.8f, Floored with { Open = -0.3f, Eyes = Shut, Mouth = Oh, Sign = Dizzy }).At(1.05f, Floored with { Small = 0.96f, Eyes = Shut }),

        // the lid goes up, the neck goes back, and then the head snaps forward
        Attack(SnapWindUp, 1.8f).Hitting(SnapWindUp, new(Spray, 380, 250, 560, 460, 0, 0.2f)).Call(SnapWindUp + 0.08f, "Sound", "Lurker_Snap")
            .Call(SnapWindUp + 0.1f, "SpawnGroundFX", "Land")
            .At(0, stand with { Open = 0.4f, Eyes = Angry, Sign = Alarm })
            .At(0.25f, coiled)
            .At(0.45f, coiled with { Lean = -58 })
            .At(SnapWindUp - 0.08f, coiled with { Lean = -66, Nod = -34, Open = 1.1f, Sign = null })
            .At(SnapWindUp + 0.05f, snapping).At(SnapWindUp + 0.12f, snapping with { Nod = 96, Open = -0.1f, Mouth = Teeth, Squash = 0.05f })
            .At(1.15f, snapping with { Nod = 90, Grip = 0.6f, Open = -0.1f, Eyes = null, Mouth = Teeth })
            .At(1.4f, stand with { Nod = 40, Eyes = Shut, Mouth = Teeth }).At(1.8f, stand),

        // it fills its cheeks, lifts its chin, and spits two seeds
        Attack(SpitWindUp, 1.5f, "Spit").Call(SpitWindUp + 0.07f, "SpawnProjectile", "0").Call(SpitWindUp, "Sound", "Lurker_Spit")
            .Call(SpitWindUp + 0.35f, "SpawnProjectile", "0").Call(SpitWindUp + 0.28f, "Sound", "Lurker_Spit")
            .At(0, stand with { Mouth = Oh, Sign = Alarm })
            .At(0.25f, stand with { Lean = -44, Nod = -20, HeadStretch = -0.16f, Mouth = Teeth, Eyes = Shut, Sign = Alarm })
            .At(SpitWindUp - 0.06f, stand with { Lean = -56, Nod = -26, HeadStretch = -0.24f, Mouth = Teeth, Eyes = Shut })
            .At(SpitWindUp + 0.03f, stand with { Lean = -6, Bend = 40, Nod = 14, HeadStretch = 0.12f, Open = 0.5f, Eyes = Wince, Mouth = Oh })
            .At(SpitWindUp + 0.2f, stand with { Lean = -40, Nod = -12, HeadStretch = -0.16f, Eyes = Shut, Mouth = Teeth })
            .At(SpitWindUp + 0.3f, stand with { Lean = -6, Bend = 40, Nod = 14, HeadStretch = 0.12f, Open = 0.5f, Eyes = Wince, Mouth = Oh })
            .At(1.2f, stand with { Eyes = Glad, Mouth = Grin }).At(1.5f, stand),
    ];
}
