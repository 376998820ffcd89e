using static Hands;
using static Brondelix.Engine.PadElement;

/// The menu gallery, tried as a new player would.
public class GalleryTests : GameTest
{
    readonly MenuGallery gallery;

    public GalleryTests()
    {
        Scenes.Load("MenuGallery");
        GameLoop.RunFor(0.5);
        gallery = Scenes.FindFirst<MenuGallery>();
    }

    T Find<T>(string name) where T : Component => gallery.Object.GetAllBelow<T>().First(each => each.Name.EndsWith(name));

    static InGameConfirmWindow Window => Scenes.FindFirst<InGameConfirmWindow>();

    void AssertAllWasWorked()
    {
        Assert.False(Find<Toggle>("Shaking").IsChecked);
        Assert.InRange(Find<Slider>("Light").Value, 0.5f, 0.6f);
        Assert.Equal("French", Languages.Current);
        Assert.Equal(5, gallery.GetBelow<ValueChooser>().GetCurrentValue());
        Assert.Equal((1, false), (gallery.AnswerCount, gallery.LastAnswer));
        Assert.True(Window == null && Modal.Top == null);
        Assert.Equal(3, gallery.language.Transform.ChildCount);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_gallery_can_be_used_with_a_pad_or_keys_alone(bool byPad)
    {
        var pad = byPad ? PlugPad() : null;
        void Play(string steps)
        {
            foreach (char step in steps)
            {
                int at = "<>v!".IndexOf(step);
                if (at < 0) GameLoop.RunFor(0.3);
                else if (byPad) Tap(pad, new[] { DpadLeft, DpadRight, DpadDown, South }[at]);
                else Tap(new[] { KeyCode.Left, KeyCode.Right, KeyCode.Down, KeyCode.Enter }[at]);
            }
        }
        Play("! >! >!v<<v!v!v>");
        AssertAllWasWorked();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_gallery_can_be_used_with_a_finger_or_the_mouse_alone(bool byFinger)
    {
        void Click(Component part)
        {
            Stroke(byFinger, On(part));
            GameLoop.RunFor(0.35);
        }
        Click(Find<Button>("Ask"));
        Click(Find<Toggle>("Shaking"));             // must do nothing while the question is open
        Click(Find<Button>("No"));
        Click(Find<Toggle>("Shaking"));
        var track = Find<Slider>("Light").track;
        Stroke(byFinger, On(track, 0.9f), On(track, 0.7f), On(track, 0.55f));
        Click(gallery.language);
        Assert.Equal(4, gallery.language.Transform.ChildCount);
        Click(Find<Button>("Ask"));                 // a click beside the list only closes it
        Click(gallery.language);
        Click(gallery.language.Object.GetAllBelow<Button>()[1]);
        Click(Find<Button>("Next"));
        AssertAllWasWorked();
    }

    [Fact]
    public void A_held_key_runs_to_the_end_of_the_list_and_stays_there()
    {
        Tap(KeyCode.Right);
        Input.Keyboard.Press(KeyCode.Down);
        GameLoop.RunFor(2);
        Assert.True(Find<Button>("Retell").IsSelected);
        Assert.Equal(0, gallery.GetBelow<ScrollView>().Vertical, 2);
    }

    [Fact]
    public void Glyphs_change_with_the_device_in_the_same_frame()
    {
        var glyph = gallery.Object.GetAllBelow<ChangeImgDependingOnDevice>().First(each => each.actionNeeded == ActionId.MenuValidate);
        string After(Action act)
        {
            act();
            GameLoop.RunFrames(1);
            return glyph.image.sprite.Name + glyph.text.text;
        }
        Assert.Equal("glyphs/blank-keyEnter", After(() => { }));
        var pad = PlugPad();
        Assert.Equal("glyphs/pad-a", After(() => pad.Press(North)));
        pad.Release(North);
        Assert.Equal("glyphs/blank-keyEnter", After(() => Input.Mouse.Press((int)MouseElement.LeftButton)));
        Input.Mouse.Release((int)MouseElement.LeftButton);
        Assert.Equal("glyphs/touch-tap", After(() => Input.SetFinger(1, new(5, 5), true)));
    }

    [Theory]
    [InlineData(South, South, true)]
    [InlineData(South, East, true)]
    [InlineData(East, South, false)]
    public void Two_pads_answer_a_window_only_once(PadElement first, PadElement second, bool answer)
    {
        Pad one = PlugPad(), two = PlugPad("Second");
        Tap(one, South, South);                     // the second press comes too early to answer
        GameLoop.RunFor(0.2);
        Assert.Equal(0, gallery.AnswerCount);
        Together((one, (int)first), (two, (int)second));
        Assert.Equal((1, answer), (gallery.AnswerCount, gallery.LastAnswer));
        Assert.True(Window == null);
        Assert.True(Find<Button>("Ask").IsSelected);
    }

    [Fact]
    public void Escape_closes_only_what_lies_on_top()
    {
        gallery.Ask();
        gallery.ShowMessage();
        GameLoop.RunFor(0.3);
        Tap(KeyCode.Backspace, KeyCode.Escape);
        GameLoop.RunFor(0.6);
        Assert.False(OnlineWindowUI.IsWindowActive());
        Assert.Equal(0, gallery.AnswerCount);
        Tap(KeyCode.Escape);
        Assert.Equal((1, false, true), (gallery.AnswerCount, gallery.LastAnswer, Window == null));

        Tap(KeyCode.Escape);
        GameLoop.RunFor(0.3);
        Assert.Equal("Leave the orchard?", Window.titleText.text);
        Tap(KeyCode.Enter);
        Assert.True(App.IsQuitting);
    }

    [Theory, InlineData(KeyCode.Backspace), InlineData(KeyCode.Escape)]
    public void The_second_page_unfolds_reveals_a_secret_and_leads_back(KeyCode back)
    {
        gallery.OpenConditionalButtonsPage();
        GameLoop.RunFor(0.3);
        Tap(KeyCode.Enter);
        Assert.Equal(2, gallery.conditionalButtonsPage.GetAllBelow<Button>().Count(button => button.Name == "Gallery/Leaf"));
        Assert.False(Find<Button>("Phones").interactable);
        Input.Keyboard.Press(KeyCode.Tab);
        GameLoop.RunFor(2);
        Assert.Equal(Find<Button>("Secret"), Find<Button>("UI_MENU/Back").up);
        Tap(back);
        GameLoop.RunFor(0.3);
        Assert.Equal((true, false, false), (gallery.page.Active, gallery.conditionalButtonsPage.Active, PauseManager.IsPaused));
    }

    [Fact]
    public void A_level_chosen_on_the_map_opens()
    {
        GlobalParam.LoadAll();
        gallery.OpenMap();
        GameLoop.RunFor(4);
        Tap(KeyCode.Enter);                         // opens a world
        GameLoop.RunFor(1.5);
        Tap(KeyCode.Enter);
        Assert.True(GameLoop.RunUntil(() => Scenes.Active.Name == "Orchard" && PlayerNetSpawner.SpawnedPlayers.Count > 0, 10));
    }

    [Fact]
    public void A_window_without_a_cancel_button_can_still_be_cancelled()
    {
        gallery.Ask();
        Window.Init("Gallery/Question", "", null, null, 200, enableCancelButton: false);
        GameLoop.RunFor(0.3);
        Assert.Equal(("", 1), (Window.descriptionText.text, Window.Object.GetAllBelow<Button>().Length));
        Tap(KeyCode.Backspace);
        Assert.Equal((1, false), (gallery.AnswerCount, gallery.LastAnswer));
    }

    [Fact]
    public void A_message_that_comes_while_another_fades_keeps_the_window_up()
    {
        string said = "";
        OnlineWindowUI.ShowMessageWindow("Gallery/MessageText");
        GameLoop.RunFor(0.6);
        OnlineWindowUI.HideMessage();
        GameLoop.RunFor(0.3);
        OnlineWindowUI.ShowMessageWindow("Gallery/QuestionDesc", () => said += "yes", () => said += "no", "COINS_COUNT", "3");
        GameLoop.RunFor(0.6);
        Assert.StartsWith("Your 3 coins", OnlineWindowUI.singleton.text.text);
        Tap(KeyCode.Right, KeyCode.Enter, KeyCode.Enter);
        Assert.Equal(("no", true), (said, Window == null));
    }

    [Fact]
    public void News_is_hidden_only_by_its_own_number_and_toasts_wait_their_turn()
    {
        Clock.Scale = 0;
        var news = UIMessagesManager.singleton;
        int first = UIMessagesManager.StartShowingMessage("ControllerDisconnected", 3, true, UIMessagesManager.InfoIconType.PadError);
        ToastManager.Toast("one");
        ToastManager.Toast("two");
        GameLoop.RunFor(1);
        Assert.Equal(("A pad has wandered off.", "one"), (news.text.text, ToastManager.singleton.text.text));
        UIMessagesManager.StartShowingMessage("Unheard of", 3, true, UIMessagesManager.InfoIconType.None);
        UIMessagesManager.HideMessage(first);
        GameLoop.RunFor(2.9);
        Assert.Equal(("No message found", false, 1), (news.text.text, news.infoIcon.Object.Active, CanvasGroup.AlphaOf(news.text.Object)));
        Assert.Equal("two", ToastManager.singleton.text.text);
        GameLoop.RunFor(0.8);
        Assert.Equal((0, false), (CanvasGroup.AlphaOf(news.text.Object), ToastManager.singleton.messageStrip.Active));
    }

    [Fact]
    public void Sound_options_are_heard_at_once_and_stored_when_applied()
    {
        var stored = SaveManager.GetSavedData().optionsGameValues;
        Tap(KeyCode.E);
        var sound = gallery.GetBelow<SoundOptions>();
        sound.musicSlider.Normalized = 0.1f;
        sound.sfxSlider.Normalized = 0.05f;
        Assert.Equal((-36, -120, -1), (Audio.Mixer.Get("Music"), Audio.Mixer.Get("SFX"), stored.musicVolume));
        Tap(KeyCode.Down, KeyCode.Down, KeyCode.Right, KeyCode.Down, KeyCode.Enter);
        Assert.Equal("English", Languages.Current);
        Tap(KeyCode.Down, KeyCode.Enter);
        Assert.Equal((-120, -120, "French", true), (Audio.Mixer.Get("Music"), stored.musicVolume, stored.textLanguage, stored.autoCombo));
        Assert.Equal("French", Languages.Current);
    }

    [Theory]
    [InlineData("Chinese (Simplified)")]
    [InlineData("Russian")]
    [InlineData("French")]
    [InlineData("Twice as long")]
    public void All_words_fit(string language)
    {
        Languages.Current = "Korean";
        if (!Languages.Has(language))
            foreach (var texts in Resources.Load<TermList>(TermList.ResourceName).texts.Values) texts[0] += " " + texts[0];
        Languages.Current = Languages.Find(language) ?? "English";
        gallery.language.Open();
        gallery.Ask();
        gallery.AskToQuit();
        gallery.ShowMessage();
        gallery.Toast();
        gallery.ShowNotification();
        AssertAllFit();
        for (int sheet = 1; sheet < 3; sheet++)
        {
            gallery.GetBelow<Tabs>().Open(sheet);
            AssertAllFit();
        }
        gallery.OpenConditionalButtonsPage();
        AssertAllFit();
        foreach (var page in new[] { AdditionalMenuData.AdditionalMenuType.MoveList, AdditionalMenuData.AdditionalMenuType.Musician })
        {
            gallery.OpenMenu(page);
            AssertAllFit();
        }

        static void AssertAllFit()
        {
            GameLoop.RunFor(0.4);
            var texts = Scenes.FindAll<Text>();
            Assert.NotEmpty(texts);
            Assert.Equal("", string.Join('\n', texts.Where(text => text.text != "" && !text.Layout.FitsRoom).Select(text => text.text)));
            Assert.DoesNotContain(texts, text => text.Layout.Letters.ToArray().Any(letter => letter.Code == '□'));
        }
    }

    [Fact]
    public void A_menu_allocates_nothing_while_the_mouse_and_the_selection_move()
    {
        var pad = PlugPad();
        long Wander()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 60; i++)
            {
                pad.Set(LeftStickY, i % 20 < 10 ? -1 : 1);
                Input.Mouse.Position = new(900 + i * 8, 20);
                GameLoop.RunFrame(0.02);
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        GameLoop.RunFor(2);
        Assert.Contains(0, new[] { Wander(), Wander(), Wander(), Wander() });      // one of four tries must allocate nothing: earlier ones may create things that are then kept
    }
}
