namespace Brondelix.Content.Puppets;

// In the slug's poses, `HeadStretch` makes the neck longer, `Billow` makes the foot longer, and `Open` makes the flames larger.
public partial class EmberSlug
{
    static readonly Pose stand = new();
    static readonly Pose gathered = stand with { Y = -4, Stretch = 0.08f, Billow = -0.14f, HeadStretch = -0.06f, Nod = -6 };
    static readonly Pose hugging = stand with { X = 20, Lean = 3, HeadStretch = 0.16f, Nod = 12, Billow = 0.08f, Open = 0.8f, Eyes = Glad, Mouth = Grin };

    protected override float CrouchDepth => 0;
    protected override Pose Stand => stand;
    protected override Pose Threat => stand with { HeadStretch = 0.14f, Nod = -9, Open = 0.9f, Eyes = Angry, Mouth = Shout };
    protected override Pose Floored => stand with { Nod = -30, HeadStretch = -0.1f, Billow = -0.1f, Open = -0.7f, Spin = -174 };
    protected override Pose Curled => gathered with { Nod = 50, HeadStretch = -0.3f, Eyes = Shut, Mouth = Teeth };
    protected override Pose Asleep => stand with { Nod = 46, HeadStretch = -0.14f, NearArm = (50, 0), FarArm = (30, 0), Open = -0.5f };
    protected override Pose Flailing(float side) =>
        Hurt with { HeadStretch = 0.2f, Nod = -16 * side, NearArm = (80 * side, 0), FarArm = (-80 * side, 0), Open = -0.3f, Billow = -0.1f };
    protected override Pose WithoutLostParts(Pose pose, float share) => pose with { Open = -share };

    static Motion Creep(string name, float seconds, float pace, float reach, Pose body) => new Motion(name, seconds, loops: true).Striding(pace).Cycle(phase =>
    {
        float ahead = MathF.Sin(phase * MathF.Tau), late = MathF.Cos(phase * MathF.Tau);
        return body with { X = reach * ahead, Stretch = body.Stretch - 0.06f * late, Nod = body.Nod - 8 * late, HeadStretch = body.HeadStretch + 0.06f * ahead, Billow = 0.1f * ahead, NearArm = (20 * late, 0), FarArm = (-20 * late, 0) };
    });

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 1.6f, stand, gathered with { Nod = 4 }).Blink(0.5f),
        Creep("Walk", 0.6f, 760, 18, stand with { Eyes = Glad, Mouth = Grin, Open = 0.2f }),
        Creep("Run", 0.4f, 1080, 24, stand with { Nod = 8, Eyes = Glad, Mouth = Shout, Open = 0.5f }),

        // lights one match with the other, and blows out both
        new Motion("Joke", 2.8f).WithSnappiness(1.6f).Call(0.7f, "Sound", "Slug_Light").Call(1.7f, "Sound", "Slug_Blow")
            .At(0, stand).At(0.3f, stand with { LookUp = 1, NearArm = (60, 0), FarArm = (-60, 0) })
            .At(0.7f, stand with { LookUp = 1, NearArm = (76, 0), FarArm = (-76, 0), Open = 0.8f, Eyes = Glad, Mouth = Grin })
            .At(1.2f, stand with { LookUp = 1, Mouth = Oh, Open = 0.6f }).At(1.6f, gathered with { Nod = -22, Eyes = Shut, Mouth = Teeth })
            .At(1.75f, stand with { Nod = 16, HeadStretch = 0.1f, Open = -1, Eyes = Shut, Mouth = Oh })
            .At(2, stand with { Open = -0.95f, LookUp = 1, Mouth = Oh }).At(2.4f, stand with { Open = -0.4f, Look = -1, Mouth = Oh }).At(2.8f, stand),

        Voiced("Taunt", 1, Cry.Jeer, 0.1f).WithSnappiness(2).At(0, stand).At(0.25f, Threat).At(0.45f, Threat with { Nod = 8 }).At(0.65f, Threat).At(1, stand),

        // it has no arms, so it hugs you with its neck
        Voiced("Attack", 0.9f, Cry.Effort).WithSnappiness(2.4f)
            .At(0, gathered with { Eyes = Glad, Mouth = Oh })
            .At(0.16f, hugging)
            .At(0.4f, hugging with { Nod = 16, Squash = 0.06f })
            .At(0.6f, hugging)
            .At(0.9f, stand),
    ];
}
