/*
 * Takes a hero's own motions and derives the shared ones from them. Of first measures the landing
 * and the hit to get tempo, low and the hurt pose, then hands these to the builders and collects
 * what they return in one array. Some builders key poses by time, others compute a pose from a
 * phase that runs from 0 to 1. Sway is the loop used by many of them: it rocks a single pose.
 */
namespace Brondelix.Content.Puppets;

/// Motions that all heroes share, made from each hero's own stance and pace: how they arrive, wait, brace themselves and get hurt.
static partial class SharedMotions
{
    /// Seconds until a hero who arrives is on the ground.
    public const float DropTime = 0.4f;

    /// All motions of a hero. The stance is his standing pose in which both arms are free to move.
    public static Motion[] Of(Pose stance, float height, Motion[] own)
    {
        // Gives the first motion of that name. The hero must bring Landing, Hit, DoubleJump, Jump,
        // Fall, Run and Idle, because the calls below use them without checking that they were
        // found.
        Motion Own(string name) => Array.Find(own, motion => motion.Name == name);
        Motion landing = Own("Landing"), hit = Own("Hit");
        // A landing of 0.54 s gives a tempo of 1.2, so a yawn lasts 3.12 s instead of 2.6. For
        // low, the landing is sampled at 20 points from its start to 95 percent, and the smallest
        // Y is kept.
        float tempo = landing.Length / 0.45f, low = Enumerable.Range(0, 20).Min(i => landing.PoseAt(landing.Length * i / 20).Y);
        // A fifth of the way into Hit stands for the moment of pain on which the falls and deaths
        // are built.
        var hurt = hit.PoseAt(hit.Length / 5);
        return
        [
            .. own,
            Arrive(Own("DoubleJump"), landing),
            WallJump(Own("Jump")),
            Yawn(stance, tempo),
            Turn(stance),
            Twirl(Own("Fall").PoseAt(0)),
            .. Brace(stance),
            PushWall(stance),
            Crest(Own("Jump"), Own("Fall")),
            LandRunning(Own("Run"), low),
            .. Fall(stance, hurt, low, tempo),
            .. Tumble(stance, hurt, Own("Fall").PoseAt(0), low),
            .. DieOrCallNextHero(stance, hurt, low),
            .. Hum(stance),
            .. Dangle(stance),
            .. Carry(stance, Own("Run"), low),
            .. Struggle(stance, hurt, low),
            .. Climb(stance, Own("Run"), low, height),
            Refuse(stance, tempo),
            .. Podium(stance, Own("Idle"), low),
            .. Ride(stance, low),
        ];
    }

    // drops in from above, right onto the spot where he was placed
    static Motion Arrive(Motion leap, Motion landing)
    {
        // The distance he falls within DropTime.
        const float Height = 420;
        float length = DropTime + landing.Length;
        // The times of Moving follow DropTime, so a longer drop stays in step with its poses.
        return new Motion("Birth", length).WithSnappiness(1.8f).Moving(0, 0, -300).Moving(DropTime, 0, -1500).Moving(DropTime + 0.03f, 0, 0)
            .Cycle(phase =>
            {
                float time = phase * length, share = time / DropTime;
                // Taking away the square of the share makes him fall faster and faster: from 420
                // at the start to 315 halfway through the time and 0 at the ground. From DropTime
                // on, the landing plays from its own second 0.
                return share < 1 ? leap.PoseAt(leap.Length * share).Raised(Height * (1 - share * share)) : landing.PoseAt(time - DropTime);
            });
    }

