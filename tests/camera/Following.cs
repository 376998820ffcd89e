/// The camera shows everybody, and never jerks.
public class Following : CameraTest
{
    [Fact]
    public void FourHeroesWhoSplitUpStayInView()
    {
        Floor(-500, 500);
        Join(3);
        Join(-3);
        Join(-6);
        Wait(1);
        // The camera looks from negative Z, so drawing back makes this number smaller.
        float normal = Eye.Z;
        Run(1.5f, 1);
        Assert.True(Eye.Z < normal - 15, "it draws back");
        Assert.True(heroes.Max(each => each.Transform.Position.X) - heroes.Min(each => each.Transform.Position.X) > 80);
        // The same time in the opposite direction brings the pairs together again; the long rest
        // lets the camera come close.
        Run(1.5f, -1);
        Run(15, 0);
        Assert.InRange(Eye.Z, normal - 2, normal);

        void Run(float seconds, float way)
        {
            for (int i = 0; i < seconds * 60; i++)
            {
                // The first two heroes go one way and the other two the opposite way.
                for (int k = 0; k < 4; k++) Push(heroes[k], k < 2 ? way : -way);
                Frame();
                // The factor below 1 asks for a margin: a hero right at the edge of the picture
                // already fails.
                Assert.All(heroes, each => Assert.True(PlayerCamera.IsInCameraScaled(each.Transform.Position, 0.94f), $"{each.Transform.Position} leaves the view"));
            }
        }
    }

    /// <summary>
    /// Each play gets the test and the frame's number and acts before that frame runs. Things that
    /// happen once are tied to one number, such as the friend who joins at frame 100.
    /// </summary>
    public static TheoryData<string, Action<Following, int>> Plays => new()
    {
        { "running and turning", (t, i) => Push(t.hero, i < 120 ? 1 : -1) },
        { "jumping on the way", (t, i) => { Push(t.hero, 1); HoldJump(t.hero, i % 80 is > 40 and < 60); } },
        { "falling into a pit", (t, i) => Push(t.hero, 1) },
        { "somebody joins", (t, i) => { if (i == 100) t.Join(45); } },
        { "somebody dies far away", (t, i) => { if (i == 0) t.Join(45); if (i == 200) t.heroes[1].IsDead = true; } },
        { "the leader changes", (t, i) => { if (i == 0) t.Join(30); if (i > 30) Push(t.hero, i < 200 ? 1 : 0); } },
    };

    /// units a second: nobody notices if the camera's speed changes by less than this in a frame
    const float LargestSpeedChange = 5.1f;

    [Theory]
    [MemberData(nameof(Plays))]
    public void TheCameraNeverJerks(string name, Action<Following, int> play)
    {
        Floor(-500, 60);
        // The gap from 60 to 62 is there in each play; only for the pit does the floor go on 80
        // lower.
        Floor(62, 500, name == "falling into a pit" ? -80 : 0);
        Wait(0.5f);
        Vector3 at = Eye, speed = default;
        for (int i = 0; i < 400; i++)
        {
            play(this, i);
            Frame();
            // The way of one frame times 60 is a speed in units a second. Its change from frame to
            // frame may reach 5.1 * 1.5 = 7.65.
            var now = (Eye - at) * 60;
            Assert.True((now - speed).Length() < LargestSpeedChange * 1.5f, $"{name}, frame {i}: from {speed} to {now}");
            (at, speed) = (Eye, now);
        }
        Assert.True(PlayerCamera.IsInCamera(hero.Transform.Position));
    }

    /// A quicker screen shows the same movement, only smoother.
    [Fact]
    public void TheCameraMovesAlikeAtAnyFrameRate()
    {
        Floor(-500, 500);
        Join(50);
        float slow = Play(60), quick = Play(144);
        Assert.InRange(quick, slow - 1, slow + 1);

        float Play(int rate)
        {
            // Both runs must start alike, so the camera forgets the run before and goes back to
            // the same place.
            camera.InitializeCamera();
            camera.SetPosition(new(0, 12, camera.GetPosition().Z));
            for (int i = 0; i < rate; i++) GameLoop.RunFrame(1f / rate);
            // Puts the way to the side and the way back into one number, so that a single
            // comparison covers both.
            return Eye.X - Eye.Z;
        }
    }

    [Fact]
    public void SmallHopsDontMoveTheCamera()
    {
        Floor(-50, 50);
        Wait(0.5f);
        var before = Eye;
        // Held for a single frame, which makes the hop a small one.
        HoldJump(hero, true);
        Frame();
        HoldJump(hero, false);
        float top = 0;
        for (int i = 0; i < 60; i++)
        {
            Frame();
            top = MathF.Max(top, At.Y);
            Assert.Equal(before.Y, Eye.Y, 0.2f);
        }
        // Without a real hop, the still camera above would prove nothing.
        Assert.True(top > 3);
    }

    [Fact]
    public void WithoutAPathTheCameraWarnsOnceAndStillFollows()
    {
        // The object is switched off and the current path is cleared, so the camera finds no path
        // by either way.
        CameraPath.CurrentCameraPath.Object.Active = false;
        CameraPath.CurrentCameraPath = null;
        Floor(-50, 500);
        Join(4);
        Push(hero, 1);
        Push(heroes[1], 1);
        Wait(2);
        // One message for two seconds of frames: the warning must not come again with each frame.
        Assert.Equal(["No CameraPath in current map ! Please set one up."], Errors);
        Errors.Clear();
        Assert.InRange(Eye.X, hero.Transform.Position.X - 15, hero.Transform.Position.X + 15);
    }

    [Fact]
    public void FollowingMakesNoGarbage()
    {
        Floor(-500, 500);
        Join(3);
        Join(-40);
        void Play()
        {
            for (int i = 0; i < 120; i++)
            {
                Push(hero, i < 60 ? 1 : -1);
                GameLoop.RunFrame(1 / 60f);
            }
        }
        // The first rounds let lists grow and code get compiled, so that only the steady play is
        // measured.
        Play();
        Play();
        Assert.Equal(0, Allocated.By(Play));
    }

    [Fact]
    public void APhotoDoesntBringTheCameraCloserToHeroesWhoAreApart()
    {
        Floor(-500, 500);
        var other = Join(60);
        Wait(5);
        other.SetPosition(new(40, 0, 0));           // the friend is no longer so far away that the camera draws back, but too far for it to come closer
        Wait(6);
        float before = Eye.Z;
        // A photo stops the game but lets the camera go on updating, here for ten frames in which
        // no time passes.
        camera.UpdateWhenGameInPause = PauseManager.IsPaused = true;
        Clock.Scale = 0;
        GameLoop.RunFrames(10);
        camera.UpdateWhenGameInPause = PauseManager.IsPaused = false;
        Clock.Scale = 1;
        Wait(3);
        // Shows that the camera was still drawn back before the photo; otherwise an unchanged
        // distance would say nothing.
        Assert.InRange(before, -110, -90);
        Assert.Equal(before, Eye.Z, 0.5f);
    }
}
