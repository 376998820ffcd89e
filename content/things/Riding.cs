namespace Brondelix.Content;

/// Things for levels in which heroes ride beasts, such as hurdles, hitching posts and brambles.
/// Each stands on the ground; its origin is the middle of its lower edge.
public static class Riding
{
    const float HurdleHeight = 5;                   // units

    /// Riders leap over it; nobody can hold on to it. It creaks after a leap and knocks when somebody runs into it.
    public static SceneObject Hurdle() => Template("Hurdle").Child("Bar", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(1.4f, HurdleHeight), new(0, HurdleHeight / 2 - 0.3f)))
            .With<PlaySoundOnCollision>(p => (p.isCollision, p.collisionEnter, p.cooldown) = (true, [new() { soundName = "Crate_Land", speed = 6 }], 0.4f)))
        .Child("Air", o => o.OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(1.4f, 14), new(0, HurdleHeight + 7.5f), true))
            .With<PlaySoundOnCollision>(p => (p.collisionExit, p.cooldown) = ([new() { soundName = "Twig_Creak" }], 0.4f)))
        .Child("Art", o => o.At(0, -0.3f, 0.2f).Drawn("meadow/things/hurdle"));

    /// A post where riders leave their beasts: it shows them the button to get off.
    public static SceneObject HitchingPost() => Template("HitchingPost")
        .Child("Art", o => o.At(0, -0.3f, 0.3f).Drawn("meadow/things/post"))
        .Child("Sign", o => o.At(0, 12, -1).Scaled(2.6f, 2.6f))
        .With<HitchingPost>(p => p.sign = p.Transform.Find("Sign").Object);

    /// A hitching post that also keeps a beast ready for each hero on foot.
    public static SceneObject PostWithBeasts(string beast = "Hound") => HitchingPost().KeepsReady(beast);

    /// A post where it is better to stay mounted: each hero on foot finds a beast, and riders are shown no button to get off.
    public static SceneObject Stable(string beast = "Hound") => Template("Stable").Child("Art", o => o.At(0, -0.3f, 0.3f).Drawn("meadow/things/post"))
        .KeepsReady(beast);

    static SceneObject KeepsReady(this SceneObject post, string beast) => post
        .With<Kennel>(k => (k.beast, k.exitFx) = (Creatures.Reference(beast), FightEffects.Burrow));

    /// Lets riders strike the lantern by riding through its light.
    public static DarkLantern LitByRiders(this DarkLantern lantern)
    {
        var at = lantern.Object.Transform.Position.Flat() - LevelPart.World(0, 0);
        LevelPart.Zone("Ridden through", at.X, at.Y - 3.5f, 4, 10).With<TouchedByBeasts>(t => t.condition = (CollisionSwitchCondition)lantern.Struck);
        return lantern;
    }

    /// A rope from post to post across the way: foes and riders stop at it, heroes on foot don't feel it.
    public static SceneObject Rope(bool letsRidersPass = false) => Border(letsRidersPass)
        .Child("Post", o => o.At(0, -0.4f, 0.4f).Scaled(0.8f, 0.8f).Drawn("meadow/things/finish"));

    /// Stops foes and riders just as `Rope` does, but can't be seen.
    public static SceneObject Border(bool letsRidersPass = false)
    {
        const float Tall = 60, Feeler = 10;
        var wall = Template("Rope").OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(1, Tall), new(0, Tall / 2)));
        return wall.Child("Feeler", o => o.OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(Feeler, Tall), new(0, Tall / 2), true))
                .With<StopsBeasts>(s => (s.wall, s.letsRidersPass) = (wall.Get<Collider>(), letsRidersPass)));
    }

    /// Brambles take 8 life a second from heroes on foot, but don't hurt beasts. The hedge above stops heroes who try to glide over.
    public static SceneObject Brambles(float width, float hedge = 20)
    {
        const float Clump = 20 * 0.76f, HedgePiece = 20 * 0.9f, PoleEvery = 35;
        float half = width / 2;
        var bed = Template("Brambles").Child("Thorns", o => o.OnLayer(Layers.DamageToPlayer)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(width, 2.4f), new(0, 1.2f), true))
            .With<DamageTrigger>(t =>
                (t.layers, t.damage, t.targetType) = (LayerMask.Of(Layers.PlayerDamageReceiver), 8, DamageTrigger.TargetType.OnlyPlayers)));
        foreach (var (x, wide) in Pieces(Clump))
            bed.Child("Clump", o => o.At(x, 0, -0.2f).Scaled(wide / 20, 0.76f).Drawn("meadow/things/brambles"));
        foreach (int side in new[] { -1, 1 })
            bed.Child("End", o => o.At(side * half, 0, -0.21f).Scaled(side * 0.76f, 0.76f).Drawn("meadow/things/brambles-end"));
        if (hedge <= 0) return bed;
        foreach (int side in new[] { -1, 1 })
            bed.Child("End of the leaves", o => o.At(side * half, hedge + 0.4f, 0.49f).Scaled(side * 0.9f, 0.9f).Drawn("meadow/things/hedge-end"));
        bed.Child("Hedge", o => o.At(0, hedge).OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(width, 3), new(0, 1))))
            .Child("Needles", o => o.At(0, hedge + 1).OnLayer(Layers.DamageToPlayer).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(width, 5), true))
                .With<DamageTrigger>(t =>
                    (t.layers, t.damage, t.targetType) = (LayerMask.Of(Layers.PlayerDamageReceiver), 5, DamageTrigger.TargetType.OnlyPlayers)));
        foreach (var (x, wide) in Pieces(HedgePiece))
            bed.Child("Leaves", o => o.At(x, hedge + 0.4f, 0.5f).Scaled(wide / 20, 0.9f).Drawn("meadow/things/hedge-above"));
        for (float x = -half + 4; x < half; x += PoleEvery)
            bed.Child("Pole", o => o.At(x, -0.3f, 0.8f).Scaled(1.16f, hedge / 17.5f).Drawn("meadow/things/hedge-pole"));
        return bed;

        // All pieces are equally wide, or the last one would look squeezed.
        IEnumerable<(float x, float wide)> Pieces(float usual)
        {
            int count = Math.Max(1, (int)MathF.Round(width / usual));
            for (int i = 0; i < count; i++) yield return (-half + i * width / count, width / count);
        }
    }

    /// Firm ground among brambles, wide enough for two beasts.
    public static SceneObject Island(float width = 16)
    {
        const float Height = 3, Drawn = 13;
        return Template("Island").OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(width, Height), new(0, Height / 2)))
            .With<GroundFXInfo>(g => g.type = "Grass")
            .Child("Art", o => o.At(0, Height + 0.3f, -0.3f).Scaled(width / Drawn, 1).Drawn("meadow/things/island"));
    }

    /// A wall of woven hazel. It looks 17 units high, but nobody can jump over it.
    /// Only a foe that charges into it breaks it. A beast that a hero rides doesn't.
    public static SceneObject HazelWall()
    {
        var bits = new ObjectClip("Broken", 0.7f).Switch("Whole", (0, false)).Switch("Hit", (0, true), (0.3f, false))
            .Switch("Wall", (0, true), (0.1f, false)).Switch("Bits", (0, false), (0.3f, true))
            .Place("Bits", (0.3f, 0, 3), (0.45f, 4, 6), (0.7f, 9, 0));
        var wall = Template("HazelWall")
            .Child("Wall", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
                .With<BoxCollider>(c => (c.size, c.offset) = (new(4, 60), new(0, 30))).With<BreaksWhenRammed>())
            .Child("Whole", o => o.At(0, -0.3f, 0.3f).Drawn("meadow/things/hazel-wall"))
            .Child("Hit", o => o.At(0, -0.3f, 0.3f).Drawn("meadow/things/hazel-wall-hit").Off())
            .Child("Bits", o => o.At(0, 0, 0.25f).Drawn("meadow/things/hazel-bits").Off())
            .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([bits], false));
        wall.With<Destructible>(d => (d.animationComp, d.toPlay, d.reallyDestroy, d.canBeDestroyBy, d.toSpawnOnDestruct) =
            (d.Get<ClipPlayer>(), new() { destroyed = bits }, false, Destructible.DestructibleByType.Nobody, FightEffects.TwigBreak));
        wall.GetBelow<BreaksWhenRammed>().wall = wall.Get<Destructible>();
        return wall;
    }
}