    // jumps off a wall: one leg stays behind for a moment
    static Motion WallJump(Motion jump) => new Motion("WallJump", jump.Length).WithSnappiness(1.8f).Moving(0, 900, 1300).Moving(jump.Length, 700, 200).Cycle(phase =>
    {
        // The new motion is as long as the jump, so phase times length is the same moment in both.
        var pose = jump.PoseAt(phase * jump.Length);
        // The extra lean fades evenly from 24 to 0. The near foot catches up sooner, since phase *
        // 1.6 reaches 1 at phase 0.625, and Blend clamps what lies beyond.
        return pose with { Lean = pose.Lean + 24 * (1 - phase), NearFoot = Blend(new(-120, 40, -70), pose.NearFoot, phase * 1.6f) };
    });

    /// <summary>
    /// Mixes position, lift and pitch in a straight line: share 0 gives from, and 1 gives to.
    /// </summary>
    static Foot Blend(Foot from, Foot to, float share)
    {
        // Callers may pass a share above 1, as WallJump does; without the clamp the foot would
        // shoot past its goal.
        share = Math.Clamp(share, 0, 1);
        return new(from.X + (to.X - from.X) * share, from.Lift + (to.Lift - from.Lift) * share, from.Pitch + (to.Pitch - from.Pitch) * share);
    }

    // he passes the highest point of a jump
    static Motion Crest(Motion jump, Motion fall) => new Motion("Crest", 0.12f).WithSnappiness(6).Moving(0, 150, 100).Moving(0.12f, 150, -900)
        .At(0, jump.PoseAt(jump.Length * 0.85f))
        .At(0.12f, fall.PoseAt(0));

    /// A landing shows the first part of the running clip, up to this share. The clip itself then begins there.
    public const float LandingStrideShare = 0.4f;

    // the first step takes all his weight: eight frames, three of them squashed
    static Motion LandRunning(Motion run, float low) => new Motion("LandRunning", 8 * SimulatedMotion.FrameTime).WithSnappiness(6).Moving(0, 900, -1200)
        .Moving(0.03f, 900, 0).Cycle(phase =>
    {
        // Full weight up to phase 0.3, then a soft release: 0.25 at phase 0.6 and 0 at 0.9. Max
        // keeps the base from going negative, or squaring would bring some weight back near the
        // end.
        float weight = phase < 0.3f ? 1 : MathF.Pow(MathF.Max(0, 1 - (phase - 0.3f) / 0.6f), 2);
        // Phase 1 lands exactly on LandingStrideShare of the run, so the running clip can go on
        // from there without a skipped or repeated step.
        var pose = run.PoseAt(run.Length * LandingStrideShare * phase);
        return pose with { Y = pose.Y + 0.6f * low * weight, Lean = pose.Lean + 12 * weight, Stretch = pose.Stretch - 0.18f * weight, HeadStretch = -0.12f * weight, Nod = pose.Nod + 12 * weight };
    });

    /// <summary>
    /// Keys and length are all scaled by tempo, so the yawn keeps its shape for slow and quick
    /// heroes.
    /// </summary>
    static Motion Yawn(Pose stance, float tempo) => new Motion("IdleWaiting_1", 2.6f * tempo).Moving(0, 80, 0)
        .At(0, stance)
        .At(0.5f * tempo,
            stance with { Y = stance.Y + 4, Lean = -8, Bend = -10, Stretch = 0.06f, Nod = -24, NearArm = (-150, 40), FarArm = (160, 20), Eyes = "eye-closed", Mouth = "mouth-5" })
        .At(1.2f * tempo,
            stance with { Y = stance.Y + 6, Lean = -10, Bend = -12, Stretch = 0.08f, Nod = -28, NearArm = (-158, 30), FarArm = (168, 10), Eyes = "eye-closed", Mouth = "mouth-5" })
        .At(1.6f * tempo, stance with { Y = stance.Y - 16, Lean = stance.Lean + 8, Bend = 12, Nod = 20, NearArm = (-10, 10), FarArm = (10, 10), Eyes = "eye-closed" })
        .At(2.1f * tempo, stance with { Nod = 4, Look = -0.8f })
        .At(2.6f * tempo, stance);

