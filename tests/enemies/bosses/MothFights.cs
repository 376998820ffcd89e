using static Bot;

/// The Lamp Moth, fought by players who know his tricks: they also strike his helpers, and the torches when his painted doubles appear.
public class MothFights : WatchedFights
{
    protected override string Arena => "Moth";
    protected override float Reach => 6;
    protected override int MostLosses => 2;
    protected override int LeastBeatings => 1;  // fewer than usual, as everybody is healed between two acts

    protected override Steps Choose(Bot bot) => new Spectator(bot).Choose();

    [Theory, InlineData(false), InlineData(true)]
    public void HeroesAreHiddenDuringHisRehearsal(bool isHurried)
    {
        var team = Begin(players: 4);
        Play(team[..1], 12, bot => [bot.Enter(static () => CinematicManager.isInCinematic)]);
        var scene = Scenes.FindAll<Cutscene>().Single(static each => each.IsPlaying);
        GameLoop.RunFrame(Frame);
        if (isHurried) CinematicManager.singleton.OnSkipCineButtonDown();
        int seen = 0;
        for (; scene.IsPlaying; GameLoop.RunFrame(Frame)) seen = Math.Max(seen, HeroesOnScreen);
        Assert.Equal(0, seen);
        Assert.True(GameLoop.RunUntil(static () => !CinematicManager.isInCinematic, 5, Frame));
        GameLoop.RunFor(0.5, Frame);
        Assert.Equal(4, HeroesOnScreen);
    }

    static int HeroesOnScreen => PlayerNetSpawner.SpawnedPlayers.Count(static hero => hero.customAnimator.MeshRenderer.IsVisible);

    // The boss's lamps pull the lights of beaten heroes towards him.
    static float DistanceOfLight => Vector2.Distance(PlaceOf(PlayerNetSpawner.DeadSouls[0]), PlaceOf(Fight.Boss));

    [Fact]
    public void HeRestsBetweenTwoActsAndThenAllHeroesAreBack()
    {
        var team = Begin(players: 4);
        Enter(team);
        team[1].Hero.HealthManager.SetLifeTo(0);
        Fight.Boss.HealthManager.SetLifeRatioTo(0.6f);
        GameLoop.RunFor(1.2, Frame);
        float away = DistanceOfLight;
        GameLoop.RunFor(2, Frame);
        Assert.True((Fight.Boss as AI2DController).IsIn(StateNames.Interval) && Fight.CurrentStep == 0);
        Assert.True(DistanceOfLight < away - 2, $"The light is {DistanceOfLight} from his lamps, and was {away}");
        Assert.Equal(3, PlayerNetSpawner.SpawnedPlayers.Count);
        GameLoop.RunFor(5.8, Frame);
        Assert.Equal((1, 4), (Fight.CurrentStep, PlayerNetSpawner.SpawnedPlayers.Count));
    }

    /// If blows could end the boss's rest, he would attack heroes while the curtain is still down.
    [Fact]
    public void HeRestsBetweenTwoActsEvenUnderBlows()
    {
        var team = Begin();
        Enter(team);
        var he = (AI2DController)Fight.Boss;
        he.HealthManager.SetLifeRatioTo(0.6f);
        GameLoop.RunFor(0.3, Frame);
        team[0].Hero.SetPosition(he.GetPosition() + new Vector3(-4, 0, 0));
        Bot.Play(team, _ => [.. Enumerable.Repeat(Strike(Thumbs.Buttons.Right), 20)], 7, () => Assert.True(he.IsIn(StateNames.Interval)));
        Assert.True(GameLoop.RunUntil(() => Fight.CurrentStep == 1, 5, Frame) && !he.enemyFight.HoldsBack);
    }

