namespace Brondelix.Content;

/// The place where a boss is fought, one screen wide. His level puts it where it wants, `new HedgeArena().Lay(248)`, and it also has a scene of its own
/// for trying the boss alone. All positions in it count from the middle of its ground, and its planes are laid out in the 1920 by 1080 pixels
/// that players see there.
public abstract class BossArena(string name) : LevelPart("BossYard-" + name)
{
    public const float Half = 48;                   // units from the middle to either end

    // units from either end at which heroes are stopped, so that all of them and their signs stay on screen
    const float Margin = 5;
    protected const float Tall = 400;               // units
    const float Wall = 2;
    const float Breath = 1;                         // second from the boss's end until the gates open

    readonly List<BossFight.Step> steps = [];

    public string Name => name;

    /// Units from the arena's ground to the storey above. Heroes on other storeys have nothing to do with the fight.
    public float? Ceiling { get; init; }

    protected BossFight Fight { get; private set; }

    /// On from when a hero has come in until the boss is beaten.
    public Switch Rages { get; private set; }

    /// Activated once the boss is beaten.
    public Switch Won { get; private set; }

    /// A tune from the score. Later steps of the fight add its further layers.
    public abstract string Tune { get; }
    public virtual Sounding.Recording Bed => null;

    /// The arena's ground from its left end to its right one. The level draws it as part of its own.
    public virtual (float x, float y)[] Floor => [(-Half, 0), (Half, 0)];
    protected virtual GroundKit Kit => GroundKit.Lawn;

    /// Whether walls stop heroes at the ends. Off where something slides in over the ends, or it would push heroes against a wall.
    protected virtual bool HasWalls => true;

    /// On if no land lies behind the arena: the way on then begins in the boss's room, and the camera stays there with the heroes.
    protected virtual bool IsTheEnd => false;

    /// Activated once heroes may leave: when the boss is beaten, or later if something is left to do.
    protected Switch LetsGo { get; set; }

    /// Units from the middle at which heroes count as having come in.
    protected virtual float Entrance => -24;

    /// Turns on once the heroes have come in.
    protected virtual SwitchCondition HaveCome() =>
        Reached(Ceiling is { } high ? Zone("Entrance", Entrance, high / 2, 6, high) : Zone("Entrance", Entrance, 0, 6, Tall));

    /// Places everything in the arena, and adds the fight: one `Step` after the other.
    protected abstract void Furnish();

    /// Call it once, after the level's safe places; one of them must lie inside the arena.
    public BossArena Lay(float x, float y = 0)
    {
        In(new(x, y), () =>
        {
            Stage();
            Fight = At("Boss fight", 0).Add<BossFight>();
            Fight.onward = At("Way on", 0).Add<ContinueArrowActivable>();
            (Rages, Won) = (When(HaveCome()), When(Place("Beaten").Put<BossBeatenSwitchCondition>(c => c.fight = Fight)));
            Rages.Then(FightRing.Around(-Half, Half, 0, Wall, Ceiling, Margin, HasWalls).Switched(), stays: IsTheEnd).Then(Picture.Switched(), stays: IsTheEnd)
                .Then(FightRing.ReturnInside(-Half, Half, ground: 0), stays: IsTheEnd).Then(BossRules.Switched()).Then(Fight);
            Furnish();
            Fight.steps = [.. steps];
            (LetsGo == null ? Won : LetsGo).ThenOff(Rages, after: Breath);
            Won.Then(Hearts(), after: LetsGo == null ? 0 : Breath);
        });
        return this;
    }

    /// Drops hearts for badly hurt heroes.
    protected static Activable Hearts() => Place("Hearts").Put<HeartsActivable>(h => h.heart = FindEffects.Heart);

    protected static void In(Vector2 middle, Action lay)
    {
        var before = Middle;
        Middle = middle;
        try { lay(); }
        finally { Middle = before; }
    }

    /// Units by which the camera looks lower, where heroes stand below the arena's ground: the boss's name and life cover the lower edge of the screen.
    protected virtual float Deeper => 0;