    // turns round on one heel, and faces the viewer for a moment
    static Motion Turn(Pose stance)
    {
        // Arms at -16 and 16 and feet at -30 and 30 make this pose nearly its own mirror image, so
        // the change of side hardly shows.
        var facing = stance with { Lean = 0, Bend = 0, Nod = 0, Look = -1, NearArm = (-16, 30), FarArm = (16, 30), NearFoot = (-30, 0), FarFoot = (30, 0) };
        // Facing stands on both sides of the step before the flip, at 0.07 and 0.08, so the body
        // is still when Flip happens.
        return new Motion("Turn", 0.18f).WithSnappiness(4).Flip(0.08f)
            .At(0, stance)
            .At(0.07f, facing)
            .At(0.08f, facing)
            .At(0.18f, stance);
    }

    /// <summary>
    /// The forward-facing pose is held from 0 until the flip at 0.05, then he returns to falling,
    /// the first pose of his Fall motion.
    /// </summary>
    static Motion Twirl(Pose falling) => new Motion("AirTurn", 0.16f).WithSnappiness(4).Moving(0, 0, -900).Flip(0.05f)
        .At(0, falling with { Lean = 0, Bend = 0, Look = -1 })
        .At(0.05f, falling with { Lean = 0, Bend = 0, Look = -1 })
        .At(0.16f, falling);

    // leaning into the wind, and wobbling on an edge
    static IEnumerable<Motion> Brace(Pose stance)
    {
        // Sway adds its swing to the pose, so Lean goes from 23 to 29 here. Moving is chained onto
        // the loop that Sway returns.
        yield return Sway("PushedFront", 0.7f,
            stance with { Lean = 26, Bend = 8, Nod = 18, NearArm = (-40, 40), FarArm = (112, 66), NearFoot = (-92, 0, -24), FarFoot = (44, 0), Eyes = "eye-closed" }, 3)
            .Moving(0, 1700, 0);
        yield return Sway("PushedBack", 0.7f,
            stance with { Lean = -20, Bend = -4, Nod = -8, NearArm = (-70, 20), FarArm = (70, 20), NearFoot = (-20, 0), FarFoot = (88, 0, 16), Mouth = "mouth-4" }, 3)
            .Moving(0, -600, 0);
        // Teeter sets Lean, arms, eyes and mouth itself, so just the feet, the head and the gaze
        // are worth giving here. The last number is the lean towards the drop.
        yield return Teeter("CliffFront", stance with { Nod = 26, NearFoot = (-20, 0), FarFoot = (34, 0) }, 12);
        yield return Teeter("CliffBack", stance with { Nod = -6, Look = -1, NearFoot = (-34, 0), FarFoot = (20, 0) }, -12);
    }

    /// <summary>
    /// A full sine wave closes the loop, so the last pose meets the first. The motion is made
    /// without keys, from the one pose passed in.
    /// </summary>
    public static Motion Sway(string name, float seconds, Pose pose, float degrees) => new Motion(name, seconds, loops: true).Cycle(phase =>
    {
        float swing = MathF.Sin(phase * MathF.Tau);
        // At phase 0.25 the body leans by the full degrees and sits 2 lower; at 0.75 it leans the
        // other way and sits 10 lower. Nod takes off what Lean adds, which steadies the head.
        return pose with { Y = pose.Y - 6 + 4 * swing, Lean = pose.Lean + degrees * swing, Nod = pose.Nod - degrees * swing };
    });

    // both arms go round like the sails of a mill
    static Motion Teeter(string name, Pose pose, float lean) => new Motion(name, 0.6f, loops: true).Cycle(phase =>
    {
        float turn = phase * MathF.Tau, swing = MathF.Sin(turn);
        // The near arm follows the cosine, from -130 to -10, and the far arm the sine, from 30 to
        // 150. Being a quarter turn apart is what makes them look like a wheel.
        return pose with
        {
            Y = pose.Y - 10 + 6 * MathF.Cos(turn),
            Lean = lean + 10 * swing,
            NearArm = (-70 - 60 * MathF.Cos(turn), 20 + 20 * swing),
            FarArm = (90 + 60 * swing, 20),
            Eyes = "eye-open",
            Mouth = "mouth-4",
        };
    });

