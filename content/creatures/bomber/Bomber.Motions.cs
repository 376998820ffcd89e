namespace Brondelix.Content.Puppets;

// He flies every turn as a manoeuvre. In his poses, Grip lets the burr slip, Planted shrinks it (at 1 it is gone), Open spreads his claws and
// Billow pushes the goggles up.
public partial class Bomber
{
    const float WindUpTime = 0.8f;

    static readonly Pose stand = new() { Lean = -2, Nod = 4 };
    static readonly Pose looking = stand with { Lean = 18, Nod = 34, Look = -0.4f, LookUp = -1 };

    protected override float CrouchDepth => 16;
    protected override Pose Stand => stand;
    protected override Pose Threat => stand with { Lean = -14, Nod = -10, Open = 0.5f, Tail = 16, Eyes = Angry, Mouth = Shout };
    protected override Pose Floored => stand with { Y = -200, Nod = -10, Open = 1, Cloth = Stalled, Spin = -70 };

    // his propeller flies on without him
    protected override Pose WithoutLostParts(Pose pose, float share) => pose with { Hat = 300 * share, Planted = 1, Cloth = share > 0 ? WithoutBomb : pose.Cloth };

    protected override Motion[] OwnMotions =>
    [
        Hover("Idle", 1.24f, 12, stand).Blink(0.7f),
        Hover("Walk", 0.8f, 9, stand with { Lean = 14, Nod = 6, Tail = -14 }).Moving(0, 900, 0),
        Hover("WalkBack", 0.8f, 9, stand with { Lean = -16, Nod = 0, Tail = 12, Eyes = Angry }).Moving(0, -600, 0),
        Hover("Run", 0.6f, 8, stand with { Lean = 24, Nod = 10, Tail = -24, Eyes = Angry }).Moving(0, 1500, 0),

        // the burr slips, he catches it, and nobody has seen that
        new Motion("Joke", 2.6f).WithSnappiness(2).Call(0.5f, "Sound", SoundOf(Kind, Cry.Ouch)).Call(1.9f, "Sound", "Bomber_Hum")
            .At(0, stand).At(0.3f, stand with { Billow = 1, Look = -0.7f, Eyes = Shut, Mouth = Grin })
            .At(0.46f, stand with { Billow = 1, Open = 0.8f, Grip = 0.2f, Eyes = null })
            .At(0.62f, looking with { Open = 1, Grip = 1.3f, Billow = 0.6f, Mouth = Shout })
            .At(0.8f, looking with { Y = -150, Open = 1, Grip = 0.5f, Mouth = Shout })
            .At(0.9f, looking with { Y = -160, Open = 0, Eyes = Wince, Mouth = Teeth })
            .At(1.25f, stand with { Y = -20, Look = 0.8f, Mouth = Oh })
            .At(1.5f, stand with { Look = -1, Mouth = Oh })
            .At(1.8f, stand with { Nod = -14, Look = -1, Eyes = Glad, Mouth = Oh })
            .At(2.3f, stand with { Nod = -10, Look = 0.4f, Eyes = Glad, Mouth = Oh })
            .At(2.6f, stand),

        // he lifts his cap to the heroes with a grin, to mock them
        Voiced("Taunt", 1, Cry.Jeer, 0.2f).WithSnappiness(2.2f)
            .At(0, stand)
            .At(0.2f, stand with { Lean = -10, Nod = -14, Hat = 40, Eyes = Glad, Mouth = Grin })
            .At(0.5f, stand with { Lean = -10, Nod = -14, Hat = 44, Eyes = Glad, Mouth = Grin })
            .At(0.7f, Threat)
            .At(1, stand),

        // he whistles, takes aim along his nose and drops the burr; without its weight, he bobs up
        Attack(WindUpTime, 2.2f).Call(0.12f, "Sound", "Bomber_Whistle").Call(WindUpTime, "SpawnProjectile", "0")
            .At(0, stand with { Sign = Alarm, Eyes = Angry, Mouth = Oh }).At(0.2f, looking with { Sign = Alarm, Eyes = Angry, Mouth = Oh })
            .At(0.5f, looking with { X = 8, Lean = 22, Eyes = Angry, Mouth = Oh })
            .At(WindUpTime - 0.1f, looking with { Y = -20, Squash = 0.08f, Open = 0.1f, Eyes = Angry, Mouth = Teeth })
            .At(WindUpTime, looking with { Open = 1, Eyes = Angry, Mouth = Shout })
            .At(WindUpTime + 0.02f, looking with { Open = 1, Cloth = WithoutBomb, Planted = 1, Eyes = Angry, Mouth = Shout })
            .At(WindUpTime + 0.16f, looking with { Y = 60, Squash = -0.1f, Open = 1.2f, Cloth = WithoutBomb, Planted = 1, Eyes = Glad, Mouth = Shout })
            .At(1.3f, looking with { Y = 10, Open = 0.6f, Cloth = WithoutBomb, Planted = 1, Eyes = Glad, Mouth = Grin })
            .At(1.5f, stand with { Open = 0.9f, Planted = 0.96f, Tail = 40, Mouth = Teeth })
            .At(1.66f, stand with { Y = -14, Open = 0.2f, Planted = -0.1f, Tail = 10, Mouth = Teeth })
            .At(1.85f, stand)
            .At(2.2f, stand),
    ];
}
