using static Hands;

/// Photo mode, opened from the pause menu: players move the camera, take photos and leave again.
public class PhotoTests : RosterTest
{
    static readonly byte[] png = Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==");

    static PlayerUI Hud => PlayerUI.Current;
    static PhotoMode Mode => Hud.photoMode;
    static Transform Eye => PlayerCamera.singleton.cameraComp.Transform;
    static string[] Photos => Directory.GetFiles(Folders.Data, "QX_*.png");

    public PhotoTests()
    {
        Hud.PauseButtonDown();
        Wait(0.2f);
        Tap(0, PadElement.North);
        Assert.True(Hud.isInPhotoMode && !Hud.interfaceGO.Active);
    }

    void Hold(PadElement button, float seconds)
    {
        pads[0].Press(button);
        Wait(seconds);
        pads[0].Release(button);
        Wait(1);
    }

    // Saves the photo as the window would.
    static void Develop()
    {
        if (Screen.PictureFile is not { } file) return;
        File.WriteAllBytes(file, png);
        Screen.PictureFile = null;
    }

    void Photograph()
    {
        pads[0].Press(PadElement.South);
        for (int frame = 0; frame < 10; frame++)
        {
            GameLoop.RunFrames(1);
            Develop();
        }
        pads[0].Release(PadElement.South);
        Wait(0.1f);
        Assert.True(Mode.showPhotoGroup.Active);
    }