    SceneObject Picture => Place("Picture", Middle.X, Middle.Y - Deeper)
        .Put<CameraFrame>(f => (f.width, f.height, f.fastSpeed) = (2 * Half + 1, 55, true)).Object;

    // The more players, the less damage the boss takes from each blow. The souls of beaten heroes can be broken.
    static SceneObject BossRules => Place("Boss rules").With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.DeadSoulBreakSpecialRule);

    /// Adds a step to the fight. With its own boss, it begins once the boss before is beaten; without one, when the boss has only this share of his life left.
    /// Beaten heroes start again at the last step that is `kept`.
    protected BossFight.Step Step(SceneObject boss = null, float life = 1, int layers = 0, bool kept = false, Activable comes = null)
    {
        if (boss != null) Prepare(boss);
        steps.Add(new() { boss = boss == null ? null : boss.Get<CustomBehavior>(), life = life, layers = layers, isKept = kept, comes = comes });
        return steps[^1];
    }

    /// Returns a switch that is activated when this later step begins.
    public Switch Begins(int step)
    {
        var begins = When();
        if (Fight.steps[step].comes is { } before) begins.Then(before);
        Fight.steps[step].comes = begins;
        return begins;
    }

    static void Prepare(SceneObject boss)
    {
        // so short that blows of four heroes at once all count
        boss.Off().Tuned<HealthManager>(WithOneBar).Tuned<FightComponent>(f => f.canReceiveDamageCooldown = 0.05f);
        foreach (var hint in boss.GetAllBelow<HintWhenBlocked>(true)) hint.tellsAgain = 20;      // players under attack easily overlook it
        // otherwise a boss who leaves the screen in a long stride would freeze in it, far from where he is
        if (boss.GetBelow<CustomAnimator>(true).Is(out var body)) body.forceUpdateEvenNotVisible = true;
    }

    /// Leaves the boss only the large life bar. The fight's rules already make him tougher for more players, so his life doesn't grow as well.
    internal static void WithOneBar(HealthManager health) =>
        (health.lifeBar, health.twoPlayersLifeFactor, health.threePlayersLifeFactor, health.fourPlayersLifeFactor) = (false, 1, 1, 1);

    // ---- the scene for trying the boss: a way with a mark for each later step, the lantern, and the arena

    protected const float Alone = 150;              // units from the left end of that scene to its middle

    const float First = 74, Lantern = 88, Apart = 12;         // units from the scene's left end

    protected sealed override void Make()
    {
        Managers.Make();
        Place("Skills").With<AllPowersLearned>();
        In(new(Alone, 0), Distance);
        Ground([(-80, 0), .. Floor.Select(point => (Alone + point.x, point.y)), (Alone + Half + 80, 0)]);
        Fence(0, 0);
        Fence(Alone + Half + 40, 0);
        Heroes.Start((First, 0), (Alone + Entrance, 0), (Alone + Half + 10, 0));
        Heroes.Lantern(1, Lantern, 0);
        LevelCamera.Place(First, LevelCamera.HeadRoom, Scene, (0, 0), (Alone + Half + 40, 0));
        Lay(Alone);
        for (int step = 1; step < steps.Count; step++) Mark(step, First - step * Apart);
    }

    /// The distant background of that scene, laid out as the picture that players see there. A level has its own.
    protected virtual void Distance() => Background(Half);

    /// The ground of that scene.
    protected virtual void Ground((float x, float y)[] line) => Land(Kit, line);

    // Heroes who begin at a mark, or run past it, start the fight at that step.
    void Mark(int step, float x)
    {
        At("Sign", x, 0, 0.3f).Child("Post", o => o.Scaled(0.7f, 0.7f).Drawn("orchard/things/sign"))
            .Child("Number", o => o.At(0, 4.3f, -0.1f)
                .With<Text>(t => (t.text, t.size, t.color, t.outline) = ($"step {step + 1}", 1.2f, Color.Hex("#573a6b"), 0)));
        When(Reached(Zone("Step", x, 0, 4, 20))).Then(Place("Begins later").Put<KeepStepActivable>(k => (k.fight, k.step) = (Fight, step)));
    }
}
