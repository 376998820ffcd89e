using Brondelix.Content;
using Brondelix.Content.Puppets;

public static class Enemies
{
    const int Count = 40;
    const float HeroSpacing = 70;                   // units between the heroes

    /// Four heroes run to and fro among forty foes. Nobody is hit, and nothing is drawn.
    public static void FortyInAFight()
    {
        (GlobalParam.GlobalGameParam, GlobalParam.GlobalEditorParam, GlobalParam.FxList) = (GameTuning.Game, new(), new());
        AnimToHashCode.Init();
        Managers.Make();
        var ground = new SceneObject("Ground") { Layer = Layers.Ground };
        ground.Transform.Position = new(0, -1, 0);
        ground.Add<BoxCollider>().size = new(2000, 2);
        var heroes = Enumerable.Range(0, 4).Select(i => EngineObject.Copy(Walker.Body(-1), new Vector3(i * HeroSpacing, 0, 0), Quaternion.Identity).Get<Custom2DController>()).ToArray();
        for (int i = 0; i < heroes.Length; i++) heroes[i].playerIdInputs = -1 - i;
        foreach (var hero in heroes) PlayerNetSpawner.PutInPlay(hero);
        EnemiesManager.singleton.UpdatePlayerListAndFightZones(null);

        int frame = 0;
        var empty = Measure.TimeRounds(Frame);
        var beetle = Beetle();
        for (int i = 0; i < Count; i++) EnemiesManager.SpawnEnemy(beetle, new(i * 4 * HeroSpacing / Count - HeroSpacing / 2, 0, 0));
        Measure.Print($"{Count} enemies in a fight, a frame of one step", Measure.TimeRounds(Frame).Minus(empty));
        Console.WriteLine($"  {EnemiesManager.singleton.GetAllEnemyFightComponents().Count(fight => fight.IsInFight())} of them were fighting at the end");

        void Frame()
        {
            float way = (++frame / 50 % 6) switch { 0 => 1, 3 => -1, _ => 0 };
            foreach (var hero in heroes) hero.inputHandler.SetInputValue(InputType.horizontal, way);
            GameLoop.RunFrame(Clock.Step);
        }
    }

    /// Sixty foes as levels have them, drawings included: every third one sleeps, and a hero whom nothing harms stands among them.
    public static void SixtyOfAllKinds()
    {
        const int Crowd = 60;
        const float Wide = 70;                          // units
        Scenes.Load("EnemyPens");
        foreach (var pen in Scenes.FindAll<CreaturePen>()) pen.Enabled = false;
        GameLoop.RunFor(1);
        var guide = Scenes.FindFirst<YardGuide>();
        int level = Array.IndexOf(guide.names, "Three");
        guide.GoTo(level);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers) hero.HealthManager.invincible = true;
        var empty = Measure.TimeRounds(() => GameLoop.RunFrame(Clock.Step));
        string[] kinds = [.. Cast.Creatures.Except(Cast.Bosses)];
        for (int i = 0; i < Crowd; i++)
        {
            var foe = EnemiesManager.SpawnEnemy(Creatures.Reference(kinds[i % kinds.Length]).Prefab, (guide.stations[level] + new Vector2(i * Wide / Crowd - 20, 0.3f)).WithZ(0));
            GameLoop.RunFrame(Clock.Step);
            foe.Get<HealthManager>().invincible = true;     // or rollers would beat other foes, and fewer foes would be measured
            if (i % 3 == 0 && foe.Get<AI2DController>().Is(out var sleeper)) sleeper.stateMachine.TransitionTo(StateNames.WaitForTrigger);
        }
        Measure.Print($"{Crowd} enemies of {kinds.Length} kinds, a third asleep, a frame of one step", Measure.TimeRounds(() => GameLoop.RunFrame(Clock.Step)).Minus(empty));
        Console.WriteLine($"  {EnemiesManager.singleton.GetAllEnemyFightComponents().Count(fight => fight.IsInFight())} of {EnemiesManager.singleton.GetAllEnemiesCount() + EnemiesManager.singleton.GetAllLavaEnemiesCount()} awake enemies were fighting at the end");
    }

    static SceneObject Beetle()
    {
        var beetle = Foe.Body<EnemyGroundStateMachine>("Beetle", EnemySizeType.average, life: 9, width: 3.4f, height: 6, speed: 15)
            .WithAttackBox(new(3, 4), new(2, 3)).Attacks(EnemyAttackSetType.Normal, new EnemyAttack());
        return beetle.Child("Graphics", looks => beetle.Get<AI2DController>().graphics =
            looks.With<Animator>(a => a.graph = FoeAnimator.For("Beetle")).With<AnimationEventsHandler>().With<AnimatorWatcher>());
    }

    class AnimatorWatcher : Behaviour
    {
        public override void OnAnimated() => GetAbove<CustomBehavior>().UpdateAnimatorData();
    }
}
