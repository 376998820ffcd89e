namespace Brondelix.Content;

/// The place where a boss is fought, one screen wide. A level places it with `new HedgeArena().PlaceAt(248)`, and a scene of its own lets you try the boss alone.
/// All positions count from the middle of the arena's ground. Only drawings are placed in pixels, on a picture of 1920 by 1080 that shows the whole arena.
public abstract class BossArena(string name) : LevelPart("BossYard-" + name)
{
    public const float Half = 48;                   // units from the middle to either end

    // units from either end at which heroes are stopped, so that all of them and their signs stay on screen
    const float WallMargin = 5;
    protected const float ZoneHeight = 400;         // units
    const float WallThickness = 2;
    const float GateDelay = 1;                      // second from the boss's defeat until the gates open

    readonly List<BossFight.Step> steps = [];

    public string Name => name;

    /// Units from the arena's ground to the storey above. Heroes on other storeys have nothing to do with the fight.
    public float? Ceiling { get; init; }

    protected BossFight Fight { get; private set; }

    /// On from when a hero has come in until the gates open again.
    public Switch DuringFight { get; private set; }

    /// Activated once the boss is beaten.
    public Switch Won { get; private set; }

    /// Name of the tune that plays during the fight. Later parts of the fight add more instruments to it.
    public abstract string Music { get; }
    public virtual Sounding.Recording AmbientSound => null;

    /// The ground from the arena's left end to its right end, in the scene for trying the boss. Levels lay their own ground.
    public virtual (float x, float y)[] GroundLine => [(-Half, 0), (Half, 0)];
    protected virtual GroundKit Kit => GroundKit.Lawn;

    /// Whether walls stop heroes at the ends. Off where something slides in from the ends, because it would push heroes against a wall.
    protected virtual bool HasWalls => true;

    /// Whether there is no land beyond the arena. Heroes then leave from a place inside it, and its walls and its view stay after the fight.
    protected virtual bool IsDeadEnd => false;

    /// Activated once heroes may leave. Null if they may leave as soon as the boss is beaten.
    protected Switch GateSwitch { get; set; }

    /// Units from the middle at which heroes count as having come in.
    protected virtual float EntranceX => -24;

    /// Turns on once a hero has come in.
    protected virtual SwitchCondition HeroesEntered() =>
        Reached(Ceiling is { } high ? Zone("Entrance", EntranceX, high / 2, 6, high) : Zone("Entrance", EntranceX, 0, 6, ZoneHeight));

    /// Places everything in the arena, and adds the fight: one `AddStep` after the other.
    protected abstract void Furnish();

    /// Call it once, after the level's safe places; one of them must lie inside the arena.
    public BossArena PlaceAt(float x, float y = 0)
    {
        In(new(x, y), () =>
        {
            MakePlanes();
            Fight = At("Boss fight", 0).Add<BossFight>();
            Fight.afterLastScene = At("Way on", 0).Add<ContinueArrowActivable>();
            (DuringFight, Won) = (When(HeroesEntered()), When(Place("Beaten").Add<BossBeatenSwitchCondition>(c => c.fight = Fight)));
            DuringFight.Then(FightRing.Around(-Half, Half, 0, WallThickness, Ceiling, WallMargin, HasWalls).SwitchedOn(), stays: IsDeadEnd).Then(CameraView.SwitchedOn(), stays: IsDeadEnd)
                .Then(FightRing.RespawnInside(-Half, Half, ground: 0), stays: IsDeadEnd).Then(BossRules.SwitchedOn()).Then(Fight);
            Furnish();
            Fight.steps = [.. steps];
            (GateSwitch == null ? Won : GateSwitch).ThenOff(DuringFight, after: GateDelay);
            Won.Then(Hearts(), after: GateSwitch == null ? 0 : GateDelay);
        });
        return this;
    }

    /// Drops hearts for badly hurt heroes.
    protected static Activable Hearts() => Place("Hearts").Add<DropHeartsActivable>(h => h.heartFx = PickupEffects.DroppedHeart);

    protected static void In(Vector2 middle, Action lay)
    {
        var before = SceneryMiddle;
        SceneryMiddle = middle;
        try { lay(); }
        finally { SceneryMiddle = before; }
    }

    /// Units by which the camera looks lower, for an arena where heroes also stand below the ground.
    /// Otherwise the boss's name and life bar, at the lower edge of the screen, would cover them.
    protected virtual float ExtraViewBelow => 0;

    SceneObject CameraView => Place("Picture", SceneryMiddle.X, SceneryMiddle.Y - ExtraViewBelow)
        .Add<CameraFrame>(f => (f.width, f.height, f.fastSpeed) = (2 * Half + 1, 55, true)).Object;

