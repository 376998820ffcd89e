/// Nobody stays off screen for long.
public class LeftBehind : CameraTest
{
    readonly Custom2DController slow;

    public LeftBehind()
    {
        Floor(-500, 500);
        BeginPlay();
        camera.warningPlayerOutOfCamIconPrefab = SceneObject.Template("Away");
        slow = Join(-6);
        slow.playerIdInputs = 1;
        Frame(5);
        slow.SetPosition(new(-300, 0, 0));
    }

    SceneObject Sign => camera.Transform.Find("Away(Clone)") is var sign && sign != null ? sign.Object : null;

    [Fact]
    public void ASignShowsWhereTheHeroIsAndThenHeComesBackToAFriend()
    {
        Wait(2);
        Assert.InRange(Sign.Transform.Position.X, camera.ViewportBottomLeft.X, camera.ViewportBottomLeft.X + 8);
        Assert.InRange(Eye.X, At.X - 3, At.X + 3);              // `slow` no longer pulls the camera his way
        Assert.True(slow.GetPosition().X < -290);
        Wait(1.5f);
        Assert.InRange(slow.GetPosition().X, At.X - 1, At.X + 1);
        Wait(0.5f);
        Assert.Null(Sign);
    }

    [Fact]
    public void TheHerosWholeNameIsOnScreen()
    {
        camera.warningPlayerOutOfCamIconPrefab.Add<Text>().size = 20;
        Wait(2);
        Assert.True(Sign.Transform.Position.X - Sign.GetBelow<Text>(true).PreferredSize.X / 2 > camera.ViewportBottomLeft.X);
    }

    [Fact]
    public void TheSignOfAHeroHighUpHangsBelowThePanels()
    {
        camera.warningPlayerOutOfCamIconPrefab.Add<Text>().size = 20;
        slow.RigidB2D.Kind = BodyKind.Kinematic;
        slow.SetPosition(new(At.X, 300, 0));
        Wait(2);
        float top = camera.ViewportBottomLeft.Y + camera.ViewportSize.Y;
        Assert.InRange(Sign.Transform.Position.Y, top - 0.5f * camera.ViewportSize.Y, top - 0.17f * camera.ViewportSize.Y);
    }

    [Fact]
    public void AHeroWhoCatchesUpIsLeftAlone()
    {
        Wait(2);
        slow.SetPosition(new(-20, 0, 0));
        Wait(0.5f);
        Assert.Null(Sign);
        slow.SetPosition(new(-300, 0, 0));
        Wait(2);                                                // his time off screen counts from the start again
        Assert.True(slow.GetPosition().X < -290);
    }

    [Fact]
    public void WithAllFriendsInTheAirAHeroReturnsToTheLastFirmGround()
    {
        hero.stateMachine.Enabled = false;
        hero.RigidB2D.Kind = BodyKind.Kinematic;
        hero.SetPosition(new(10, 14, 0));                       // in the air
        Wait(4);
        Assert.True(slow.GetPosition().X < -290);
        Wait(1);
        Assert.InRange(slow.GetPosition().X, -1, 1);
    }

    /// He leans on a slope, or gravity has just turned. Beside his friend, he would reach into a wall or the ground.
    [Theory, InlineData(35), InlineData(100)]
    public void AHeroWhoLeansReturnsUpright(float angle)
    {
        slow.alignToGround = false;
        slow.SetRotation(angle);
        Wait(4);
        Assert.InRange(slow.GetPosition().X, At.X - 2, At.X + 2);
        Assert.Equal(0, slow.RigidB2D.Angle, 1f);
    }

    /// In a race, the place where friends last stood safely may soon be off screen. So the hero returns on the ground nearest to his friends.
    [Fact]
    public void InARaceAHeroReturnsBesideFriendsInTheAir()
    {
        hero.stateMachine.Enabled = false;
        hero.RigidB2D.Kind = BodyKind.Kinematic;
        hero.SetPosition(new(10, 8, 0));
        camera.PlayerOffCamAreKilled = true;
        Assert.InRange(LastSafePlaces.FindOnScreen(except: slow)?.X ?? 0, 9, 11);
    }

    /// Players who fall behind in a race are beaten. Heroes played by the computer aren't, because nobody can tell them to run faster.
    [Theory, InlineData(true), InlineData(false)]
    public void InARaceOnlyTheComputersHeroesComeBack(bool isFriend)
    {
        PlayerNetSpawner.hardwareController[1] = new() { index = 1, isAI = isFriend };
        if (isFriend) PlayerNetSpawner.AiPlayersControllers.Add(slow);
        camera.PlayerOffCamAreKilled = true;
        Wait(4);
        Assert.Equal(isFriend, slow.GetPosition().X > -290);
    }

    /// Without the HUD, no sign shows where the hero is.
    [Fact]
    public void AHeroComesBackEvenWithoutTheHud()
    {
        PlayerUI.alwaysHideUI = true;
        Wait(2);
        Assert.Null(Sign);
        Wait(1.5f);
        Assert.InRange(slow.GetPosition().X, At.X - 1, At.X + 1);
    }

    /// The camera stays with the hero who runs on, although his friend and the computer's hero are both far behind.
    [Fact]
    public void TheLeaderStaysOnScreenWhenTheComputersHeroLags()
    {
        PlayerNetSpawner.hardwareController[2] = new() { index = 2, isAI = true };
        var friend = Join(-6);
        friend.playerIdInputs = 2;
        PlayerNetSpawner.AiPlayersControllers.Add(friend);
        friend.SetPosition(new(-300, 0, 0));
        Push(hero, 1);
        for (int i = 0; i < 30; i++)
        {
            Wait(0.1f);
            Assert.True(PlayerCamera.IsInCamera(hero.GetPosition()));
        }
    }
}
