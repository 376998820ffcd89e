namespace Brondelix.Content.Puppets;

/// What all heroes do alike, each out of his own stance and at his own pace: how they arrive, wait, brace themselves and take a fall.
static class Manners
{
    /// Seconds until a hero who arrives is on the ground.
    public const float Drop = 0.4f;

    /// All that a hero does. His stance is the one in which both hands are free.
    public static Motion[] Of(Pose stance, params Motion[] own)
    {
        Motion Own(string name) => Array.Find(own, motion => motion.Name == name);
        Motion landing = Own("Landing"), hit = Own("Hit");
        float tempo = landing.Length / 0.45f, low = Enumerable.Range(0, 20).Min(i => landing.PoseAt(landing.Length * i / 20).Y);
        return
        [
            .. own,
            Arrive(Own("DoubleJump"), landing),
            Kick(Own("Jump")),
            Yawn(stance, tempo),
            Turn(stance),
            Twirl(Own("Fall").PoseAt(0)),
            .. Brace(stance),
            Slide(stance, low),
            PushWall(stance),
            .. Fall(stance, hit.PoseAt(hit.Length / 5), low, tempo),
            Refuse(stance, tempo),
        ];
    }

    // drops in from above, a step ahead of where he came from
    static Motion Arrive(Motion leap, Motion landing)
    {
        const float Height = 420, Way = 100;
        float length = Drop + landing.Length;
        return new Motion("Birth", length).Quick(1.8f).Moving(0, 200, -300).Moving(Drop, 200, -1500).Moving(Drop + 0.03f, 0, 0)
            .Travel(0, 0, 0).Travel(Drop, Way, 0)
            .Cycle(phase =>
            {
                float time = phase * length, share = time / Drop;
                return share < 1 ? Raised(leap.PoseAt(leap.Length * share), Height * (1 - share * share)) : landing.PoseAt(time - Drop);
            });
    }

    // off a wall: one leg stays behind for a moment
    static Motion Kick(Motion jump) => new Motion("WallJump", jump.Length).Quick(1.8f).Moving(0, 900, 1300).Moving(jump.Length, 700, 200).Cycle(phase =>
    {
        var pose = jump.PoseAt(phase * jump.Length);
        return pose with { Lean = pose.Lean + 24 * (1 - phase), NearFoot = Blend(new(-120, 40, -70), pose.NearFoot, phase * 1.6f) };
    });

    static Foot Blend(Foot from, Foot to, float share)
    {
        share = Math.Clamp(share, 0, 1);
        return new(from.X + (to.X - from.X) * share, from.Lift + (to.Lift - from.Lift) * share, from.Pitch + (to.Pitch - from.Pitch) * share);
    }

    static Pose Raised(Pose pose, float height) => pose with
    {
        Y = pose.Y + height,
        NearFoot = pose.NearFoot with { Lift = pose.NearFoot.Lift + height },
        FarFoot = pose.FarFoot with { Lift = pose.FarFoot.Lift + height },
    };

    static Motion Yawn(Pose stance, float tempo) => new Motion("IdleWaiting_1", 2.6f * tempo).Moving(0, 80, 0)
        .At(0, stance)
        .At(0.5f * tempo, stance with { Y = stance.Y + 4, Lean = -8, Bend = -10, Stretch = 0.06f, Nod = -24, Near = (-150, 40), Far = (160, 20), Eyes = "eye-closed", Mouth = "mouth-5" })
        .At(1.2f * tempo, stance with { Y = stance.Y + 6, Lean = -10, Bend = -12, Stretch = 0.08f, Nod = -28, Near = (-158, 30), Far = (168, 10), Eyes = "eye-closed", Mouth = "mouth-5" })
        .At(1.6f * tempo, stance with { Y = stance.Y - 16, Lean = stance.Lean + 8, Bend = 12, Nod = 20, Near = (-10, 10), Far = (10, 10), Eyes = "eye-closed" })
        .At(2.1f * tempo, stance with { Nod = 4, Look = -0.8f })
        .At(2.6f * tempo, stance);

    // round on one heel, past the viewer
    static Motion Turn(Pose stance)
    {
        var facing = stance with { Lean = 0, Bend = 0, Nod = 0, Look = -1, Near = (-16, 30), Far = (16, 30), NearFoot = (-30, 0), FarFoot = (30, 0) };
        return new Motion("Turn", 0.18f).Quick(4).Flip(0.08f)
            .At(0, stance)
            .At(0.07f, facing)
            .At(0.08f, facing)
            .At(0.18f, stance);
    }

    static Motion Twirl(Pose falling) => new Motion("AirTurn", 0.16f).Quick(4).Moving(0, 0, -900).Flip(0.05f)
        .At(0, falling with { Lean = 0, Bend = 0, Look = -1 })
        .At(0.05f, falling with { Lean = 0, Bend = 0, Look = -1 })
        .At(0.16f, falling);

    // winds and edges
    static IEnumerable<Motion> Brace(Pose stance)
    {
        yield return Sway("PushedFront", 0.7f, stance with { Lean = 26, Bend = 8, Nod = 18, Near = (-40, 40), Far = (112, 66), NearFoot = (-92, 0, -24), FarFoot = (44, 0), Eyes = "eye-closed" }, 3)
            .Moving(0, 1700, 0);
        yield return Sway("PushedBack", 0.7f, stance with { Lean = -20, Bend = -4, Nod = -8, Near = (-70, 20), Far = (70, 20), NearFoot = (-20, 0), FarFoot = (88, 0, 16), Mouth = "mouth-4" }, 3)
            .Moving(0, -600, 0);
        yield return Teeter("CliffFront", stance with { Nod = 26, NearFoot = (-20, 0), FarFoot = (34, 0) }, 12);
        yield return Teeter("CliffBack", stance with { Nod = -6, Look = -1, NearFoot = (-34, 0), FarFoot = (20, 0) }, -12);
    }

