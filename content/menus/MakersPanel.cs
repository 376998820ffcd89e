/*
 * Builds one object with all the tools and puts it into the pack under `MakersTools.ResourceName`.
 * `Make` creates the root and the hidden panel, then fills the panel through `Cheats`, `Switches`
 * and `Areas`, which all get their buttons from `Button`. They share `panel` and `count`, so the
 * panel must be there and the count reset before the first button, and the order of the calls
 * decides where each button lies. The components that do the work sit on the root, the panel or
 * the safe areas, and the buttons call them by method name.
 */
using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

/// The makers' tools: an overlay that tells how the game runs, and a panel of cheats behind the upper right corner.
public sealed class MakersPanel : ContentPart
{
    const float ButtonWidth = 190, ButtonHeight = 40;
    /// <summary>
    /// Eleven buttons reach from 260 down to -260, which fits the panel's height of 600. Its width
    /// has room for six such columns, so for 66 buttons.
    /// </summary>
    const int InColumn = 11;

    SceneObject panel;
    /// <summary>
    /// Buttons placed so far, which is also the next free place in the grid.
    /// </summary>
    int count;

    public override void Add(Pack pack) => pack.Resource(MakersTools.ResourceName, Make());

    SceneObject Make()
    {
        var root = Template(MakersTools.ResourceName).Inset(0, 0, 0, 0);
        var tools = root.Add<MakersTools>();
        root.Add<ErrorLogger>();
        Overlay(root);
        tools.debugInfos = root.Part("Version").Put(-120, 22, 220, 30, from: 1, level: 0).LightWords(null, 18).With<DisplayGameVersionText>().Off();
        // The same object is kept twice: `panel` for building here, `debugButtons` for the tools
        // at run time.
        panel = tools.debugButtons = root.Part("Panel").Put(0, -20, 1250, 600).With<Image>(i => i.color = Palette.Dusk.WithAlpha(0.86f)).Off();
        tools.help = root.Part("Help").Put(400, -330, 560, 480, 0, 1).LightWords(null, 15, TextSide.Left).Tuned<Text>(t => t.level = TextLevel.Top).Off().Get<Text>();
        count = 0;
        Button("Lantern before", tools, nameof(tools.GoToLantern), -1);
        Button("Next lantern", tools, nameof(tools.GoToLantern), 1);
        Cheats();
        Switches();
        Areas(root);
        // The middle lies 30 units inside both edges, so the invisible square of 60 fills the
        // corner exactly. It comes after the panel, to lie above it.
        var corner = root.Part("Corner").Put(-30, -30, 60, 60, from: 1, level: 1).Touchable().Put<DebugActivatorButton>();
        root.Put<DebugActivatorHandler>().activatorButtons = [corner];
        return root;
    }

    static void Overlay(SceneObject root)
    {
        var box = root.Part("Overlay").Put(20, -112, 560, 320, 0, 1);
        // `Put` centres a part on its point. With this pivot, (20, -112) is the box's upper left
        // corner instead.
        box.Get<CanvasRect>().Pivot = new(0, 1);
        var text = box.Part("Text").LightWords(null, 17, TextSide.Left).Tuned<Text>(t => (t.level, t.smallestSize) = (TextLevel.Top, 0)).Get<Text>();
        // Sits on the root, not on the box, because the box is switched off below.
        root.Put<buildTools>(b => b.mainInfo2 = text);
        box.Active = false;
    }

    // One under the other, column by column.
    Text Button(string label, Component target, string method, object argument = null)
    {
        // The division drops the remainder and gives the column; the remainder gives the row. With
        // 12 buttons placed, the next goes to column 1, row 1: x = -1.5 * 204 = -306, y = 260 - 52
        // = 208. `x` must be worked out first, because `y` raises the count.
        float x = (count / InColumn - 2.5f) * (ButtonWidth + 14), y = 260 - count++ % InColumn * (ButtonHeight + 12);
        var button = panel.Part(label).Put(x, y, ButtonWidth, ButtonHeight).PointerButton().Calls(target, method, argument);
        // Has to follow `PointerButton`, which makes the image clear.
        button.Get<Image>().color = Palette.Cream;
        var words = button.Part("Words").Inset(6, 2, 6, 2).Words(null, 18).Get<Text>();
        // The label is plain text, not a term, so it stays the same in all languages.
        words.text = label;
        return words;
    }

