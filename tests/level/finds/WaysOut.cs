using static Brondelix.Content.SceneBuilding;

/// Exits, and the triggers that move heroes along a level.
public class WaysOut : RosterTest
{
    static T Zone<T>(float x) where T : Component, new() =>
        Place("Zone", x, Floor + 3).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(2, 6), true)).Add<T>();

    public WaysOut()
    {
        Join(1);
        Wait(1);
        Put(0, -10);
        Put(1, -20);
    }

    [Theory]
    [InlineData(LoadType.Normal, true, 1)]
    [InlineData(LoadType.MapFromMainMenu, false, 5)]
    public void AnExitWaitsForTheOtherHeroesButNotForEver(LoadType type, bool friendComes, float seconds)
    {
        var exit = Zone<TransitionPoint>(0);
        exit.type = type;
        int sounds = 0;
        Audio.EventFired += (name, _, _) => sounds += name == "Game_Map_Exit" ? 1 : 0;
        var adventure = GlobalGameplayManager.singleton.adventureBehavior;
        Wait(0.2f);
        float start = Clock.Now;
        Put(0, 0);
        Wait(1);
        Assert.Equal((1, false, false), (Living.Count, exit.HasLevelEnded, PlayerUI.Current.canPause));
        if (friendComes) Put(1, 0);
        Until(() => adventure.LevelFinished, 6);
        Assert.Equal(seconds + exit.fadeDuration, Clock.Now - start, 0.15f);
        Assert.Equal(1, sounds);
    }

    /// The hero gets time because he may still want to pick up something that he has just won.
    [Theory, InlineData(false, 4), InlineData(true, 1)]
    public void AnExitThatOpensUnderAHeroGivesHimTime(bool goesAway, float seconds)
    {
        Put(0, 0);
        Zone<TransitionPoint>(0);
        float start = Clock.Now;
        Wait(0.5f);
        Assert.Equal(2, Living.Count);
        if (goesAway) Put(0, -10);
        Wait(0.5f);
        if (goesAway) Put(0, 0);
        Until(() => Living.Count == 1, 5);
        Assert.Equal(seconds, Clock.Now - start, 0.2f);
    }

    [Fact]
    public void TheFirstHeroToArriveFetchesTheOthersOnce()
    {
        Zone<MultiplayerTeleportTrigger>(0);
        Put(0, 0);
        Wait(0.05f);
        Assert.Equal(0, HeroOf(1).GetPosition().X, 2f);
        Put(0, -20);
        Put(1, -10);
        Wait(0.1f);
        Put(1, 0);
        Wait(0.1f);
        Assert.Equal(-20, HeroOf(0).GetPosition().X, 2f);
    }

    [Fact]
    public void HeroesComeBackAtThePointLastPassedInEitherDirection()
    {
        var path = RespawnPath.CurrentRespawnPath;
        (path.pathPoints, path.respawnMode) = ([new(0, Floor), new(10, Floor), new(20, Floor)], RespawnMode.Triggers);
        path.BeforeStoring();
        foreach (float x in new[] { 0, 20, 10 })
        {
            Put(0, x);
            Wait(0.1f);
            Assert.Equal(x, PlayerNetSpawner.GetRespawnPosition(default).X);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void APathCanBeDrawnAsALine(bool isEdge)
    {
        var drawn = new SceneObject("Path") { Active = false };
        drawn.Transform.Position = new(5, 1, 0);
        if (isEdge) drawn.Add<EdgeCollider>().points = [new(0, 0), new(10, 2)];
        else drawn.Add<Tavik.Visual.PolyLine2D>().SetPointsLocalSpace2D([new(0, 0), new(10, 2)]);
        var path = drawn.Add<PlayerPath>();
        drawn.Active = true;
        Wait(0.05f);
        Assert.Equal([new(5, 1), new(15, 3)], path.pathPoints);
        Assert.True(path.Get<EdgeCollider>() == null && path.Get<Tavik.Visual.PolyLine2D>() is { closed: false, points.Count: 2 });
    }
}
