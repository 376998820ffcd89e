/*
 * Builds the templates for finds that drop, and for the flights and bursts that follow when
 * something is taken or broken. All pairs each with a count of ready copies and builds them anew
 * at each read. FlyingTo is the base of all finds that travel to the HUD: a "Hop" clip of 0.6
 * seconds pops the drawing up and turns it, while MoveToUI carries it to its goal, slowly at first
 * and then fast. FlyingPip adds the rising notes to it, and OilToGauge adds a component that wakes
 * only on arrival. Sparks is public, so that other effects can chain it too.
 */
namespace Brondelix.Content;

/// Things that fall out of foes and pots, and effects for picking things up.
public static class PickupEffects
{
    /// <summary>
    /// The values are the names that the templates get, and some differ from their constants:
    /// SpilledPip is "Coin" and Oil is "LumeOil". Oil and OilTaken look and sound the same, but
    /// only Oil adds to the gauge by itself.
    /// </summary>
    public const string SpilledPip = "Coin", DroppedHeart = "LumeLife", DroppedPowerLight = "LumePower", Oil = "LumeOil", HangingHeart = "WaitingHeart",
        PipTaken = "PipTaken", WebPipTaken = "WebPipTaken", SpilledPipTaken = "SpilledPipTaken", LargePipTaken = "LargePipTaken",
        TreasureTaken = "TreasureTaken",
        HeartTaken = "HeartTaken", PowerTaken = "PowerTaken", OilTaken = "OilTaken", PotBroken = "PotBroken", NutBroken = "NutBroken",
        PaperCrumpled = "PaperCrumpled", LightRing = "LightRing", Spark = "Spark", SparkOut = "SparkOut";

    /// <summary>
    /// All flying pips share this one list of sounds, whichever counter they fly to.
    /// </summary>
    public static string[] PipNotes => Sounding.PickupSounds.PipEvents;

    /// All pickup effects, each with the number of copies that are kept ready.
    public static (SceneObject Effect, int Ready)[] All =>
    [
        (Pickups.SpilledPip(SpilledPip), 6),
        (Refills.Heart().Dropped(DroppedHeart), 3),
        (Refills.PowerLight().Dropped(DroppedPowerLight), 3),
        (Refills.Heart().Named(HangingHeart), 1),
        (OilToGauge(), 4),
        (FlyingPip(MoveToUI.FollowType.PipCount, PipTaken, Pickups.PipArt, 1.45f), 12),
        (FlyingPip(MoveToUI.FollowType.Purse, WebPipTaken, Pickups.WebPipArt, 1.5f), 5),
        (FlyingPip(MoveToUI.FollowType.Purse, SpilledPipTaken, Pickups.PipArt, 1.45f), 6),
        (FlyingPip(MoveToUI.FollowType.PipCount, LargePipTaken, Pickups.LargePipArt, 2.3f).With<SoundOnEnable>(s => s.sound = "Coin_Pick"), 2),
        (FightEffects.Effect(TreasureTaken, "Tool_Take").Ring(16).Sparks(18, "#fff0a0", speed: 34), 1),
        (FightEffects.Effect(HeartTaken, "Life_Pick").Ring(8).Sparks(9, "#c6f07a"), 2),
        (FightEffects.Effect(PowerTaken, "Power_Pick").Ring(8).Sparks(9, "#ffe45e"), 2),
        (FlyingTo(MoveToUI.FollowType.CheckPointGauge, OilTaken, "finds/oil", 0.9f).With<SoundOnEnable>(s => s.sound = "Oil_Pick"), 4),
        (FightEffects.Effect(PotBroken, "Pot_Break").Cloud(6, size: 2.6f).Pieces("finds/clay", 11, size: 1.7f), 1),
        (FightEffects.Effect(NutBroken, "Crate_Break").Cloud(7, size: 3).Pieces("finds/husk", 11, size: 2), 1),
        (FightEffects.Effect(PaperCrumpled, "Swallow_Land").Pieces("effects/bit-yestin", 7, size: 1), 1),
        (Torch.MakeLightRing(LightRing), 2),
        (Content.Sparks.Spark(Spark), 3),
        (FightEffects.Effect(SparkOut, "Spark_Out").Flare("ouch", 2.4f).Cloud(4, size: 1.4f), 2),
    ];