    /// <summary>
    /// Adds a new `T` for each call, even if the panel has one already, so that several buttons can
    /// share a type but not their settings. `shows` gets the component and the button's text, for
    /// cheats that change their label or need more set up.
    /// </summary>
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
        Cheat<DebugAttackHitbox>("Super KillBox OFF", nameof(DebugAttackHitbox.ToggleHitbox), shows: (cheat, words) => (cheat.buttonText, cheat.hitBox) = (words, KillBox()));
        Cheat<FinishLevelButton>("Finish the level", nameof(FinishLevelButton.FinishLevel));
        Cheat<UnlockAllSkill>("All skills", nameof(UnlockAllSkill.UnlockSkill));
        Cheat<UnlockAllMobileLevelsButton>("All levels", nameof(UnlockAllMobileLevelsButton.UnlockAllMobileLevels));
        Cheat<DebugUnlockNextLevelButton>("Next level", nameof(DebugUnlockNextLevelButton.UnlockNextLevel));
        Cheat<DisplayHintDebugButton>("All hints", nameof(DisplayHintDebugButton.DisplayHint), shows: (cheat, _) => cheat.displayAllHints = true);
        Cheat<DisplayPopUpDebugButton>("A pop-up", nameof(DisplayPopUpDebugButton.DisplayPopUp));
        Cheat<DebugTestSkinMenuTutoriel>("Hats explained", nameof(DebugTestSkinMenuTutoriel.EnableDebug));
        Cheat<SaveDebug>("Break the save", nameof(SaveDebug.CrashSaves));
        Cheat<DeleteSaveCheat>("Empty the save", nameof(DeleteSaveCheat.DeleteAllSave));
        Cheat<ShowDebugInfosButtons>("Version", nameof(ShowDebugInfosButtons.ToggleDebugInfos));
        // Keeps the default `type`; the two after it choose another.
        Cheat<ChangeMobileWalkOptionButton>("Walk", nameof(ChangeMobileWalkOptionButton.ChangeOption), shows: (cheat, words) => cheat.textToUpdate = words);
        Cheat<ChangeMobileWalkOptionButton>("Run", nameof(ChangeMobileWalkOptionButton.ChangeOption), shows: (cheat, words) => (cheat.type, cheat.textToUpdate) = (ChangeMobileWalkOptionButton.OptionType.JoystickLimit, words));
        Cheat<ChangeMobileWalkOptionButton>("Rest", nameof(ChangeMobileWalkOptionButton.ChangeOption), shows: (cheat, words) => (cheat.type, cheat.textToUpdate) = (ChangeMobileWalkOptionButton.OptionType.DeadZone, words));
    }

    /// <summary>
    /// A trigger of 12 by 12 that deals 999 damage, made as a template for the cheat that switches
    /// it.
    /// </summary>
    static SceneObject KillBox()
    {
        var box = Template("KillBox").OnLayer(Layers.PlayerFightCollider).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(12, 12), true));
        return box.With<FightCollider>(f => f.overrideDamageValue = 999);
    }

    // Each field of the page is a text, and its button bears the same name.
    void Switches()
    {
        var page = panel.Add<DebugParamButtons>();
        // Finds the public fields by reflection, so a new `Text` field in `DebugParamButtons` gets
        // its button without a change here.
        foreach (var field in typeof(DebugParamButtons).GetFields().Where(field => field.FieldType == typeof(Text)))
        {
            // The usual name drops the first two characters: `m_Abc` would lead to `ToggleAbc`.
            // The three fields listed first don't follow that rule.
            string method = field.Name switch { "m_WorldFX" => "ToggleDeactivateWorldFX", "m_DynamicFX" => "ToggleDeactivateDynamicFX", "saveToggle" => "ToggleSave", var name => "Toggle" + name[2..] };
            // Without a public method of that name, a press only calls `RefreshUI`.
            bool isOnlyRead = typeof(DebugParamButtons).GetMethod(method) is null;
            field.SetValue(page, Button(field.Name, page, isOnlyRead ? nameof(page.RefreshUI) : method));
        }
    }

    void Areas(SceneObject root)
    {
        var areas = root.Part("Safe areas");
        var shown = areas.Add<SafeArea.SafeAreaGame>();
        (shown.actionBox, shown.titleBox) = (Box("Action"), Box("Title"));
        var main = areas.Add<SafeArea.SafeAreaMain>();
        Button("Safe areas", main, nameof(main.ToggleInGameView));

        CanvasRect Box(string name)
        {
            // The boxes are made after the panel and may cover it, so they let the pointer through
            // to its buttons.
            var box = areas.Part(name).Put(0, 0, 100, 100).With<Image>(i => i.takesPointer = false).Off();
            box.Part("Name").Inset(8, 8, 8, 8).Words(null, 18, Color.White, TextSide.Left).Get<Text>().level = TextLevel.Top;
            return box.Get<CanvasRect>();
        }
    }
}
