namespace Brondelix.Content;

/// Where a boss is fought: one picture wide. His level lays it where it wants, `new HedgeArena().Lay(248)`, and it has a scene of its own, in which
/// he can be tried alone. All places in it count from the middle of its ground, and its planes are laid out as the picture of 1920 by 1080 pixels
/// that heroes see there.
public abstract class BossArena(string name) : LevelPart("BossYard-" + name)
{
    public const float Half = 48;                   // units from the middle to either end

    // units from its ends at which heroes are stopped: the picture has room for all of them there, and for their signs
    const float Margin = 5;
    protected const float Tall = 400;               // units
    const float Wall = 2;
    const float Breath = 1;                         // second from his end until the gates open

    readonly List<BossFight.Step> steps = [];

    public string Name => name;

    /// Units from its ground to the storey above: what happens up there, or below, has nothing to do with him.
    public float? Ceiling { get; init; }

    protected BossFight Fight { get; private set; }

    /// On from when a hero has come in until the boss is beaten.
    public Switch Rages { get; private set; }

    /// Activated once he is.
    public Switch Won { get; private set; }

    /// One of the score, whose further layers come with the steps.
    public abstract string Tune { get; }
    public virtual Sounding.Recording Bed => null;

    /// Its ground from its left end to its right one. The level draws it, as a part of its own.
    public virtual (float x, float y)[] Floor => [(-Half, 0), (Half, 0)];
    protected virtual GroundKit Kit => GroundKit.Lawn;

    /// Else whatever slides in over its ends would push them against a wall.
    protected virtual bool HasWalls => true;

    /// There is no land behind it: the way on begins in his room, and the picture stays there with them.
    protected virtual bool IsTheEnd => false;

    /// Activated once everybody may go on: when he is beaten, unless something is left to do.
    protected Switch LetsGo { get; set; }

    /// Units from the middle at which heroes have come in.
    protected virtual float Entrance => -24;

    /// Holds from when they have.
    protected virtual SwitchCondition HaveCome() =>
        Reached(Ceiling is { } high ? Zone("Entrance", Entrance, high / 2, 6, high) : Zone("Entrance", Entrance, 0, 6, Tall));

    /// What stands there, and who is fought: one `Step` after the other.
    protected abstract void Furnish();

    /// Once, after the level's safe places; one of them lies between its ends.
    public BossArena Lay(float x, float y = 0)
    {
        In(new(x, y), () =>
        {
            Stage();
            Fight = At("Boss fight", 0).Put<BossFight>();
            Fight.onward = At("Way on", 0).Put<ContinueArrowActivable>();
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

    /// For whoever is badly hurt.
    protected static Activable Hearts() => Place("Hearts").Put<HeartsActivable>(h => h.heart = FindEffects.Heart);

    protected static void In(Vector2 middle, Action lay)
    {
        var before = Middle;
        Middle = middle;
        try { lay(); }
        finally { Middle = before; }
    }

    /// Units that its picture shows further down, where heroes stand lower than its ground: his name and his life lie over the picture's lower end.
    protected virtual float Deeper => 0;

    SceneObject Picture => Place("Picture", Middle.X, Middle.Y - Deeper)
        .Put<CameraFrame>(f => (f.width, f.height, f.fastSpeed) = (2 * Half + 1, 55, true)).Object;

    // With more players he stands more, and the lights of the beaten stay.
    static SceneObject BossRules => Place("Boss rules").With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.DeadSoulBreakSpecialRule);

    /// Goes on with a boss of its own when the one before is beaten; without one, when he has only that share of his life left.
    /// Who is beaten himself begins anew at the last step that is `kept`.
    protected BossFight.Step Step(SceneObject boss = null, float life = 1, int layers = 0, bool kept = false, Activable comes = null)
    {
        if (boss != null) Prepare(boss);
        steps.Add(new() { boss = boss == null ? null : boss.Get<CustomBehavior>(), life = life, layers = layers, isKept = kept, comes = comes });
        return steps[^1];
    }

    /// Activated as a later step of his begins.
    public Switch Begins(int step)
    {
        var begins = When();
        if (Fight.steps[step].comes is { } before) begins.Then(before);
        Fight.steps[step].comes = begins;
        return begins;
    }

    static void Prepare(SceneObject boss)
    {
        // of four who strike at once each is felt
        boss.Off().Tuned<HealthManager>(WithOneBar).Tuned<FightComponent>(f => f.canReceiveDamageCooldown = 0.05f);
        foreach (var hint in boss.GetAllBelow<HintWhenBlocked>(true)) hint.tellsAgain = 20;      // one who is being struck overlooks it easily
        // whoever left the picture in a long stride would stay as he was then, far from where he is
        if (boss.GetBelow<CustomAnimator>(true).Is(out var body)) body.forceUpdateEvenNotVisible = true;
    }

    /// The large one. The rules of his fight make him stand more when more play, so his life doesn't grow as well.
    internal static void WithOneBar(HealthManager health) =>
        (health.lifeBar, health.twoPlayersLifeFactor, health.threePlayersLifeFactor, health.fourPlayersLifeFactor) = (false, 1, 1, 1);

    // ---- the scene in which he is tried: a way with a mark for each later step, the lantern, and the arena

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

    /// What lies far behind it, laid out as the picture that heroes see there. A level has its own.
    protected virtual void Distance() => Background(Half);

    /// What one stands on there.
    protected virtual void Ground((float x, float y)[] line) => Land(Kit, line);

    // Whoever begins at a mark, or runs past it, finds the fight that far.
    void Mark(int step, float x)
    {
        At("Sign", x, 0, 0.3f).Child("Post", o => o.Scaled(0.7f, 0.7f).Drawn("orchard/things/sign"))
            .Child("Number", o => o.At(0, 4.3f, -0.1f)
                .With<Text>(t => (t.text, t.size, t.color, t.outline) = ($"step {step + 1}", 1.2f, Color.Hex("#573a6b"), 0)));
        When(Reached(Zone("Step", x, 0, 4, 20))).Then(Place("Begins later").Put<KeepStepActivable>(k => (k.fight, k.step) = (Fight, step)));
    }
}
