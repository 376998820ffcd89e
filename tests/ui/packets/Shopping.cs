using static AdditionalMenuData;

/// Five keys and 120 pips are spent from the pause of a real level. Whenever the game is killed, players own what they have paid for.
public class Shopping : FlowTest
{
    static PlayerUI Hud => PlayerUI.Current;
    static GameSaveValues Purse => SaveManager.GetSavedData().savedGameValues;
    static string File => SaveManager.GetNormalSavePath().In(Folders.Data).pathSave;

    public Shopping()
    {
        Boot();
        EnterOrchard();
        AwaitHeroes();
        Purse.AddCollectedKeys(5);
        Purse.AddCollectedCoins(120);
        Press(KeyCode.Escape);
    }

    static T Open<T>(AdditionalMenuType type) where T : AdditionalMenuUI
    {
        Hud.EnableAdditionalMenu(type, true, true, true, static () =>
        {
            if (PlayerUI.GetCurrentAdditionalMenu is HeroPagesUI pages) pages.OpenMenuFrom = HeroPagesUI.MenuSource.PauseMenu;
        });
        GameLoop.RunFor(2.5);
        return (T)PlayerUI.GetCurrentAdditionalMenu;
    }

    static void PressAndWait(KeyCode key, float seconds = 0.45f)
    {
        Press(key);
        GameLoop.RunFor(seconds);
    }

    // Checks every save that is written during the next 60 frames, because the game could be killed after any of them.
    static void AssertSavedWhole(Func<SaveCopy, (bool paid, bool owned)> look)
    {
        bool isOwned = false;
        for (int frame = 0; frame < 60; frame++)
        {
            GameLoop.RunFrames(1);
            if (!System.IO.File.Exists(File) || SaveCopy.Of(System.IO.File.ReadAllBytes(File)) is not { IsWhole: true } copy) continue;
            (bool isPaid, isOwned) = look(copy);
            Assert.Equal(isPaid, isOwned);
        }
        Assert.True(isOwned);
    }

    [Fact]
    public void A_skill_is_learned_for_keys_and_one_press_never_does_two_things()
    {
        var menu = Open<SkillTreeUI>(AdditionalMenuType.SkillTree);
        PressAndWait(KeyCode.Enter, 0.9f);
        Assert.Equal(HeroPagesUI.SelectionState.Skins, menu.currentSelectionState);
        PressAndWait(KeyCode.Enter);
        Assert.True(Modal.Top != null);
        PressAndWait(KeyCode.Backspace);                // closes the question, not the page
        Assert.Equal((true, HeroPagesUI.SelectionState.Skins, 5), (Modal.Top == null, menu.currentSelectionState, Purse.GetAvalaibleKeysCount()));

        PressAndWait(KeyCode.Enter);
        Press(KeyCode.Enter);
        AssertSavedWhole(static copy => (copy.Main.savedGameValues.keySpendCount == 2, copy.Skills.GetSkillIsUnlock(SkillType.scenaryMask, 0)));
        Assert.Equal((3, "3", false), (Purse.GetAvalaibleKeysCount(), menu.coinCollectibleText.text, menu.CanBuySkill(0, 2)));

        PressAndWait(KeyCode.D);                        // buys the hero's power, then tries to buy its upgrade, which the player can't pay for
        PressAndWait(KeyCode.Enter);
        PressAndWait(KeyCode.Enter);
        PressAndWait(KeyCode.D);
        PressAndWait(KeyCode.Enter);
        Assert.Equal((0, true, true), (Purse.GetAvalaibleKeysCount(), menu.IsSkillUnlocked(0, 1), Modal.Top == null));
        Assert.True(menu.CanBuySkill(0, 2) && !menu.CanUnlockSkill(0, 2));
    }

    [Fact]
    public void A_hat_is_tried_on_bought_and_worn_in_the_level()
    {
        var menu = Open<SkinSelectorUI>(AdditionalMenuType.SkinSelector);
        PressAndWait(KeyCode.D);
        PressAndWait(KeyCode.A);
        PressAndWait(KeyCode.Enter, 0.9f);
        PressAndWait(KeyCode.D);
        PressAndWait(KeyCode.D);
        PressAndWait(KeyCode.Enter);                    // 200 pips are too much
        Assert.True(Modal.Top == null);
        PressAndWait(KeyCode.A);
        PressAndWait(KeyCode.Enter);
        Press(KeyCode.Enter);
        AssertSavedWhole(static copy => (copy.Main.savedGameValues.coinsSpendCount == 100, copy.Main.BuyableSaveData.IsUnlocked("Skin_RK_01") && copy.Main.savedGameValues.selectedSkin[0] == 1));
        Assert.Equal(20, Purse.GetAvalaibleCoinsCount());

        PressAndWait(KeyCode.Backspace, 1);
        Assert.Equal(HeroPagesUI.SelectionState.Character, menu.currentSelectionState);
        PressAndWait(KeyCode.Backspace, 2);
        Assert.True(PauseManager.IsPaused && Hud.IsExtrasMenuShow() && !PlayerUI.IsInAdditionalMenu);
        Assert.Equal("Gardener", PlayerNetSpawner.SpawnedPlayers[0].GetCurrentSkinName());
    }

    [Fact]
    public void A_press_or_click_in_the_first_second_leaves_the_row_as_it_is()
    {
        var menu = Open<SkillTreeUI>(AdditionalMenuType.SkillTree);
        PressAndWait(KeyCode.Enter, 0.9f);
        PressAndWait(KeyCode.Backspace, 0.6f);
        menu.PlayerSelected(2);
        GameLoop.RunFor(0.6);
        menu.BackToCharacterSel();
        menu.PlayerChanged(1);
        Assert.Equal((HeroPagesUI.SelectionState.Character, 2), (menu.currentSelectionState, menu.selectedCharacter));
    }

    static Vector2 OnScreen(Component part)
    {
        var eye = part.GetAbove<Canvas>().FittedCamera;
        return eye.WorldToScreen(part.Transform.PointToWorld(part.Get<CanvasRect>().Area.Center.WithZ(0))).Flat();
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Clicks_and_taps_work_everywhere(bool byFinger)
    {
        var menu = Open<SkinSelectorUI>(AdditionalMenuType.SkinSelector);
        Click(menu.characterData[2].button, 0.9f);
        Assert.Equal((HeroPagesUI.SelectionState.Skins, 2), (menu.currentSelectionState, menu.selectedCharacter));
        Click(menu.skinButtonUis[1].skinButton);
        Click(Scenes.FindFirst<InGameConfirmWindow>().GetBelow<Button>(), 0.5f);
        Assert.Equal((1, 20), (Purse.GetSkinForCharacter(2), Purse.GetAvalaibleCoinsCount()));
        Click(menu.skinButtonUis[0].skinButton);
        Assert.Equal(0, Purse.GetSkinForCharacter(2));
        Click(menu.cancelButton.Get<Button>(), 1.2f);
        Click(menu.cancelButton.Get<Button>(), 2);
        Assert.True(!PlayerUI.IsInAdditionalMenu && Hud.IsExtrasMenuShow());

        void Click(Component part, float wait = 0.45f)
        {
            Hands.Stroke(byFinger, OnScreen(part));
            GameLoop.RunFor(wait);
        }
    }
}
