namespace Brondelix.Content;

/// How heroes come into a scene, and where they come back after being beaten. Places are level coordinates, as in `LevelPart`.
public static class Heroes
{
    const float AbyssDepth = 60;                // units below the lowest safe place
    const float AbyssSize = 20000;

    /// Puts the start on the ground. `way` leads over safe places from the start to the end: a hero who is beaten while alone returns to the last
    /// one that he has passed. Put one just before each lantern, too, or a hero who begins there and is beaten at once returns far back.
    /// List the first place of a storey twice, the first time slightly lower, or heroes who are beaten just before it return to the storey they came from.
    /// A hero who falls 60 units below the lowest safe place dies. Returns the checkpoint of the start.
    public static SceneObject Start((float x, float y) start, params (float x, float y)[] way)
    {
        Vector2 begin = LevelPart.World(start);
        Vector2[] safe = [.. way is [var first, ..] && first == start ? [] : new[] { begin }, .. way.Select(LevelPart.World)];
        Place("Respawn path").With<RespawnPath>(p => p.pathPoints = safe);
        Place("Abyss", begin.X, safe.Min(place => place.Y) - AbyssDepth - AbyssSize / 2).OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(AbyssSize, AbyssSize), true))
            .With<DamageTrigger>(d => (d.killInstantly, d.layers, d.cooldown) = (true, LayerMask.Of(Layers.Player, Layers.Enemy), 0));
        Place("Way back").With<ContinueArrowActivable>().With<WayBackArrow>(w => w.arrow = w.Get<ContinueArrowActivable>());
        return Place("Start", begin.X, begin.Y).With<CheckPoint>(c => (c.id, c.descriptor, c.offsetPerPlayer) = (0, "Start", new(6, 0, 0)));
    }

    /// A checkpoint on the ground. It lights when a hero passes, even high above it. Number them along the level, from 1.
    public static SceneObject Lantern(int id, float x, float y, float reach = 40)
    {
        var place = LevelPart.World(x, y);
        var lantern = Place("Lantern " + id, place.X, place.Y + 0.5f).OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(6, reach), new(0, reach / 2 - 1), true))
            .With<CheckPoint>(c =>
            {
                (c.id, c.descriptor) = (id, "Lantern " + id);
                (c.autoUnlocked, c.offsetPerPlayer) = (true, new(4.5f, 0, 0));
            });
        return lantern.ShowsLantern();
    }

    /// Gives a checkpoint a lantern, which lights up when the checkpoint is reached.
    public static SceneObject ShowsLantern(this SceneObject checkpoint) =>
        checkpoint.Child("Post", o => o.At(-3.2f, -0.7f, 0.8f).Drawn("souls/post"))
            .Child("Husk", husk => husk.At(-0.05f, 9.5f, 0.79f).With<Sway>(s => s.degrees = 4).With<Tavik.Visual.RestsUnseen>()
                .Child("Glow", o => o.At(0, -2.6f).Scaled(0, 0)
                    .With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial) = (Drawings.Art("orchard/things/glow"), FarScenery.Shine(1))))
                .Child("Skin", o => o.At(0, 0, -0.01f).Scaled(0.72f, 0.72f).Drawn("orchard/things/lantern", Unlit)))
            .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([LanternLightingUp], false))
            .Tuned<CheckPoint>(c =>
            {
                (c.animComp, c.animToPlayOnActivation) = (c.Get<ClipPlayer>(), "Light");
                (c.soundReceiver, c.soundActivationEvent) = (c.Object, "Checkpoint_Unlock");
            });

    /// A checkpoint that stays dark until the team's gauge of oil is full and a hero presses grab in front of it.
    public static SceneObject HungryLantern(int id, float x, float y) => Lantern(id, x, y)
        .Child("Wants", o => o.At(-3.1f, 4, 0.75f).Drawn("finds/oil").Sways(degrees: 8, seconds: 2))
        .Child(Prompts.Zone(ActionId.Grab, width: 6, glyphAt: 11), prompt => prompt.Get<InputNeeded>().onlyWorkOnce = false)
        .Tuned<ClipPlayer>(p => p.clips = [LanternLightingUp.Switch("Wants", (0, false)), LanternHoping, LanternGivingUp])
        .Tuned<CheckPoint>(c =>
        {
            (c.autoUnlocked, c.inputNeeded) = (false, c.GetBelow<InputNeeded>(true));
            (c.animToPlayOnPlayerNear, c.animToPlayOnNoPlayer) = ("Hope", "GiveUp");
        });

    /// The exit: heroes who pass this place, on the ground or above it, go in. It leads to the results screen, and from there to the map,
    /// where the next level opens.
    public static SceneObject Exit(float x, float y) => LevelPart.At("Exit", x, y).OnLayer(Layers.LevelDesign)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(4, 80), new(2.5f, 39), true))
        .With<TransitionPoint>(t => (t.fxOnArrival, t.fadeDuration, t.endOfLevelStats) = (HeroSpawnLights.Arrival, 0.6f, false));

    static Clip LanternHoping => new ObjectClip("Hope", 0.7f, true).Tint("Husk/Skin", (0, Unlit), (0.35f, Color.Hex("#e0b8b0")), (0.7f, Unlit));
    static Clip LanternGivingUp => new ObjectClip("GiveUp", 0.1f).Tint("Husk/Skin", (0, Unlit));

    public static readonly Color Unlit = Color.Hex("#6a5596");

    static ObjectClip LanternLightingUp => new ObjectClip("Light", 0.8f)
        .Tint("Husk/Skin", (0, Unlit), (0.15f, Color.White))
        .Scale("Husk/Skin", (0, 0.72f, 0.72f), (0.1f, 0.85f, 0.6f), (0.25f, 0.8f, 0.92f), (0.5f, 0.8f, 0.8f))
        .Scale("Husk/Glow", (0, 0, 0), (0.25f, 3, 3), (0.8f, 1.7f, 1.7f));
}
