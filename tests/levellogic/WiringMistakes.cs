using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;
using static Brondelix.Content.Wiring;

public class WiringMistakes : ContentTest
{
    static T On<T>(string name, Action<T> set = null) where T : Component, new() => Place(name).Add(set);
    static EnableActivable Opener() => On<EnableActivable>("Opener", e => e.references = [Place("Gate")]);

    static EnemySpawnerActivable Burrow() => On<EnemySpawnerActivable>("Burrow", s =>
        (s.target, s.toSpawn, s.quantityToSpawn) = (s.Transform, [new() { assetBundleName = "fry", quantity = 2 }], 2));

    static TimedSwitchCondition Timer() => On<TimedSwitchCondition>("Timer", t => t.timer = new(1, 1));

    static void Circle(float delay)
    {
        var first = On<Switch>("First");
        first.Then(On<Switch>("Second").Then(first, after: delay));
    }

    static readonly Dictionary<string, Action> mistakes = new()
    {
        ["Door: Switch.activations[0].activable is empty"] = () => On<Switch>("Door").Then(null),
        ["Near: Switch.conditions[1] names \"Timer\" a second time"] = () =>
        {
            var timer = Timer();
            On<Switch>("Near").Tuned(s => s.conditions = [new() { trigger = timer }, new() { trigger = timer }]);
        },
        ["Never: Switch.conditions[1] needs \"Timer\" to be on and off at once"] = () =>
        {
            var timer = Timer();
            On<Switch>("Never").Tuned(s => s.conditions = [new() { trigger = timer }]).Unless(timer);
        },
        ["Door: Switch.activations[0].activable is \"Gate\", a template that was never placed"] = () => On<Switch>("Door").Then(Template("Gate").Add<ToggleActivable>()),
        ["Key: EnableActivable.references[0] is \"Gate\", a template that was never placed"] = () => On<EnableActivable>("Key", e => e.references = [Template("Gate")]),
        ["Timer: TimedSwitchCondition.timer has no length"] = () => On<TimedSwitchCondition>("Timer"),
        ["Ferry: PlatformMoverActivable.references name \"Ferry\", which has no PlatformMover"] = () => On<PlatformMoverActivable>("Ferry", a => a.target = a.Transform),
        ["Lift: MovingObjectActivable.references are 2"] = () => On<MovingObjectActivable>("Lift", m => (m.instantMove, m.destination, m.references) = (false, m.Transform, [Place("One"), Place("Two")])),
        ["Plate: ContactSwitchCondition.options has a solid zone"] = () => Place("Plate").With<BoxCollider>().With<ContactSwitchCondition>(c => c.options = CollisionOptions.Heroes),
        ["Bell: InputSwitchCondition.actionNeeded names no button"] = () => Place("Bell").With<BoxCollider>(c => c.IsTrigger = true).With<InputSwitchCondition>(c => c.collisionOptions = CollisionOptions.Heroes),
        ["Sights: FastCineTrigger.allTargets would move the camera into the level itself"] = () => On<FastCineTrigger>("Sights", t => t.allTargets = [new() { target = t.Transform }]),
        ["Scene: CinematicZoneTrigger.transitionInTime lets the camera rush"] = () => new Storyboard("Scene", 1).Trigger(there: 0.5f),
        ["Frame: CameraFrame.width is 0"] = () => On<CameraFrame>("Frame"),
        ["Rail: RailCamera.Object has no line"] = () => On<RailCamera>("Rail"),
        ["View: BoxCamera.Object has no BoxCollider"] = () => On<BoxCamera>("View"),
        ["Back: SetRespawnModeActivable.targetIndex is 2"] = () =>
        {
            On<RespawnPath>("Path", p => p.pathPoints = [default, default]);
            On<SetRespawnModeActivable>("Back", r => r.targetIndex = 2);
        },
        ["Back: SetRespawnModeActivable.modeOnActivate is Triggers"] = () =>
        {
            On<RespawnPath>("Path", p => p.pathPoints = [default]);
            On<SetRespawnModeActivable>("Back", r => r.modeOnActivate = RespawnMode.Triggers);
        },
        ["Burrow: EnemySpawnerActivable.target is empty"] = () => Burrow().target = null,
        ["End: FightEndSwitchCondition.spawners[1] is empty"] = () => On<FightEndSwitchCondition>("End", c => c.spawners = [Burrow(), null]),
        ["Tub: CollisionSwitchCondition.options.layers names only layers that never touch"] = () => Place("Tub").With<BoxCollider>(c => c.IsTrigger = true).With<CollisionSwitchCondition>(c => c.options.layers = LayerMask.Of(Layers.EnemyDamageReceiver)),
        ["Plate: ContactSwitchCondition.options.layers is empty"] = () => Place("Plate").With<BoxCollider>().With<ContactSwitchCondition>(),
        ["Weak: LifePointSwitchCondition.references[0] is a Transform"] = () => On<LifePointSwitchCondition>("Weak", c => c.references = [c.Transform]),
        ["First: Switch.activations[0] leads back"] = () => Circle(0),
        ["Burrow: EnemySpawnerActivable.quantityToSpawnThreePlayers is 3, but toSpawnThreePlayers holds only 2"] = () => Burrow().Tuned(s =>
            (s.differentWithMultiplayer, s.toSpawnThreePlayers, s.quantityToSpawnThreePlayers) = (true, s.toSpawn, 3)),
        ["Gate: EnableActivable.references name its own object"] = () => On<EnableActivable>("Gate"),
        ["Early: ActivateOnStart.toActivate[0] sets off the EnableActivable of \"Opener\""] = () => On<ActivateOnStart>("Early", d => d.toActivate = [When().Then(Opener())]),
        ["Eager: Switch.activations[0] sets off"] = () => On<Switch>("Eager").Unless(Timer()).Then(Opener()),
        ["Orb: Lume.noMove is off"] = () => On<Lume>("Orb"),
        ["Path: RespawnPath.targetPlayerPathIndex is 2"] = () => On<RespawnPath>("Path", p => (p.pathPoints, p.respawnMode, p.targetPlayerPathIndex) = ([default], RespawnMode.Target, 2)),
        ["Sign: Text.text has 鱻, which no font"] = () => On<Text>("Sign", t => t.text = "Fish 鱻"),
        ["Arena: EnemySpawnerTrigger.collidersToEnable would shut out a hero who comes back"] = () =>
        {
            On<RespawnPath>("Path", p => p.pathPoints = [default, new(60, 0)]);
            Collider[] walls = [.. new[] { 10, 50 }.Select(x => Place("Wall", x, 0).With<BoxCollider>().Get<Collider>())];
            On<EnemySpawnerTrigger>("Arena", a => a.collidersToEnable = walls);
        },
        ["Rule: SpecialRuleHolder.parameters are too few"] = () => On<SpecialRuleHolder>("Rule", h => h.rule = SpecialRules.RuleType.AbilitySet),
    };

    public static TheoryData<string> Messages => [.. mistakes.Keys];

    [Theory, MemberData(nameof(Messages))]
    public void TheBuildStopsAndNamesObjectAndField(string message) =>
        Assert.Contains(message, Assert.Throws<ContentException>(() => Build(pack => pack.Scene("Level", mistakes[message]))).Message);

    [Fact]
    public void TheCorrectedLevelsAreBuilt() => Build(pack => pack.Scene("Level", () =>
    {
        Circle(0.1f);
        Burrow();
        On<EnableActivable>("Gate", e => e.startActive = true);
        On<ActivateOnStart>("Patient", d => (d.delay, d.toActivate) = (0.1f, [Opener()]));
        Place("Asleep").Off().With<ActivateOnStart>(d => d.toActivate = [Opener()]);
        var opener = Opener();
        On<ActivateOnStart>("Late", d => d.toActivate = [opener]);
    }));
}
