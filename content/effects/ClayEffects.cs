/*
 * Builds the effects that belong to certain levels, on top of the builders in FightEffects. All
 * makes them anew each time it is read, from Effect and a few helpers: Shards for flying pieces,
 * Breath and Smoking for one effect each, and Label for the two marks on a hero's back.
 * CharacterEffects bundles and lists them but asks for no copies in advance.
 */
namespace Brondelix.Content;

/// Effects of hot clay, cold air and the post office.
public static class ClayEffects
{
    /// <summary>
    /// Bundles go by the lower-case name, so a new name must differ from the others in more than
    /// its capitals.
    /// </summary>
    public const string ColumnBreak = "ColumnBreak", Frost = "MintFrost", MintBreath = "MintBreath", Postmark = "Postmark", Swallowed = "Swallowed",
        Fragile = "Fragile", HotTrousers = "HotTrousers";

    /// No copies are kept ready, because each of these effects is needed only in some levels.
    public static SceneObject[] All =>
    [
        FightEffects.Effect(ColumnBreak, "Clay_Break").Cloud(12, size: 5).Shards("Large", "embers/clay/bit-1", 9, new(2, 3.4f))
            .Shards("Small", "embers/clay/bit-2", 12, new(0.8f, 2)),
        FightEffects.Effect(Frost, "Clay_Freeze").Ring(9).Sparks(9, "#d8fff4"),
        Breath(),
        Smoking(),
        Label(Postmark, "glasshouse/post/mark-urgent", "Urgent", "#2f6aa8", "Post_Stamp"),
        Label(Fragile, "glasshouse/bench/fragile", "Fragile", "#d0364e", "Post_Stamp"),
        FightEffects.Effect(Swallowed, "Tube_Swallow").Ring(8),
    ];

    // Pieces that fly off all over a block, mostly downwards.
    static SceneObject Shards(this SceneObject effect, string name, string art, int number, ValueRange size) => effect.Burst(name, art, number, p =>
    {
        (p.radius, p.startSpeed, p.gravity, p.drag) = (4.5f, new(4, 20), new(0, -80, 0), 1);
        (p.lifetime, p.startSize, p.startAngle, p.angularVelocity) = (new(0.6f, 0.95f), size, new(0, 360), new(-420, 420));
        // A shard keeps its full size for the first 0.8 of its life and then shrinks to nothing,
        // so none vanishes at a stroke. One that lives 0.6 seconds starts to shrink at 0.48.
        p.sizeOverLife = new(new CurveKey(0, 1), new(0.8f, 1), new(1, 0));
    });

    // A breath of mint that uncurls and fades.
    static SceneObject Breath()
    {
        // White with no alpha: the tint then changes only how much shows through and never darkens
        // the drawing as it fades.
        var clear = Color.White.WithAlpha(0);
        return FightEffects.Effect(MintBreath, "Mint_Wave")
            .Child("Air", o => o.Scaled(0.2f, 0.3f).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("embers/clay/mint-breath"), 4)))
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Blow", 0.6f).Scale("Air", (0, 0.26f, 0.4f), (0.2f, 1.25f, 1.25f), (0.6f, 1.45f, 1.36f))
                .Tint("Air", (0, Color.White), (0.35f, Color.White), (0.6f, clear)))
            .Burst("Stars", "fight/spark", 8, p =>
            {
                (p.shape, p.angle, p.Transform.LocalAngle) = (ParticleShape.Cone, 40, -80);
                (p.startSpeed, p.drag, p.lifetime, p.startSize) = (new(14, 40), 3, new(0.4f, 0.7f), new(0.6f, 1.3f));
                // The sparks of Frost in All have this colour too.
                p.startColor = Color.Hex("#d8fff4");
            });
    }

    // Smoke that trails behind a hero who has sat down in hot clay.
    static SceneObject Smoking() => FightEffects.Effect(HotTrousers, "Clay_Break").Flare("ouch", 2.6f)
        .With<CharacterFX>(fx =>
            (fx.follow, fx.releaseAtEndOfAnimationAndParticles, fx.applyControllerRotation, fx.offset) = (true, true, false, new(0, 2, 0.3f)))
        .Child("Smoke", o => o.With<ParticleSystem>(p =>
        {
            (p.inWorldSpace, p.loops, p.duration, p.rate) = (true, false, 1.6f, 26);
            (p.radius, p.startSpeed, p.gravity) = (0.6f, new(0, 3), new(0, 6, 0));
            (p.lifetime, p.startSize, p.startColor, p.otherColor) = (new(0.5f, 1), new(1, 2.2f), Color.Hex("#6a4a50"), Color.Hex("#c89a90"));
            (p.sprites, p.sizeOverLife, p.order) = ([Drawings.Art("souls/spark")], Curve.Through(new(0, 0.4f), new(0.5f, 1), new(1, 0)), 3);
        }));

    // A label on a hero's back; it wears off.
    static SceneObject Label(string name, string art, string says, string color, string sound)
    {
        // DestroyDelay and both tracks of the clip run by this value, so the label goes just as it
        // has faded out. The fade takes the last two seconds, from 6 to 8. Keep the value above
        // 2.1, or the fade would start before the label has come up at 0.1.
        const float lasts = 8;                      // seconds
        var clear = Color.White.WithAlpha(0);
        // DestroyDelay takes the label away, which is why the release at the end of the animation
        // is turned off.
        return FightEffects.Effect(name, sound)
            .With<CharacterFX>(fx =>
                (fx.follow, fx.releaseAtEndOfAnimationAndParticles, fx.applyControllerRotation, fx.offset) =
                    (true, false, false, new(0, 3.4f, -0.12f)))
            .With<DestroyDelay>(d => (d.delay, d.root) = (lasts, d.Object))
            .Child("Mark", o => o.Turned(-9).With<SpriteRenderer>(s => s.sprite = Drawings.Art(art)).WithWords(says, 0, 0, 2.9f, 0.9f, color))
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Stamp", lasts)
                .Scale("Mark", (0, 2.2f, 2.2f), (0.12f, 0.6f, 0.6f), (0.2f, 0.7f, 0.7f), (lasts, 0.7f, 0.7f))
                .Tint("Mark", (0, clear), (0.1f, Color.White), (lasts - 2, Color.White), (lasts, clear)));
    }
}
