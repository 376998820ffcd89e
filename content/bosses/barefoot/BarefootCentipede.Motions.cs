namespace Brondelix.Content.Puppets;

// Motions of the Centipede with sore feet: he has walked all the way home on clay that was still hot.
public partial class BarefootCentipede
{
    const float ThirdOfRoof = 2100, Up = 2480, HoverHeight = 1250;      // drawing units: a third of the roof; height of a raised foot, low enough to stay on screen; height before a stamp
    const float StampTime = 1.25f, StuckTime = 2.6f, SpitTime = 0.9f;   // seconds

    static readonly Pose sitting = stand with { Grip = Up };
    static readonly Pose cheeky = sitting with { Y = -150, Nod = -24, HeadStretch = -0.12f, Open = -0.3f, Eyes = Angry, Mouth = Teeth, Sign = Alarm };

    static readonly Pose soothed = sitting with { Y = -300, PlantX = 900, Grip = 260, Nod = 14, Billow = 1, Eyes = Shut, Mouth = Oh };

    // Returns a pose with the foot over one third of the roof. He looks that way.
    static Pose OverThirdOfRoof(int third, float lift, Pose body) =>
        body with { PlantX = ThirdOfRoof * (third - 1) - 150, Grip = lift, Lean = body.Lean + 14 * (third - 1), Look = third == 0 ? -1 : 0 };

    static readonly string[] thirdNames = ["left", "middle", "right"];

    static Pose Stuck(int third, float phase)
    {
        float tug = MathF.Abs(MathF.Sin(2 * phase * MathF.Tau)), shiver = MathF.Sin(22 * phase * MathF.Tau);
        var pose = OverThirdOfRoof(third, 40 * tug, sitting with { Y = -420 + 60 * tug, Nod = third == 2 ? 12 : 4, LookUp = -1, Billow = 1, Mouth = Oh });
        return pose with { PlantX = pose.PlantX + 14 * shiver };
    }