    /// <summary>
    /// Renames the very object it gets and returns it, without making a copy. So it needs an object
    /// of its own: the hanging heart comes from a separate call of Refills.Heart(), not from the
    /// one that is dropped.
    /// </summary>
    static SceneObject Named(this SceneObject effect, string name)
    {
        effect.Name = name;
        return effect;
    }

    /// <summary>
    /// The goal decides whether a pip flies to the pip count or to the purse. The size is the scale
    /// that the hop works from: with 1.45 the drawing grows from nothing to about 2.1 in width and
    /// height, then shrinks to 1.16.
    /// </summary>
    static SceneObject FlyingPip(MoveToUI.FollowType goal, string name, string art, float size) =>
        FlyingTo(goal, name, art, size).With<RisingSound>(s => s.sounds = PipNotes);

    // Oil from a foe needs no hero to pick it up: it counts when it reaches the gauge.
    static SceneObject OilToGauge()
    {
        // Art, size and sound are the same as for OilTaken, so players see no difference between
        // the two.
        var drop = FlyingTo(MoveToUI.FollowType.CheckPointGauge, Oil, "finds/oil", 0.9f).With<SoundOnEnable>(s => s.sound = "Oil_Pick");
        // This component acts when it is enabled, so it has to start disabled; otherwise the oil
        // would count as soon as the drop appears. MoveToUI, which FlyingTo has already added,
        // enables it on impact.
        var pouring = drop.Add<CheckPointLumeOnEnable>(l => l.Enabled = false);
        return drop.Tuned<MoveToUI>(m => m.toEnableOnImpact = [pouring]);
    }

    // A find that hops out of a puff of sparks, and then flies fast to its place on the HUD.
    static SceneObject FlyingTo(MoveToUI.FollowType goal, string name, string art, float size) => Template(name).Sparks(6, "#fff0a0", speed: 18)
        .Child("Art", o => o.At(0, 0, -1).Scaled(size, size).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art(art), 6)))
        .Plays(new ObjectClip("Hop", 0.6f).Scale("Art", (0, size, size), (0.08f, 1.45f * size, 1.45f * size), (0.6f, 0.8f * size, 0.8f * size))
            .Turn("Art", (0, 0), (0.6f, -380)))
        .With<MoveToUI>(m =>
        {
            (m.type, m.changeColor, m.speed) = (goal, false, 230);
            (m.rotationSpeed, m.normalTime, m.minDistToImpact) = (50, 0.6f, 2);
            (m.speedDependingOnTime, m.rotationSpeedDependingOnTime) =
                (Curve.Through(new(0, 0.2f), new(0.3f, 0.1f), new(1, 1)), Curve.Through(new(0, 0), new(0.25f, 0.1f), new(0.6f, 1)));
        });

    /// <summary>
    /// Speeds spread from half the given value to the whole, so the default of 22 gives 11 to 22.
    /// The strong drag stops the sparks close to their start, and world space leaves them behind
    /// when the find flies off. Colours lie between the given one and white.
    /// </summary>
    public static SceneObject Sparks(this SceneObject effect, int number, string color, float speed = 22) => effect.Burst("Sparks", "souls/spark", number, p =>
    {
        (p.inWorldSpace, p.radius, p.startSpeed) = (true, 0.8f, new(speed / 2, speed));
        (p.drag, p.startColor, p.otherColor) = (6, Color.Hex(color), Color.White);
        (p.lifetime, p.startSize, p.angularVelocity) = (new(0.25f, 0.45f), new(1.1f, 2), new(-200, 200));
        // Sparks shrink to zero by the end of their life, so they go out without a visible cut.
        p.sizeOverLife = new(new CurveKey(0, 0.6f), new(0.15f, 1), new(1, 0));
    });
}