    [Theory]
    [InlineData("B"), InlineData("Escape")]
    public void The_camera_stays_within_the_scene_and_returns_exactly(string wayOut)
    {
        var (before, own) = (Eye.Position, (Eye.LocalPosition, Eye.LocalRotation, PlayerCamera.singleton.Transform.Position));
        Hold(PadElement.DpadRight, 0.5f);
        Assert.Equal(before.X, Eye.Position.X, 0.001f);           // not zoomed in yet, so there is nowhere to move
        Hold(PadElement.RightTrigger, 0.6f);
        float depth = Eye.Position.Z;
        Hold(PadElement.DpadRight, 3);
        Hold(PadElement.LeftShoulder, 0.3f);
        var view = PlayerCamera.singleton.cameraComp.ViewToWorld(new(1, 0.5f, -depth));
        Assert.True(depth > before.Z + 10 && Eye.Position.X > before.X + 3 && Eye.LocalAngle is > 5 and < 45);
        Assert.True(view.X < before.X + 60);
        if (wayOut == "B") Tap(0, PadElement.East);
        else Hands.Tap(KeyCode.Escape);
        Assert.Equal(own, (Eye.LocalPosition, Eye.LocalRotation, PlayerCamera.singleton.Transform.Position));
        Wait(0.6f);
        Assert.True(PauseManager.IsPaused && Hud.interfaceGO.Active && !Mode.Object.Active);
        Hud.ResumeButtonDown();
        Wait(0.5f);
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void The_camera_stops_before_the_heroes_at_any_frame_rate()
    {
        var reached = new[] { 30, 144 }.Select(rate =>
        {
            Mode.ResetToDefault();
            pads[0].Press(PadElement.RightTrigger);
            GameLoop.RunFrames(rate / 2, 1.0 / rate);
            pads[0].Release(PadElement.RightTrigger);
            GameLoop.RunFrames(rate * 2, 1.0 / rate);
            return Eye.Position.Z;
        }).ToArray();
        Assert.Equal(reached[0], reached[1], 1.5f);
        Hold(PadElement.RightTrigger, 5);
        Assert.InRange(Eye.Position.Z, -20, -11);
    }

    static SceneObject Hint(int fromTheEnd)
    {
        var help = Mode.inputPanel.Transform.Find("Help");
        return help.Child(help.ChildCount - fromTheEnd).Object;
    }

    [Fact]
    public void A_mouse_is_enough()
    {
        var (far, middle) = (Eye.Position, new Vector2(Screen.Width, Screen.Height) / 2);
        Input.Mouse.Position = middle;
        for (int notch = 0; notch < 6; notch++)
        {
            Input.Mouse.TurnWheel(1);
            GameLoop.RunFrames(2);
        }
        Wait(1);
        Assert.InRange(Eye.Position.Z, far.Z + 30, far.Z + 37);
        Stroke(false, middle, middle - new Vector2(100, 0));
        Wait(1);
        Assert.InRange(Eye.Position.X, far.X + 2, far.X + 20);           // the scene follows the mouse to the left, so the camera moves to the right

        Stroke(false, On(Hint(2).Get<Button>()));
        Wait(1);
        Assert.InRange(Vector3.Distance(far, Eye.Position), 0, 0.01f);
        Stroke(false, On(Hint(3).Get<Button>()));
        Assert.True(Mode.settingPanel.Active);
        Stroke(false, On(Hint(3).Get<Button>()));
        Assert.False(Mode.settingPanel.Active);
        Stroke(false, On(Hint(1).Get<Button>()));
        Assert.False(Hud.isInPhotoMode);
    }

    [Fact]
    public void Two_fingers_zoom_and_tilt_the_camera_and_one_moves_it()
    {
        var (far, middle) = (Eye.Position, new Vector2(Screen.Width, Screen.Height) / 2);
        Spread(100, 0, 300, 0);
        Wait(1);
        float near = Eye.Position.Z;
        Assert.InRange(near, far.Z + 10, far.Z + 60);
        Stroke(true, middle, middle - new Vector2(100, 0));
        Wait(1);
        Assert.True(Eye.Position.X > far.X + 2);
        Spread(200, 0, 200, 20);
        Wait(1);
        Assert.InRange(Eye.LocalAngle, 339, 341);                         // the scene turns with the fingers
        Assert.Equal(near, Eye.Position.Z, 3f);

        List<ChangeImgDependingOnDevice> signs = new();
        Mode.inputPanel.GetAllBelow(signs);
        Assert.All(signs, sign => Assert.True(sign.image.Enabled, $"Nothing shows how fingers do this: {sign.Transform.Parent.Object.Name}"));

        // Moves two fingers over twenty frames. `from` and `to`: pixels from the middle to each finger.
        // `fromAngle` and `toAngle`: degrees from the horizontal.
        void Spread(float from, float fromAngle, float to, float toAngle)
        {
            for (int frame = 0; frame <= 21; frame++)
            {
                float share = MathF.Min(frame / 20f, 1);
                var reach = Angles.ToDirection(fromAngle + (toAngle - fromAngle) * share) * (from + (to - from) * share);
                Input.SetFinger(1, middle - reach, frame <= 20);
                Input.SetFinger(2, middle + reach, frame <= 20);
                GameLoop.RunFrames(1);
            }
        }
    }

    [Fact]
    public void Four_players_can_frame_the_same_photo()
    {
        Tap(0, PadElement.East);
        Wait(0.5f);
        Hud.ResumeButtonDown();
        Wait(0.5f);
        Join(1, 2, 3);
        Wait(0.5f);
        Hud.PauseButtonDown();
        Wait(0.2f);
        Tap(3, PadElement.North);
        Assert.True(Hud.isInPhotoMode);
        float far = Eye.Position.Z;
        pads[1].Press(PadElement.RightTrigger);
        pads[2].Press(PadElement.LeftShoulder);
        Wait(0.3f);
        pads[1].Release(PadElement.RightTrigger);
        pads[2].Release(PadElement.LeftShoulder);
        Wait(0.5f);
        Assert.True(Eye.Position.Z > far + 5 && Eye.LocalAngle > 5);
        Tap(2, PadElement.East);
        Assert.False(Hud.isInPhotoMode);
        Assert.Equal(4, Living.Count);
    }

    [Fact]
    public void Cancelling_while_a_photo_is_taken_leaves_no_file()
    {
        pads[0].Press(PadElement.South);
        GameLoop.RunFrames(1);
        pads[1].Press(PadElement.East);
        for (int frame = 0; frame < 10; frame++)
        {
            GameLoop.RunFrames(1);
            Develop();
        }
        foreach (var pad in pads[..2]) pad.ReleaseAll();
        Wait(0.1f);
        if (Mode.showPhotoGroup.Active) Tap(0, PadElement.East);
        Assert.Empty(Photos);
    }

    [Fact]
    public void A_photo_is_kept_shared_or_thrown_away()
    {
        Photograph();
        string photo = Path.GetFileName(Assert.Single(Photos));
        Tap(0, PadElement.North);
        Wait(0.2f);
        Assert.True(File.Exists(Path.Combine(Folders.Pictures, "Brondelix", photo)));
        Tap(0, PadElement.South);
        Wait(0.2f);
        Assert.True(OnlineWindowUI.IsWindowActive() && File.Exists(Path.Combine(PlatformLoader.Folder, "shared", photo)));
        OnlineWindowUI.OkButtonPressed();
        Wait(1);
        Tap(0, PadElement.East);
        Assert.True(Hud.isInPhotoMode && Photos.Length == 0 && !Mode.showPhotoGroup.Active);

        Photograph();
        Hands.Tap(KeyCode.Escape);
        Assert.True(Hud.isInPhotoMode && Photos.Length == 0);
        Hands.Tap(KeyCode.Escape);
        Assert.False(Hud.isInPhotoMode);
    }

    /// Notes how visible messages are just before a frame is drawn.
    class MessageWatch : Behaviour
    {
        public float alpha;

        public override void OnLateFrame() => alpha = CanvasGroup.AlphaOf(ToastManager.singleton.messageStrip);
    }

    [Fact]
    public void A_photo_does_not_show_where_the_last_one_hangs()
    {
        Photograph();
        Tap(0, PadElement.North);
        Tap(0, PadElement.East);
        var watch = new SceneObject("Watch").Add<MessageWatch>();
        pads[0].Press(PadElement.South);
        Assert.True(GameLoop.RunUntil(() => Screen.PictureFile is not null, 1, 1 / 60f));
        Assert.True(ToastManager.singleton.messageStrip.Active && watch.alpha == 0);
        Develop();
        GameLoop.RunFrames(1);
        Assert.True(watch.alpha > 0);
    }

    [Fact]
    public void Filters_and_frames_are_off_again_the_next_time()
    {
        Tap(0, PadElement.North);
        foreach (var chooser in new[] { Mode.filterValueChooser, Mode.frameValueChooser, Mode.logoValueChooser }) chooser.SetPreviousValue();
        Mode.exposureSlider.Value = 1.5f;
        Wait(0.1f);
        Assert.True(Mode.artsettingFilters[^1].Object.Active && Mode.frameList[^1].Active && Mode.logoList[^1].Active && Mode.exposureArtSettings.exposure == 1.5f);
        Tap(0, PadElement.East);
        Hud.PhotoModeDone();
        Assert.False(Mode.artsettingFilters.Exists(filter => filter.Object.Active) || Mode.frameList.Concat(Mode.logoList).Any(each => each.Active) || Mode.exposureArtSettings.exposure != 1);
    }
}
