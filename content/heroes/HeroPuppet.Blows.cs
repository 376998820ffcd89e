namespace Brondelix.Content.Puppets;

// The timing that all blows share. For each blow, a hero only says how he winds up, how he strikes, and where the blow carries him.
public abstract partial class HeroPuppet
{
    const float SmearLead = 0.012f;                // seconds by which the smear is ahead of the pose
    const float BlowArmFrequency = 14;             // how quickly an arm follows in a blow, in swings a second
    const float ReadyFlashLead = 0.04f;            // seconds by which the flash comes before the hero is ready to strike: the clip ends when he is ready, and might skip a later flash

    float BlowSnappiness => BlowArmFrequency / Springiness.Arms.Frequency;

    protected Motion QuickMotion(string name, float seconds, bool loops = false) => new Motion(name, seconds, loops).WithSnappiness(BlowSnappiness);

    /// A quick motion with a sound of its own.
    protected Motion Voiced(string name, float seconds, float at = 0) => QuickMotion(name, seconds).Call(at, "Sound", Blow.SoundOf(GetType().Name, name));

    Pose FirstPoseOf(string motion) => Array.Find([.. Moves, .. Dodges, Ride()], each => each.Name == motion).PoseAt(0);

    /// <param name="after">The pose at the end of the previous blow in the row.</param>
    /// <param name="step">How far the hero moves forward during the blow, in drawing units.</param>
    /// <param name="swing">Seconds from the wound-up pose to the struck one.</param>
    protected Motion BlowMotion(string name, Smear smear, Pose wound, Pose struck, Pose through, Pose after = null, float step = 0, float swing = 0.045f)
    {
        var blow = Blow.Named(name);
        var (lands, ready, length) = blow.Timing;
        var rest = FirstPoseOf(blow.IsAirborne ? "Fall" : blow.Set switch
        {
            PlayerAttackSetType.DuringSlideAttack => "Slide",
            PlayerAttackSetType.FlyModeAttack => "FlyMode",
            _ => "Idle",
        });
        var end = rest.WithFullTurnsOf(through);
        float carried = MathF.Min(lands + smear.Duration * 0.75f, ready - 0.04f),
            lift = blow.IsAirborne || blow.Set == PlayerAttackSetType.FlyModeAttack ? -150 : 0;
        var motion = Voiced(name, length, MathF.Max(0, lands - 0.08f))
            .Moving(0, 100, lift).Moving(lands, 700 + 2 * step, lift).Moving(ready, 150, lift)
            .At(0, wound.Toward((after ?? rest).WithFullTurnsOf(wound), 0.45f))
            .At(lands - swing, wound).At(lands, struck).At(carried, through)
            .At(ready, through.Toward(end, 0.15f) with { Mouth = null }).At((ready + length) / 2, end.Toward(through, 0.36f)).At(length, end)
            .Hitting(lands - SmearLead, smear).Call(lands, "SpawnFX", blow.IsHeavy ? HeroEffects.GreatBlow : HeroEffects.Blow);
        if (step == 0) return motion;
        // a running hero keeps his speed; a standing one steps into the blow
        if (blow.Set == PlayerAttackSetType.Moving)
            motion.Travel(0, 0, 0).Travel(lands + 0.04f, step * 0.66f, 0).Travel(carried + 0.03f, step * 0.9f, 0).Travel(ready + 0.04f, step, 0);
        else motion.Travel(0, 0, 0).Travel(lands - swing, 0, 0).Travel(lands + 0.02f, step * 0.8f, 0).Travel(carried, step, 0);
        return motion.Call(lands, "SpawnGroundFX", "Run");
    }

