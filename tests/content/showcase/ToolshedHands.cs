/// Two kinds of stations in the toolshed: some change how heroes move, others what heroes do with a foe in their hands.
public class ToolshedHands : GameTest
{
    readonly YardGuide guide;

    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];
    static bool Is(string state) => Hero.stateMachine.IsStateActive(state);

    public ToolshedHands()
    {
        Scenes.Load("Toolshed");
        guide = Scenes.FindFirst<YardGuide>();
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, 5));
        GameLoop.RunFor(1.5);
    }

    /// <summary>
    /// The name must match an entry of the guide's names exactly, since the station is reached by
    /// its index.
    /// </summary>
    void GoTo(string station)
    {
        guide.GoTo(Array.IndexOf(guide.names, station));
        GameLoop.RunFor(0.3);
    }

    /// <summary>
    /// Only X changes; height and depth stay as they are.
    /// </summary>
    static void StandAt(float x) => Hero.SetPosition(Hero.GetPosition() with { X = x });

    [Theory, InlineData(StateNames.GrabRun), InlineData(StateNames.GrabKill)]
    public void HeroesUseAPoppyAsThePlateSays(string state)
    {
        GoTo("In his hands");
        float plate = Scenes.FindAll<LiftersPlate>().Single(each => each.state == state).Transform.Position.X;
        StandAt(plate);
        AI2DController poppy = null;
        // The lambda stores the foe it finds, so `poppy` is set once the wait succeeds. Waiting
        // for the ground as well keeps the next steps from moving a foe that is still falling.
        Assert.True(GameLoop.RunUntil(() => (poppy = Scenes.FindAll<AI2DController>().FirstOrDefault(foe => foe.Object.Name.StartsWith("Poppy"))) != null && poppy.IsGrounded, 5));
        GameLoop.RunFor(0.5);
        // Four units on the side the hero faces: a direction of -1 puts the poppy at plate - 4. It
        // is then stopped, so that it's still there when L is pressed.
        poppy.SetPosition(poppy.GetPosition() with { X = plate + 4 * Hero.GetSpriteDirection() });
        poppy.stateMachine.TransitionTo(StateNames.Stopped);
        Input.Keyboard.Press(KeyCode.L);
        GameLoop.RunFor(0.05);
        Input.Keyboard.Release(KeyCode.L);
        // The order matters: the plate's own state must come first, then the poppy's death, then
        // the hero's return to normal movement.
        Assert.True(GameLoop.RunUntil(() => Is(state), 1));
        Assert.True(GameLoop.RunUntil(() => poppy.IsDead, 3));
        Assert.True(GameLoop.RunUntil(() => Is(StateNames.NormalMovement), 1));
    }

    [Fact]
    public void HeroesMoveInAnotherWayUntilTheyPassAgain()
    {
        GoTo("Other manners");
        float pot = Scenes.FindFirst<ClipMirror>().Transform.Position.X;
        // The first pass by the pot must change the idle animation, the second must change it
        // back. Standing 10 units away in between makes the next arrival a new pass.
        foreach (string shown in new[] { "GrabIdle", "Idle" })
        {
            StandAt(pot);
            GameLoop.RunFor(0.1);
            StandAt(pot - 10);
            GameLoop.RunFor(1);
            Assert.Equal(shown, Hero.customAnimator.currentAnimName);
        }
    }
}