    [Fact]
    public void HisGuardBowsWithHimAndBehindHim()
    {
        Enter(Begin());
        var he = Fight.Boss as AI2DController;
        he.Get<TrickSequence>().Enabled = false;            // or he would soon bow again
        EnemiesManager.SpawnEnemy(Brondelix.Content.Creatures.Of("Guard"), he.GetPosition() + new Vector3(-6, 0.5f, 0), skipSpawningState: true);
        GameLoop.RunFor(0.4, Frame);
        var guard = Scenes.FindAll<AI2DController>().Single(each => each.Name.StartsWith("Guard"));
        he.Get<TrickSequence>().Enabled = false;
        he.stateMachine.TransitionTo(StateNames.RollingStun);
        GameLoop.RunFor(0.9, Frame);
        Assert.True(guard.IsAnimatorStateWithNameActive("Bow") && !guard.IsIn(StateNames.Defend), $"At {guard.GetPosition()}, he at {he.GetPosition()}, hero at {he.ClosestHero.GetPosition()}: {guard.stateMachine.GetCurrentStateName()}");
        Assert.True(guard.GetPosition().X > he.GetPosition().X && he.ClosestHero.GetPosition().X < he.GetPosition().X, "He stands before him");
        Assert.True(GameLoop.RunUntil(() => !he.IsIn(StateNames.RollingStun), 5, Frame));
        GameLoop.RunFor(0.4, Frame);
        Assert.False(guard.IsIn(StateNames.Puppet) || guard.IsAnimatorStateWithNameActive("Bow"), "He goes on bowing");
    }

    /// The boss's wings hide the heroes, so players can't see which way they face. Their blows must hit him all the same.
    [Theory, InlineData(-5), InlineData(5)]
    public void HeroesFacingAwayStillHitHimAsHeBows(float aside)
    {
        var bot = Begin()[0];
        Enter([bot]);
        var he = (AI2DController)Fight.Boss;
        he.Get<TrickSequence>().Enabled = false;
        he.stateMachine.TransitionTo(StateNames.AfterAttack);
        bot.Hero.SetPosition(he.GetPosition() + new Vector3(aside, 0, 0));
        if (bot.Hero.GetSpriteDirection() * aside < 0) bot.Hero.FlipCharacter(true);
        he.stateMachine.TransitionTo(StateNames.RollingStun);
        var points = he.GetBelow<WeakSpotSign>(true);
        float life = he.HealthManager.CurrentLife;
        int shown = 0;
        bool wasShown = false;
        Bot.Play([bot], _ => [.. Enumerable.Repeat(Strike(Thumbs.Buttons.None), 6)], 1.8f, () =>
        {
            if (points.IsShown && !wasShown) shown++;
            wasShown = points.IsShown;
        });
        Assert.True(he.HealthManager.CurrentLife < life - 5, $"He has {he.HealthManager.CurrentLife} of {life}");
        Assert.Equal(1, shown);                                  // the sign over his weak spot appears once, not again after each blow
    }

    [Fact]
    public void ATorchRemovesHisDoublesAndCatchesHim()
    {
        Enter(Begin(step: 2));
        var doubles = Fight.Boss.Get<Doubles>();
        for (int frame = 0; frame < 60 * 20 && !doubles.AreShown; frame++) GameLoop.RunFrame(Frame);
        Assert.Equal(5, doubles.paintedDoubles.Count(picture => picture.Object.Active));
        GameLoop.RunFor(0.7, Frame);
        FxSpawner.SpawnFx(Brondelix.Content.FoeEffects.TorchRing, Scenes.FindAll<CollisionSwitchCondition>().First(each => each.Name == "Torch").Transform.Position, null);
        var he = (AI2DController)Fight.Boss;
        Assert.True(GameLoop.RunUntil(() => he.IsIn(StateNames.Sneeze), 1.3, Frame) && !doubles.AreShown);
        float caught = Clock.Now;
        float upright = 0;
        GameLoop.RunUntil(() =>
        {
            if (he.IsAnimatorStateWithNameActive("Idle")) upright += Clock.Delta;
            return he.IsAnimatorStateWithNameActive("Landing");
        }, 6, Frame);
        Assert.InRange(Clock.Now - caught, 3.9f, 4.2f);          // seconds that the Moth stays caught: enough for a hero to run to him from the torch
        Assert.InRange(upright, 0, 0.2f);                        // he bows all the while
    }
}
