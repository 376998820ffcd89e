namespace Brondelix.Content;

/// The managers that every scene with characters needs.
public static class Managers
{
    /// Managers for a scene that can be opened on its own. In the real game they never wake, because those of the loader scene are already there.
    public static SceneObject Make() => Place("Managers").With<StandaloneStart>(s => s.levelHeight = LevelPart.World(0, 0).Y).WithAllManagers(playsAtOnce: false);

    /// Managers for the loader scene, which serve all other scenes, too.
    public static SceneObject MakePermanentOnes() => Place("Managers").With<DontDestroyOnLoad>().WithAllManagers(playsAtOnce: true);

    /// Adds the sound mixer. It must exist before settings and options are read.
    public static SceneObject WithMixer(this SceneObject o) => o.With<GlobalAudioManager>(m => m.audioMixer = new() { Name = "Mixer" });

    static SceneObject WithAllManagers(this SceneObject o, bool playsAtOnce) => o.With<EventManager>().With<DelayableManager>().With<TavikTimerManager>()
        .With<TimeManager>().WithMixer().WithFastForward()
        .With<PlayerNetSpawner>(r => Roster.Filled(r).Enabled = playsAtOnce).With<TargetObjectsManager>().With<GrabbableManager>()
        .With<GlobalAbilitySet>().With<SpecialRules>()
        .With<InputVisual>(ButtonGlyphs.SetUp).With<FxSpawner>().With<ObjectCurveMover>(Tune).With<Tavik.Visual.CullingGroupManager>().With<Vibration>()
        .With<PlayerOverrideAnimationManager>().With<StatisticsManager>().With<BonusManager>().With<MultiplayerSpecialBehaviors>()
        .Child("Enemies", enemies => enemies.Off().With<EnemiesManager>(m => m.enemySizeCategory = EnemySizes.All).Active = true)     // switched on only once `enemySizeCategory` is set
        .Child("Modes", modes => modes.With<AdventureBehavior>().With<RunnerBehavior>(r => r.Enabled = false)).With<GlobalGameplayManager>();

    // A short rattle from side to side.
    static void Tune(ObjectCurveMover m)
    {
        (m.xChange, m.yChange, m.zChange) =
            (Tremble.Of(64, 0.0175f, 1, seconds: 100), Tremble.Of(64, 0.004f, 2, seconds: 100), Tremble.Of(32, 0.0175f, 3, seconds: 100));
        m.envelope = Curve.Line(0, 1, 1, 0);
    }
}
