using static Hands;

/// The pause menu, opened while heroes are playing.
public class PauseTests : RosterTest
{
    static PlayerUI Hud => PlayerUI.Current;

    static (float, Vector2, Vector2, Vector3, int) World =>
        (Clock.Now, HeroOf(0).RigidB2D.Position, HeroOf(0).RigidB2D.Velocity, Camera.Main.Transform.Position, Living.Count);

    static void Click(bool byFinger, Component control) => Stroke(byFinger, On(control));

    [Theory]
    [InlineData("pad"), InlineData("keys"), InlineData("escape"), InlineData("finger"), InlineData("focus"), InlineData("sleep")]
    public void It_opens_in_the_middle_of_a_jump_and_closes_with_nothing_moved(string way)
    {
        Input.Players[0].AddDevice(Input.Keyboard);
        pads[0].Press(PadElement.DpadRight);
        Tap(0, PadElement.South);
        pads[0].Release(PadElement.DpadRight);
        switch (way)
        {
            case "pad": Tap(0, PadElement.Start); break;
            case "keys": Hands.Tap(KeyCode.P); break;
            case "escape": Hands.Tap(KeyCode.Escape); break;
            case "finger":
                Stroke(true, new Vector2(900, 500));                    // makes the pause button appear
                Click(true, Hud.mobilePauseButton.Transform);
                break;
            case "focus": App.HasFocus = false; break;
            case "sleep": App.IsSuspended = true; break;
        }
        (App.HasFocus, App.IsSuspended) = (true, false);
        Wait(0.05f);
        Assert.True(PlayerUI.IsPauseMenuShown && !HeroOf(0).IsGrounded && Hud.InfoAlpha == 0);

        var before = World;
        Hands.Tap(pads[0], PadElement.West, PadElement.DpadDown, PadElement.RightShoulder, PadElement.DpadUp, PadElement.RightTrigger);
        Wait(2);
        Assert.Equal(before, World);

        var resumed = before with { Item5 = -1 };
        EventManager.AddListener(CustomMessage.UnPauseUI, _ => resumed = World);
        if (way == "pad") Tap(1, PadElement.South);                     // any player may resume, and doesn't join by doing so
        else if (way == "escape") Hands.Tap(KeyCode.Escape);
        else if (way == "keys") Hands.Tap(KeyCode.Backspace);
        else Click(way == "finger", Hud.pauseMenuFirstSelectedButton);
        Assert.Equal(before, resumed);
        Wait(1.5f);
        Assert.True(!PauseManager.IsPaused && HeroOf(0).IsGrounded && HeroOf(0).EnableInputs && Hud.InfoAlpha == 1 && !Slot(1).activated);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_notice_of_a_missing_pad_covers_no_button(bool inOptions)
    {
        Tap(0, PadElement.Back);
        if (inOptions)
        {
            Tap(0, PadElement.Start);
            Tap(0, PadElement.Start);
        }
        Input.Unplug(pads[0]);
        Wait(1);
        Assert.Equal(inOptions, Hud.IsOptionsShown());
        var news = Scenes.FindAll<Notice>().Single(static notice => notice.IsShown).paper.area.WorldBounds;
        Button[] choices = [.. Scenes.FindAll<Button>().Where(static button => button.Object.ActiveInHierarchy)];
        Assert.True(PlayerUI.IsPauseMenuShown && choices.Length > 6);
        var paper = Rect.Between(news.Min.Flat(), news.Max.Flat());
        Assert.DoesNotContain(choices, choice => choice.Get<CanvasRect>().WorldBounds is var box && paper.Overlaps(Rect.Between(box.Min.Flat(), box.Max.Flat())));
    }

    [Fact]
    public void The_jump_button_neither_closes_a_new_pause_nor_jumps_when_closing_it()
    {
        Hud.PauseButtonDown();
        Hands.Tap(pads[0], PadElement.South);
        Assert.True(PauseManager.IsPaused);
        Wait(0.1f);
        pads[0].Press(PadElement.South);
        Assert.False(GameLoop.RunUntil(() => !HeroOf(0).IsGrounded, 1));
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void A_dialog_and_the_boss_step_aside_and_go_on_where_they_were()
    {
        Hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        EngineObject.Copy(Brondelix.Content.Dialogs.Play(Brondelix.Content.Dialogs.Soup).Object).Get<DialogActivable>().Activate();
        Wait(0.7f);
        Tap(0, PadElement.Start);
        var typing = Hud.storyText.GetBelow<Typewriter>();
        var line = typing.Get<Text>();
        var before = (line.text, line.shownLetters);
        Wait(12);
        Assert.Equal((0, false), (CanvasGroup.AlphaOf(line.Object), Hud.bossLifeBarInfo.handler.Active));
        Assert.Equal(before, (line.text, line.shownLetters));

        Tap(0, PadElement.East);
        Assert.Equal((1, true, before.text), (CanvasGroup.AlphaOf(line.Object), Hud.bossLifeBarInfo.handler.Active, line.text));
        Until(() => !Hud.DialogActive, 15);
    }

    [Fact]
    public void Beaten_players_can_pause_until_the_level_restarts()
    {
        Join(1, 2, 3);
        Beat(1);
        Wait(0.3f);
        Tap(1, PadElement.Start);
        Assert.True(PlayerUI.IsPauseMenuShown);
        Tap(1, PadElement.East);

        foreach (int player in new[] { 0, 2, 3 }) Beat(player);
        Until(() => !PlayerNetSpawner.mutexLoadLastCheckPointDelayed);
        Tap(0, PadElement.Start);
        Hands.Tap(KeyCode.Escape);
        App.HasFocus = false;
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void Presses_in_the_pause_choose_no_next_hero()
    {
        Beat(0);
        Wait(2.5f);
        int offered = Slot(0).respawnInfo.choosePlayerIndex;
        Tap(0, PadElement.Start);
        Wait(0.4f);
        Hands.Tap(pads[0], PadElement.DpadRight, PadElement.South);
        Wait(1);
        Assert.Equal((false, false, offered), (PauseManager.IsPaused, Lives(0), Slot(0).respawnInfo.choosePlayerIndex));
        Tap(0, PadElement.South);
        Until(() => Lives(0));
    }

    [Fact]
    public void Going_back_takes_one_step_at_a_time()
    {
        Tap(0, PadElement.Start);
        Wait(0.1f);
        Hands.Tap(pads[0], PadElement.DpadDown, PadElement.South);
        Hud.EffectiveUnPausePlayerUI();
        Assert.True(PauseManager.IsPaused && Hud.IsInConfirmationWindow);
        Hands.Tap(KeyCode.Escape);
        Assert.True(PauseManager.IsPaused && !Hud.IsInConfirmationWindow);

        Hands.Tap(pads[0], PadElement.DpadDown, PadElement.DpadDown, PadElement.South);
        Assert.True(Hud.IsExtrasMenuShow());
        Hands.Tap(KeyCode.Escape);
        Assert.True(Hud.pauseMenu.Active && Hud.inputInfoMenu.Active);

        Wait(2);
        Assert.Equal(1, Hud.pauseMenuAlpha);
        Hands.Tap(KeyCode.Escape);
        Assert.True(!PauseManager.IsPaused && Hud.ShownUI());
    }

    [Theory, InlineData("Photo/Photo"), InlineData("Pause/Options"), InlineData("UI_MENU/Back")]
    public void Its_button_hints_can_be_clicked(string term)
    {
        Tap(0, PadElement.Start);
        Wait(0.5f);
        var hint = Array.Find(Hud.inputInfoMenu.GetAllBelow<Button>(), each => each.Name == term);
        Click(false, hint);
        Wait(0.5f);
        Assert.Equal((term == "Photo/Photo", term == "Pause/Options", term != "UI_MENU/Back"), (Hud.isInPhotoMode, Hud.optionMenu.ActiveInHierarchy, PauseManager.IsPaused));
    }

    [Fact]
    public void A_cutscene_still_hides_the_HUD_after_a_pause()
    {
        EventManager.SendMessage(CustomMessage.CinematicStart);
        CinematicManager.isInCinematic = true;
        Assert.False(Hud.ShownUI());
        Tap(0, PadElement.Start);
        Assert.True(PlayerUI.IsPauseMenuShown);
        Tap(0, PadElement.East);
        Assert.False(Hud.ShownUI() || PauseManager.IsPaused);
        CinematicManager.isInCinematic = false;
        EventManager.SendMessage(CustomMessage.CinematicEnd);
        Assert.True(Hud.ShownUI());
    }

    [Fact]
    public void The_system_going_to_sleep_opens_it_with_the_gauges_shown()
    {
        Hud.PauseOnSuspendingEvent();
        Wait(0.5f);
        Assert.True(PlayerUI.IsPauseMenuShown && Hud.InfoAlpha == 1);
        pads[0].Press(PadElement.East);
        Hud.Enabled = false;                // or the HUD's own frame would react to the press first
        GameLoop.RunFrames(1);
        Hud.PauseMenuUpdate();
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void Choosing_a_missing_map_leads_back_to_a_working_pause()
    {
        Hud.additionalMenu = [];
        Tap(0, PadElement.Start);
        Hud.OpenLevelSelectorConfWindow();
        Wait(0.5f);
        Tap(0, PadElement.South);
        Wait(2);
        Assert.True(!Hud.IsInConfirmationWindow && Hud.pauseMenuAlpha == 1 && Hud.pauseMenuFirstSelectedButton.IsUsable);
    }

    [Fact]
    public void It_opens_again_after_a_restart_in_a_scene_opened_alone()
    {
        Tap(0, PadElement.Start);
        Hud.RestartButtonDown();
        Wait(4);
        Tap(0, PadElement.Start);
        Assert.True(PlayerUI.IsPauseMenuShown && Hud.pauseMenuAlpha == 1);
    }

    [Fact]
    public void The_touch_controls_make_room_for_it()
    {
        GameOption.TouchControls = true;
        Wait(0.1f);
        var controls = Hud.mobilePlayableCharacterControlUI;
        var overlay = (Hud.mobileControlButtonFeedback = new("Blink", controls.Transform)).Add<Image>();
        var blinker = overlay.Object.Add<Tavik.Visual.AnimateColorUI>();
        (blinker.progressionCurve, blinker.destinationColor) = (Curve.Constant(1), Color.Black);
        foreach (bool blinks in new[] { true, false })
        {
            Hud.EnableMobileControlButtonBlink(blinks);
            Wait(0.1f);
            Assert.Equal(blinks ? Color.Black : Color.White, overlay.color);
        }
        Tap(0, PadElement.Start);
        Assert.False(controls.Active);
        Tap(0, PadElement.East);
        Assert.True(controls.Active);
    }
}
