using Brondelix.Content;
using static Cinematic_PlayerAction.PlayerActionType;

/// Orders that a cutscene gives to a team of three.
public class LedHeroes : GameTest
{
    readonly CineEvent_PlayerAction_Actor told = new SceneObject("Told").With<Cinematic_PlayerAction>().Add<CineEvent_PlayerAction_Actor>();

    static ReadOnlyView<Custom2DController> Heroes => PlayerNetSpawner.SpawnedPlayers;
    Cinematic_PlayerAction Order => told.Get<Cinematic_PlayerAction>();

    public LedHeroes()
    {
        GlobalParam.LoadAll();
        for (int i = 0; i < 3; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Scenes.Load("Cinema");
        GameLoop.RunFor(0.5);
        Scenes.FindFirst<YardGuide>().GoTo(2);
    }

    [Theory]
    [InlineData(false, false), InlineData(true, false), InlineData(false, true)]
    public void HeroesLineUpWithoutAGapForThoseLeftOut(bool isLeftOut, bool teleports)
    {
        float goal = Heroes[0].GetPosition().X + 30;
        (Order.target, Order.teleport, Order.playerTwoAffected) = (new SceneObject("Goal") { Transform = { Position = new(goal, Heroes[0].GetPosition().Y, 5) } }.Transform, teleports, false);
        float second = Heroes[1].GetPosition().X;
        if (isLeftOut) told.TriggerWhenSkipped();
        else told.Trigger();
        float within = isLeftOut || teleports ? 0.1f : 4;
        if (within > 1) GameLoop.RunFor(2.5);
        Assert.Equal(goal, Heroes[0].GetPosition().X, within);
        Assert.Equal(goal - 5, Heroes[2].GetPosition().X, within);
        Assert.Equal(second, Heroes[1].GetPosition().X, 1.5f);
    }

    [Fact]
    public void AHeroStoppedByAWallIsPutInHisPlaceAtTheEnd()
    {
        var start = Heroes[0].GetPosition();
        Order.target = new SceneObject("Goal") { Transform = { Position = start + new Vector3(30, 0, 0) } }.Transform;
        new SceneObject("Wall") { Layer = Layers.Ground, Transform = { Position = start + new Vector3(15, 0, 0) } }.Add<BoxCollider>().size = new(2, 40);
        CinematicManager.StartFastCinematic(true, true);
        told.Trigger();
        GameLoop.RunFor(3);
        Assert.True(Heroes[0].GetPosition().X < start.X + 15);
        CinematicManager.StopCurrentFastCine();
        GameLoop.RunFor(0.1);
        Assert.Equal([30, 25, 20], Heroes.Select(hero => MathF.Round(hero.GetPosition().X - start.X)));
        Assert.All(Heroes, hero => Assert.True(hero.EnableInputs));
    }

    [Fact]
    public void HeroesPlayAMotionEnterAStateAndDieOnCue()
    {
        Order.playerOneAffected = Order.playerTwoAffected = false;
        (Order.actionType, Order.state) = (TransitionToState, StateNames.Puppet);
        told.Trigger();
        Assert.Equal([false, false, true], Heroes.Select(hero => hero.stateMachine.IsStateActive(StateNames.Puppet)));
        (Order.actionType, Order.animationStateNameToPlay) = (Animation, "CallNewPlayer");
        told.Trigger();
        GameLoop.RunFrames(1);
        Assert.Equal("CallNewPlayer", Heroes[2].Animator.State().Name);
        var third = Heroes[2];
        Order.actionType = Kill;
        told.TriggerWhenSkipped();
        Assert.Equal((true, false), (third.IsDead, Heroes[0].IsDead));
    }

    [Fact]
    public void AHeroWhoLeavesDuringACutsceneReturnsFree()
    {
        Scenes.FindFirst<CinematicZoneTrigger>().Activate();
        GameLoop.RunFor(1);
        var (second, third) = (Heroes[1], Heroes[2]);
        PlayerNetSpawner.UnspawnPlayer(2);
        PlayerNetSpawner.UnspawnPlayer(1);
        CinematicManager.StopCurrentCine();
        GameLoop.RunFor(0.5);
        Assert.Equal((1, true, true), (Heroes.Count, Heroes[0].EnableInputs, Heroes[0].GenerateFightZones));
        Assert.All([second, third], hero => Assert.True(hero == null || !hero.WillNeverMove && hero.GenerateFightZones));
    }
}
