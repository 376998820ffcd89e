using Brondelix.Content;
using static AdditionalMenuData;

/// Texts in the menus of heroes and playbills fit their places in every language, and stay readable.
public class SevenLanguages : FlowTest
{
    const float Readable = 18;              // canvas units: the smallest letters
    const float OnSmallKeys = 13;

    public SevenLanguages()
    {
        Boot();
        EnterOrchard();
        AwaitHeroes();
        Press(KeyCode.Escape);
    }

    static void AssertFits(Text text, float smallest = Readable)
    {
        if (text.text != "") Assert.True(text.Layout.FitsRoom && text.Layout.Size >= smallest, $"{Languages.Current}: \"{text.text}\" at {text.Layout.Size} in {text.Box.Size}");
    }

    static void AssertFits(LocalizedText label, IEnumerable<string> terms)
    {
        foreach (string term in terms)
        {
            label.Term = term;
            AssertFits(label.Get<Text>());
        }
    }

    static T Open<T>(AdditionalMenuType type) where T : AdditionalMenuUI
    {
        PlayerUI.Current.EnableAdditionalMenu(type, true, true, true, null);
        GameLoop.RunFor(2.5);
        return (T)PlayerUI.GetCurrentAdditionalMenu;
    }

    static void InEachLanguage(SceneObject shown, Action look, float smallest = Readable)
    {
        string before = Languages.Current;
        foreach (string language in Languages.All)
        {
            Languages.Current = language;
            GameLoop.RunFrames(1);
            foreach (var text in shown.GetAllBelow<Text>()) AssertFits(text, smallest);
            look();
        }
        Languages.Current = before;
    }

    [Fact]
    public void Skills_and_what_they_do()
    {
        var menu = Open<SkillTreeUI>(AdditionalMenuType.SkillTree);
        (menu.page.Active, menu.firstSkinUnlock.Active, menu.howToUseNote.Active, menu.lockedNote.Active) = (true, true, true, true);
        InEachLanguage(menu.Object, () =>
        {
            AssertFits(menu.skillTitleText, GlobalParam.SkillList.SkillToUnlock.Select(skill => skill.skillName));
            AssertFits(menu.skillDescrText, GlobalParam.SkillList.SkillToUnlock.Select(skill => skill.skillDescription));
            AssertFits(menu.skillAdditionalDescrLocalize, GlobalParam.SkillList.SkillToUnlock.SelectMany(skill => new[] { skill.GetAdditionalDescription(1), skill.GetAdditionalDescription(2) }).Where(term => term != ""));
        });
    }

    [Fact]
    public void Skins_and_their_jokes()
    {
        var menu = Open<SkinSelectorUI>(AdditionalMenuType.SkinSelector);
        (menu.page.Active, menu.firstSkinUnlock.Active) = (true, true);
        InEachLanguage(menu.Object, () =>
        {
            AssertFits(menu.skinTitleText, menu.skinNames);
            AssertFits(menu.skinDescrText, menu.skinNames.Select(name => name + "/What"));
        });
    }

    [Fact]
    public void Playbills_and_their_wall()
    {
        var menu = Open<ScrollViewerUI>(AdditionalMenuType.ScrollViewer);
        menu.firstUnlockMessageRef.Active = true;
        var bills = Playbill.All.Select(bill => EngineObject.Copy(bill.Template, menu.scrollRoot)).ToArray();
        InEachLanguage(menu.Object, () => AssertFits(menu.currentLevelName, GlobalParam.ScrollViewerDatas.worldList.SelectMany(world => world.scrollList).Select(page => page.levelName)));
        Assert.Equal(29, bills.Length);
    }

    [Fact]
    public void Pause_options_and_keys()
    {
        var hud = PlayerUI.Current;
        var options = hud.optionMenu.Get<OptionTypeSelectionMenu>();
        foreach (var open in new Action[] { hud.ExtrasButtonDone, hud.LanternsButtonDone, hud.OptionsButtonDone, options.OpenControlsMenu })
        {
            open();
            GameLoop.RunFor(0.5);
            InEachLanguage(hud.Object, () => { });
        }
        options.controlsMenu.chooseKeyDialog.Active = true;
        InEachLanguage(options.controlsMenu.chooseKeyDialog, () => AssertFits(options.controlsMenu.chooseKeyDialogText, ["Keys/Again", "Keys/Taken"]));
    }

    [Fact]
    public void The_map_with_all_names_of_levels()
    {
        var map = Open<AdventureMapSelection>(AdditionalMenuType.MapSelector);
        map.DebugUnlockAllMobileLevels(true);
        InEachLanguage(map.Object, () => AssertFits(map.levelNameTextInfo, Levels.All.Select(level => level.Card.Term)), smallest: OnSmallKeys);
    }

    [Fact]
    public void Lasting_bonuses()
    {
        PlayerUI.Current.BonusesButtonDone();
        var page = PlayerUI.Current.bonusesMenu;
        var menu = page.GetBelow<PermanentAdventureBonusesMenu>();
        InEachLanguage(page, () =>
        {
            AssertFits(menu.title, [menu.lifeBonusTitleTerm, menu.powerBonusTitleTerm, menu.attackBonusTitleTerm]);
            AssertFits(menu.desc, [menu.lifeBonusDescTerm, menu.powerBonusDescTerm, menu.attackBonusDescTerm]);
        });
        Press(KeyCode.Backspace);
        Assert.True(PauseManager.IsPaused && PlayerUI.Current.pauseMenu.Active);
    }
}