    /// The blow from above: he gathers himself in the air, dives for as long as it takes, and arrives.
    protected Motion[] Crush(Pose poised, Pose diving, Pose landed, Pose rising, Smear trail, Smear impact)
    {
        const float Dive = 0.3f, Leaves = 0.8f;    // seconds of the dive's clip, which repeats until he lands; share of a clip after which the next begins: at 0.9, the game would end the blow
        float length = Blow.Named("Crush").Timing.Length;
        return
        [
            Voiced("Poise", Blow.PoiseTime / Leaves).Moving(0, 200, 500).Moving(Blow.PoiseTime, 500, -900)
                .At(0, poised.Toward(FirstPoseOf("Fall").WithFullTurnsOf(poised), 0.6f)).At(Blow.PoiseTime * 0.6f, poised).At(Blow.PoiseTime, diving),
            QuickMotion("Dive", Dive).Moving(0, 500, -1500).At(0, diving).Hitting(0, trail with { Duration = 2 * Dive }),
            Voiced("Crush", length).Moving(0, 500, 0).Moving(0.2f, 100, 0)
                .At(0, landed.Toward(diving.WithFullTurnsOf(landed), 0.25f))
                .At(0.04f, landed)
                .At(0.13f, landed.Toward(rising, 0.15f))
                .At(0.27f, rising)
                .At(length, FirstPoseOf("Idle").WithFullTurnsOf(rising))
                .Hitting(0, impact).Call(0, "SpawnFX", HeroEffects.GreatBlow).Call(0, "FootStep_Land_Hvy").Call(0, "ShakeCamera", "1"),
        ];
    }

    Motion Gathering() => Voiced("WindUp", Blow.WindUpTime / 0.8f).Call(0, "SpawnFX", HeroEffects.Gather)
        .Call(Blow.WindUpTime - ReadyFlashLead, "SpawnFX", HeroEffects.Ready).Call(Blow.WindUpTime - ReadyFlashLead, "Sound", Blow.ReadySound);

    /// He winds up the special blow, and trembles more and more.
    protected Motion WindUp(Pose begun, Pose wound) => Gathering().Moving(0, 200, 0).Cycle(phase =>
    {
        float share = MathF.Min(1, phase / 0.8f);
        var pose = share < 0.25f ? begun.Toward(FirstPoseOf("Idle").WithFullTurnsOf(begun), 0.6f * (1 - share / 0.25f))
            : wound.Toward(begun, MathF.Pow(1 - (share - 0.25f) / 0.75f, 1.5f));
        return pose with { X = pose.X + 5 * share * MathF.Sin(phase * 70) };
    });

    /// He goes on trembling for as long as he holds the blow back.
    Motion HoldWindUp()
    {
        const int Shivers = 10;
        var wound = Array.Find(Blows, each => each.Name == "WindUp").PoseAt(Blow.WindUpTime);
        return QuickMotion("Wound", Blow.WindUpTime / 0.8f, loops: true).Moving(0, 200, 0)
            .Call(0, "SpawnGroundFX", HeroEffects.Held).Call(0, "Sound", Blow.SoundOf(GetType().Name, "Wound"))
            .Cycle(phase => wound with { X = wound.X + 5 * MathF.Sin(phase * Shivers * MathF.Tau) });
    }

    /// The special blow that he has wound up.
    protected Motion Release(Smear smear, Pose wound, Pose struck, Pose through, Pose spent)
    {
        var (lands, _, length) = Blow.Named("Special").Timing;
        return Voiced("Special", length).At(0, wound).At(lands, struck).At(0.26f, through).At(0.4f, spent).At(length, FirstPoseOf("Idle").WithFullTurnsOf(spent))
            .Hitting(lands - SmearLead, smear).Call(lands, "SpawnFX", HeroEffects.GreatBlow).Call(lands, "SpawnFX", HeroEffects.Unleashed)
            .Call(lands, "SpawnGroundFX", HeroEffects.Thud).Call(lands, "ShakeCamera", "1");
    }

    Motion Ride() => SharedMotions.Sway("FlyMode", 1.7f, FlyingPose, 3).Blink(0.9f).Moving(0, 700, 40);

    /// He kicks the thing he flies on, and it crackles all around.
    Motion Crackle()
    {
        Pose kick =
            FlyingPose with { Y = FlyingPose.Y - 20, Stretch = 0.12f, Nod = FlyingPose.Nod + 14, NearArm = (-124, 10), FarArm = (130, 10), Eyes = "eye-angry", Mouth = "mouth-2" };
        return BlowMotion("FlyBlow", new(SmearShape.Star, 0, -110, 1060, 960, 0, 0.2f),
            FlyingPose with { Y = FlyingPose.Y + 34, Stretch = -0.1f, Nod = FlyingPose.Nod - 16, Eyes = "eye-closed" }, kick, kick with { Stretch = 0 })
            .Call(Blow.Named("FlyBlow").Timing.HitTime, "Sound", "Clock_Crackle");
    }

    /// He slides down a slope, and rocks a little.
    protected static Motion Sliding(Pose pose) => SharedMotions.Sway("Slide", 0.5f, pose, 3).Moving(0, 1300, 0);
}
