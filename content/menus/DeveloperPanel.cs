namespace Brondelix.Content;

/// The developer tools: an overlay that shows how well the game runs, and a panel of cheats that opens from the upper right corner.
public sealed class DeveloperPanel : ContentPart
{
    const float Width = 462, Height = 636;
    const int Columns = 3, RowsPerColumn = 20;

    SceneObject panel;
    int count;

    public override void Add(Pack pack)
    {
        if (!pack.IsForPlayers) pack.AddResource(MakersTools.ResourceName, Make());
    }

    SceneObject Make()
    {
        var root = Template(MakersTools.ResourceName).Inset(0, 0, 0, 0);
        var tools = root.Add<MakersTools>();
        Overlay(root);
        tools.debugInfos = root.Part("Version").Put(-120, 22, 220, 30, from: 1, level: 0).LightWords(null, 18).With<DisplayGameVersionText>().Off();
        panel = tools.debugButtons = root.Part("Panel").Put(-Width / 2 - 4, -36, Width, Height, from: 1)
            .With<Image>(i => i.color = Palette.Dusk.WithAlpha(0.6f)).Off();
        tools.help = root.Part("Help").Put(610, -350, 380, 480, 0, 1).LightWords(null, 15, TextAlignment.Left).Tuned<Text>(t => t.level = VerticalTextAlignment.Top)
            .Off().Get<Text>();
        count = 0;
        tools.level = Button("Level", tools, nameof(tools.ChooseLevel));
        tools.lantern = Button("Lantern", tools, nameof(tools.ChooseLantern));
        Button("Go there", tools, nameof(tools.GoToChosenLantern));
        Button("HUD", tools, nameof(tools.ToggleHud));
        Cheats();
        AddSwitches();
        SafeAreas(root);
        AddTouchScreenCheats(root);
        var corner = root.Part("Corner").Put(-30, -30, 60, 60, from: 1, level: 1).Touchable().Add<DebugActivatorButton>();
        root.Add<DebugActivatorHandler>().activatorButtons = [corner];
        return root;
    }

    static void Overlay(SceneObject root)
    {
        var box = root.Part("Overlay").Put(20, -112, 390, 400, 0, 1);
        box.Get<CanvasRect>().Pivot = new(0, 1);
        var text = box.Part("Text").LightWords(null, 17, TextAlignment.Left).Tuned<Text>(t => (t.level, t.smallestSize) = (VerticalTextAlignment.Top, 0)).Get<Text>();
        root.Add<buildTools>(b => b.mainInfo2 = text);
        box.Active = false;
    }

    // Places buttons one below the other, column by column, with gaps through which the level stays in sight.
    SceneObject NextPlace(string label)
    {
        const float Across = Width / Columns, Down = Height / RowsPerColumn;
        float x = (count / RowsPerColumn + 0.5f) * Across, y = -(count++ % RowsPerColumn + 0.5f) * Down;
        return panel.Part(label).Put(x, y, Across - 6, Down - 4, 0, 1);
    }

    Text Button(string label, Component target, string method, object argument = null) =>
        AddLabel(NextPlace(label).PointerButton().Calls(target, method, argument), label);

    static Text AddLabel(SceneObject place, string label)
    {
        place.GetOrAdd<Image>().color = Palette.Cream;
        var words = place.Part("Words").Inset(5, 1, 5, 1).Words(null, 15).Get<Text>();
        words.text = label;
        return words;
    }

    void Cheat<T>(string label, string method, object argument = null, Action<T, Text> shows = null) where T : Behaviour, new()
    {
        var cheat = panel.Add<T>();
        var words = Button(label, cheat, method, argument);
        shows?.Invoke(cheat, words);
    }