    /// <summary>
    /// X is fixed at -14, whatever the stance has, since the hands must meet the wall. The sway of
    /// 3 degrees keeps Lean between 21 and 27.
    /// </summary>
    static Motion PushWall(Pose stance) => Sway("WallFront_Grounded", 0.9f, stance with
    {
        X = -14,
        Lean = 24,
        Bend = 2,
        Nod = 2,
        NearArm = (62, 22, -20),
        FarArm = (74, 18, -20),
        NearFoot = (-96, 0, -34),
        FarFoot = (-30, 0),
        Eyes = "eye-angry",
        Mouth = "mouth-4",
    }, 3);

    // afloat with closed eyes, he hums; then he comes down again
    static IEnumerable<Motion> Hum(Pose stance)
    {
        // PowerUpOn ends in this pose and PowerUpOff begins with it, so it ties the three motions
        // together.
        var humming =
            (stance with { Lean = -4, Bend = -4, Stretch = 0.05f, Nod = -16, NearArm = (-76, 20), FarArm = (76, 20), NearFoot = (-30, 0, -60), FarFoot = (30, 20, -50), Billow = 0.3f, Eyes = "eye-closed", Mouth = "mouth-3" })
            .Raised(30);
        // The crouch between ground and air: he gathers himself before rising, and again, with
        // looser arms, before standing.
        var gathered = stance with { Y = -30, Stretch = -0.1f, Nod = 20, NearArm = (20, 100), FarArm = (20, 100), Eyes = "eye-closed" };
        yield return new Motion("PowerUpOn", 0.3f).WithSnappiness(3).At(0, stance).At(0.12f, gathered).At(0.3f, humming);
        yield return new Motion("PowerUpLoop", 1.2f, loops: true).Moving(0, 0, -250).Cycle(phase =>
        {
            var (swing, rise) = MathF.SinCos(phase * MathF.Tau);
            // At phase 0 the cosine is 1 and the extra height 0, which fits the end of PowerUpOn;
            // halfway through he is 20 higher. The base numbers -4, -16, -76 and 76 repeat those
            // of humming, so change them in both places.
            return humming.Raised(10 - 10 * rise) with { Lean = -4 + 6 * swing, Nod = -16 - 8 * swing, NearArm = (-76 - 12 * swing, 20), FarArm = (76 - 12 * swing, 20) };
        });
        yield return new Motion("PowerUpOff", 0.3f).WithSnappiness(3).At(0, humming).At(0.14f, gathered with { NearArm = (-30, 20), FarArm = (30, 20) }).At(0.3f, stance);
    }

    // shows that his pockets are empty: he can't pay for his power
    static Motion Refuse(Pose stance, float tempo) => new Motion("NoPowerUp", 0.7f * tempo).WithSnappiness(1.6f)
        .At(0, stance)
        .At(0.14f * tempo,
            stance with { Y = stance.Y - 14, Lean = 0, Nod = 8, Look = 0.8f, NearArm = (-40, 80), FarArm = (40, 80), Eyes = "eye-closed", Mouth = "mouth-4" })
        .At(0.28f * tempo,
            stance with { Y = stance.Y - 14, Lean = 0, Nod = 8, Look = -1, NearArm = (-44, 84), FarArm = (44, 84), Eyes = "eye-closed", Mouth = "mouth-4" })
        .At(0.42f * tempo,
            stance with { Y = stance.Y - 12, Lean = 0, Nod = 8, Look = 0.6f, NearArm = (-40, 80), FarArm = (40, 80), Eyes = "eye-closed", Mouth = "mouth-4" })
        .At(0.7f * tempo, stance);
}