    // The more players, the less damage the boss takes from each blow.
    static SceneObject BossRules => Place("Boss rules").With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.DeadSoulBreakSpecialRule);

    /// Adds a step to the fight. A step with a `boss` begins once the boss before is beaten.
    /// Any other step begins once the current boss has only the share `life` of his life left.
    /// If `life` is 1, such a step begins when the boss's own code calls `EnterNextStep`.
    /// Beaten heroes start again at the last step that is `kept`.
    protected BossFight.Step AddStep(SceneObject boss = null, float life = 1, int layers = 0, bool kept = false, Activable comes = null)
    {
        if (boss != null) Prepare(boss);
        steps.Add(new() { boss = boss == null ? null : boss.Get<CustomBehavior>(), life = life, layers = layers, isCheckpoint = kept, onEnter = comes });
        return steps[^1];
    }

    /// Returns a switch that is activated when this step of the fight begins.
    public Switch StepBegins(int step)
    {
        var begins = When();
        if (Fight.steps[step].onEnter is { } before) begins.Then(before);
        Fight.steps[step].onEnter = begins;
        return begins;
    }

    static void Prepare(SceneObject boss)
    {
        // The cooldown after a hit is so short that blows of four heroes at once all count.
        boss.Off().Tuned<HealthManager>(WithBossBar).Tuned<FightComponent>(f => f.canReceiveDamageCooldown = 0.05f);
        foreach (var hint in boss.GetAllBelow<HintOnBlockedHits>(true)) hint.repeatAfter = 20;   // players under attack easily overlook it
        // The boss is animated even off screen. If he froze there, he would be drawn far from where he really is.
        if (boss.GetBelow<CustomAnimator>(true).Is(out var body)) body.forceUpdateEvenNotVisible = true;
    }

    /// Leaves the boss only the large life bar. The fight's rules already make him tougher for more players, so his life doesn't grow as well.
    internal static void WithBossBar(HealthManager health) =>
        (health.lifeBar, health.twoPlayersLifeFactor, health.threePlayersLifeFactor, health.fourPlayersLifeFactor) = (false, 1, 1, 1);

    // ---- the scene for trying the boss: a path with a sign for each later stage of the fight, the lantern, and the arena

    protected const float OwnSceneMiddleX = 150;    // units from the left fence of that scene to the middle of the arena

    const float FirstMarkX = 74, LanternX = 88, MarkSpacing = 12; // x where heroes start; x of the lantern; units between two signs, which stand to the left of the heroes' start

    protected sealed override void Make()
    {
        Managers.Make();
        Place("Skills").With<AllPowersLearned>();
        In(new(OwnSceneMiddleX, 0), Distance);
        Ground([(-80, 0), .. GroundLine.Select(point => (OwnSceneMiddleX + point.x, point.y)), (OwnSceneMiddleX + Half + 80, 0)]);
        Fence(0, 0);
        Fence(OwnSceneMiddleX + Half + 40, 0);
        Heroes.Start((FirstMarkX, 0), (OwnSceneMiddleX + EntranceX, 0), (OwnSceneMiddleX + Half + 10, 0));
        Heroes.Lantern(1, LanternX, 0);
        LevelCamera.Place(FirstMarkX, LevelCamera.HeightOverHeroes, Scene, (0, 0), (OwnSceneMiddleX + Half + 40, 0));
        PlaceAt(OwnSceneMiddleX);
        for (int step = 1; step < steps.Count; step++) PlaceStepMark(step, FirstMarkX - step * MarkSpacing);
    }

    /// The distant background of the scene for trying the boss. Levels with this boss have a background of their own.
    protected virtual void Distance() => Background(Half);

    /// The ground of the scene for trying the boss.
    protected virtual void Ground((float x, float y)[] line) => Land(Kit, line);

    // Heroes who begin at this sign, or run past it, start the fight at the step that is written on it.
    void PlaceStepMark(int step, float x)
    {
        At("Sign", x, 0, 0.3f).Child("Post", o => o.Scaled(0.7f, 0.7f).Drawn("orchard/things/sign"))
            .Child("Number", o => o.At(0, 4.3f, -0.1f)
                .With<Text>(t => (t.text, t.size, t.color, t.outlineWidth) = ($"step {step + 1}", 1.2f, Color.Hex("#573a6b"), 0)));
        When(Reached(Zone("Step", x, 0, 4, 20))).Then(Place("Begins later").Add<BossCheckpointActivable>(k => (k.fight, k.step) = (Fight, step)));
    }
}