    static IEnumerable<Motion> Stamps => Enumerable.Range(0, 3).SelectMany(third => new[]
    {
        new Motion("Stamp " + thirdNames[third], StampTime + 0.22f).WithSnappiness(3).Call(0, "Sound", SoundOf("centipede", Cry.Warning))
            .Call(StampTime, "AttackColOn").Call(StampTime + 0.2f, "AttackColOff").Call(StampTime + 0.1f, "Sound", "Centipede_Stamp")
            .Call(StampTime + 0.1f, "SpawnFX", FightEffects.Burrow)
            .At(0, sitting with { Eyes = Angry, Sign = Alarm })
            .At(0.22f, OverThirdOfRoof(third, HoverHeight, sitting with { Y = -120, Eyes = Angry, Sign = Alarm }))
            .At(StampTime - 0.1f, OverThirdOfRoof(third, HoverHeight + 350, sitting with { Y = -100, Eyes = Angry, Sign = Alarm }))
            .At(StampTime + 0.1f, OverThirdOfRoof(third, 0, sitting with { Y = -260, Eyes = Shut, Mouth = Teeth }))
            .At(StampTime + 0.22f, OverThirdOfRoof(third, 0, sitting with { Eyes = Wince, Mouth = Shout })),

        // he tugs at the foot that is stuck, and can't take his eyes off it
        new Motion("Stuck " + thirdNames[third], StuckTime, loops: true).Call(0.1f, "Sound", "Centipede_Leaves").Call(StuckTime / 2, "Sound", "Centipede_Leaves")
            .Cycle(phase => Stuck(third, phase)),
        new Motion("Lift " + thirdNames[third], 0.7f).WithSnappiness(2).At(0, OverThirdOfRoof(third, 0, sitting)).At(0.35f, OverThirdOfRoof(third, 1600, sitting)).At(0.7f, sitting),
    });

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 2.6f, sitting with { Nod = -9, Lean = -3 }, sitting with { Y = -214, Lean = 3, Tail = 5 }).Blink(1.8f),
        Breathing("Bathe", 2.6f, stand with { Nod = -9, Lean = -3 }, stand with { Y = -214, Lean = 3, Tail = 5 }).Blink(1.8f),    // without the raised foot
        .. Stamps,

        // blows don't hurt his face, which is as hard as a nut, but each knock makes him think of his foot
        new Motion("Glance", 0.9f).WithSnappiness(3)
            .At(0, sitting)
            .At(0.15f, sitting with { Nod = -36, Lean = -6, LookUp = 1, Grip = Up + 260, Billow = 1, Mouth = Oh })
            .At(0.65f, sitting with { Nod = -34, Lean = -6, LookUp = 1, Grip = Up + 200, Billow = 1, Mouth = Oh })
            .At(0.9f, sitting),

        // he fills his cheeks with hot peas, and spits them
        new Motion("SpitPoison", 4).WithSnappiness(2).Call(0, "Sound", SoundOf("centipede", Cry.Warning)).Call(SpitTime, "SpawnProjectile", "0")
            .Call(SpitTime, "Sound", "Centipede_Clap").Call(2.2f, "Sound", "Centipede_Clap")
            .At(0, sitting)
            .At(0.3f, cheeky)
            .At(SpitTime - 0.1f, cheeky with { Lean = -30 })
            .At(SpitTime, sitting with { Lean = -34, Nod = 14, Mouth = Oh, Eyes = Wince })
            .At(3.5f, sitting with { Lean = 44, Nod = 14, Mouth = Oh, Eyes = Wince })
            .At(4, sitting),

        // he whistles for his slugs, with two toes in his mouth
        Voiced("SpawnLavaMonsters", 2.4f, Cry.Warning).WithSnappiness(1.8f).Call(0.6f, "Sound", "Centipede_Whistle").Call(1.2f, "SpawnEnemy")
            .At(0, sitting)
            .At(0.5f, sitting with { Y = -140, Lean = -12, Nod = -40, Open = 0.5f, Eyes = Shut, Mouth = Oh })
            .At(1.6f, sitting with { Y = -130, Lean = -14, Nod = -44, Open = 0.6f, Eyes = Shut, Mouth = Oh })
            .At(2.4f, sitting),

        // "Ow!" His foot hurts, and its blister shows
        new Motion("Tired", 1.6f, loops: true).Call(0.1f, "Sound", "Centipede_Hurt")
            .Cycle(phase =>
                dizzy with { Hat = 0, PlantX = 900, Grip = 20 * MathF.Abs(MathF.Sin(phase * MathF.Tau)), BothHands = 1, Nod = 8 + 6 * MathF.Sin(phase * MathF.Tau) }),
        new Motion("WeaknessBroken", 1.6f).WithSnappiness(2.4f).Call(0, "Sound", SoundOf("centipede", Cry.Ouch)).Call(0.1f, "SpawnFX", FightEffects.ShotBurst)
            .At(0, reared with { PlantX = 900, Grip = 0, Eyes = Wince, Sign = null })
            .At(0.4f, reared with { PlantX = 900, Grip = 900, Eyes = Wince, Sign = null, Twist = 1 })
            .At(1.6f, sitting with { Eyes = Angry }),

        // nobody has touched the blister: he blows on it, and feels better
        new Motion("TiredLoop_ToIdle", 2.4f).WithSnappiness(2)
            .At(0, dizzy with { Hat = 0, PlantX = 900, Grip = 0 })
            .At(0.5f, soothed)
            .At(1.2f, soothed with { Grip = 320, Nod = 20 })
            .At(1.9f, soothed with { Eyes = Glad })
            .At(2.4f, sitting),

        .. base.OwnMotions.Where(motion => motion.Name is "Walk" or "WalkBack" or "Run" or "Turn" or "Joke" or "Taunt" or "Attack"),
    ];
}