    void Cheats()
    {
        Cheat<AddCoinsDebugButton>("100 pips", nameof(AddCoinsDebugButton.AddCoins), 100);
        Cheat<AddKeyDebugButton>("10 keys", nameof(AddKeyDebugButton.AddKeys), 10);
        Cheat<ChangeGameSpeedButton>("Speed", nameof(ChangeGameSpeedButton.ChangeGameSpeed), shows: (cheat, words) => cheat.textToUpdate = words);
        Cheat<SuicideButton>("Beat me", nameof(SuicideButton.KillPlayer));
        Cheat<FullPowerUpDebugButton>("Life and power", nameof(FullPowerUpDebugButton.FullPowerUpDebug));
        Cheat<OneShotRuleDebugButton>("One Shot OFF", nameof(OneShotRuleDebugButton.ToggleOneShotRule), shows: (cheat, words) => cheat.oneShotRuleText = words);
        Cheat<DebugAttackHitbox>("Super KillBox OFF", nameof(DebugAttackHitbox.ToggleHitbox),
            shows: (cheat, words) => (cheat.buttonText, cheat.hitBox) = (words, KillBox()));
        AddLabel(NextPlace("Beat all near me").With<DebugKillEnnemiesButton>(), "Beat all near me");
        Cheat<AutoAtkButton>("Auto attack", nameof(AutoAtkButton.SetAutoAtk));
        Cheat<FinishLevelButton>("Finish the level", nameof(FinishLevelButton.FinishLevel));
        Cheat<UnlockAllSkill>("All skills", nameof(UnlockAllSkill.UnlockSkill));
        Cheat<UnlockAllMobileLevelsButton>("All levels", nameof(UnlockAllMobileLevelsButton.UnlockAllMobileLevels));
        Cheat<DebugUnlockNextLevelButton>("Next level", nameof(DebugUnlockNextLevelButton.UnlockNextLevel));
        Cheat<DisplayHintDebugButton>("All hints", nameof(DisplayHintDebugButton.DisplayHint), shows: (cheat, _) => cheat.displayAllHints = true);
        Cheat<DisplayPopUpDebugButton>("A pop-up", nameof(DisplayPopUpDebugButton.DisplayPopUp));
        Cheat<DebugTestSkinMenuTutoriel>("Hats explained", nameof(DebugTestSkinMenuTutoriel.EnableDebug));
        Cheat<SaveDebug>("Break the save", nameof(SaveDebug.CrashSaves));
        Cheat<SaveDebug>("Drop half saves", nameof(SaveDebug.DeleteTempSaves));
        Cheat<DeleteSaveCheat>("Empty the save", nameof(DeleteSaveCheat.DeleteAllSave));
        Cheat<ShowDebugInfosButtons>("Version", nameof(ShowDebugInfosButtons.ToggleDebugInfos));
        Cheat<ChangeMobileWalkOptionButton>("Walk", nameof(ChangeMobileWalkOptionButton.ChangeOption), shows: (cheat, words) => cheat.textToUpdate = words);
        Cheat<ChangeMobileWalkOptionButton>("Run", nameof(ChangeMobileWalkOptionButton.ChangeOption),
            shows: (cheat, words) => (cheat.type, cheat.textToUpdate) = (ChangeMobileWalkOptionButton.OptionType.JoystickLimit, words));
        Cheat<ChangeMobileWalkOptionButton>("Rest", nameof(ChangeMobileWalkOptionButton.ChangeOption),
            shows: (cheat, words) => (cheat.type, cheat.textToUpdate) = (ChangeMobileWalkOptionButton.OptionType.DeadZone, words));
    }

    void AddTouchScreenCheats(SceneObject root)
    {
        foreach (var option in Enum.GetValues<ChangeJoystickOptionsButton.OptionsType>())
            Cheat<ChangeJoystickOptionsButton>(option.ToString(), nameof(ChangeJoystickOptionsButton.ChangeOptions),
                shows: (cheat, words) => (cheat.optionType, cheat.textToUpdate) = (option, words));
        root.Part("Finger").Put(0, 0, 60, 60).Picture("touch/ring").With<TouchVisualiser>();
    }

    static SceneObject KillBox()
    {
        var box = Template("KillBox").OnLayer(Layers.PlayerFightCollider).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(12, 12), true));
        return box.With<FightCollider>(f => f.overrideDamageValue = 999);
    }

    // Adds a button for each text field of the page, except for the one about scaling the resolution, which isn't used.
    // A button's method is named after its field.
    void AddSwitches()
    {
        var page = panel.Add<DebugParamButtons>();
        foreach (var field in typeof(DebugParamButtons).GetFields().Where(field => field.FieldType == typeof(Text) && field.Name != nameof(page.m_AutoScaleResolution)))
        {
            string method =
                field.Name switch { "m_WorldFX" => "ToggleDeactivateWorldFX", "m_DynamicFX" => "ToggleDeactivateDynamicFX", "saveToggle" => "ToggleSave", var name => "Toggle" + name[2..] };
            bool isOnlyRead = typeof(DebugParamButtons).GetMethod(method) is null;
            field.SetValue(page, Button(field.Name, page, isOnlyRead ? nameof(page.RefreshUI) : method));
        }
    }

    void SafeAreas(SceneObject root)
    {
        var areas = root.Part("Safe areas");
        var shown = areas.Add<SafeArea.SafeAreaGame>();
        (shown.actionBox, shown.titleBox) = (Box("Action"), Box("Title"));
        var main = areas.Add<SafeArea.SafeAreaMain>();
        Button("Safe areas", main, nameof(main.ToggleInGameView));

        CanvasRect Box(string name)
        {
            var box = areas.Part(name).Put(0, 0, 100, 100).With<Image>(i => i.takesPointer = false).Off();
            box.Part("Name").Inset(8, 8, 8, 8).Words(null, 18, Color.White, TextAlignment.Left).Get<Text>().level = VerticalTextAlignment.Top;
            return box.Get<CanvasRect>();
        }
    }
}