    static Motion Sway(string name, float seconds, Pose pose, float degrees) => new Motion(name, seconds, loops: true).Cycle(phase =>
    {
        float swing = MathF.Sin(phase * MathF.Tau);
        return pose with { Y = pose.Y - 6 + 4 * swing, Lean = pose.Lean + degrees * swing, Nod = pose.Nod - degrees * swing };
    });

    // both arms go round like the sails of a mill
    static Motion Teeter(string name, Pose pose, float lean) => new Motion(name, 0.6f, loops: true).Cycle(phase =>
    {
        float turn = phase * MathF.Tau, swing = MathF.Sin(turn);
        return pose with
        {
            Y = pose.Y - 10 + 6 * MathF.Cos(turn),
            Lean = lean + 10 * swing,
            Near = (-70 - 60 * MathF.Cos(turn), 20 + 20 * swing),
            Far = (90 + 60 * swing, 20),
            Eyes = "eye-open",
            Mouth = "mouth-4",
        };
    });

    static Motion Slide(Pose stance, float low) => Sway("Slide", 0.5f, stance with
    {
        Y = low,
        Lean = -22,
        Bend = 10,
        Nod = 4,
        Near = (-100, 20),
        Far = (100, 20),
        NearFoot = (50, 0, 10),
        FarFoot = (110, 0, 16),
        Mouth = "mouth-2",
    }, 4).Moving(0, 1300, -500);

    static Motion PushWall(Pose stance) => Sway("WallFront_Grounded", 0.9f, stance with
    {
        X = -14,
        Lean = 24,
        Bend = 2,
        Nod = 2,
        Near = (62, 22, -20),
        Far = (74, 18, -20),
        NearFoot = (-96, 0, -34),
        FarFoot = (-30, 0),
        Eyes = "eye-angry",
        Mouth = "mouth-4",
    }, 3);

    static IEnumerable<Motion> Fall(Pose stance, Pose hurt, float low, float tempo)
    {
        var thrown = Raised(hurt with { Lean = -56, Bend = -10, NearFoot = (70, 50, 30), FarFoot = (100, 70, 30), Near = (-120, 20), Far = (150, 10) }, 20);
        yield return Sway("FallingHit", 0.4f, thrown, 8).Moving(0, -1000, -500);

        // down on his seat, then up again
        var seated = hurt with { X = -20, Y = low * 1.35f, Lean = -26, Bend = 8, Stretch = -0.14f, Nod = 4, Near = (-60, 10), Far = (30, 30), NearFoot = (84, 0, 24), FarFoot = (104, 0, 24) };
        yield return new Motion("LandingHit", 0.8f * tempo).Quick(1.8f).Moving(0, -300, -900).Moving(0.04f, 0, 0)
            .At(0, thrown with { NearFoot = (70, 20, 30), FarFoot = (100, 30, 30) })
            .At(0.07f, seated)
            .At(0.3f * tempo, seated with { Lean = -14, Stretch = -0.04f, Nod = 18, Look = -0.5f })
            .At(0.55f * tempo, stance with { Y = low * 0.8f, Lean = 30, Bend = 14, Nod = 20, Near = (-20, 30), Far = (40, 30), Eyes = "eye-closed" })
            .At(0.8f * tempo, stance);

        // flat against the wall, for the blink of an eye
        yield return new Motion("WallHit", 0.45f).Quick(2.4f).Moving(0, 900, 0).Moving(0.03f, 0, 0)
            .At(0, hurt with { X = 10, Y = 4, Lean = 4, Bend = 0, Stretch = 0.14f, Nod = -4, Look = -1, Near = (100, 20), Far = (130, 10), NearFoot = (10, 10, 40), FarFoot = (30, 30, 50) })
            .At(0.12f, hurt with { X = 6, Y = -6, Lean = 2, Bend = 0, Stretch = 0.1f, Nod = -8, Look = -1, Near = (90, 20), Far = (120, 10), NearFoot = (10, 0, 20), FarFoot = (30, 10, 40) })
            .At(0.28f, hurt with { X = -16, Y = low * 0.6f, Lean = -18, Bend = 4, Stretch = -0.08f, Nod = 4, Near = (-40, 20), Far = (50, 20) })
            .At(0.45f, stance);
    }

    // empty pockets
    static Motion Refuse(Pose stance, float tempo) => new Motion("NoPowerUp", 0.7f * tempo).Quick(1.6f)
        .At(0, stance)
        .At(0.14f * tempo, stance with { Y = stance.Y - 14, Lean = 0, Nod = 8, Look = 0.8f, Near = (-40, 80), Far = (40, 80), Eyes = "eye-closed", Mouth = "mouth-4" })
        .At(0.28f * tempo, stance with { Y = stance.Y - 14, Lean = 0, Nod = 8, Look = -1, Near = (-44, 84), Far = (44, 84), Eyes = "eye-closed", Mouth = "mouth-4" })
        .At(0.42f * tempo, stance with { Y = stance.Y - 12, Lean = 0, Nod = 8, Look = 0.6f, Near = (-40, 80), Far = (40, 80), Eyes = "eye-closed", Mouth = "mouth-4" })
        .At(0.7f * tempo, stance);
}
