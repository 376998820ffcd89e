/// The menu in which heroes change clothes, and players spend coins on new ones.
public class SkinSelectorUI : HeroPagesUI
{
    public PortraitImages[] skinPortraitImage = [];             // one for each hero
    public SkillCharacterThumbnail[] thumbnails = [];           // one for each hero: marks for the skins that players own
    [I2Term] public string[] skinNames = [];                    // all skins of the first hero, then of the next
    public List<SkinButtonUI> skinButtonUis = new();
    public LocalizedText skinTitleText, skinDescrText;

    int selectedSkin, currentSkin;          // the skin chosen for the hero to wear; the skin that he is trying on now

    /// Seedlings have no clothes of their own, so the menu shows the heroes as grown-ups.
    protected override bool ShowsChildForms => false;

    protected override int Purse => Save.GetAvalaibleCoinsCount();
    protected override Selectable CurrentButton => skinButtonUis[currentSkin].skinButton;

    string CurrentSkinTerm => skinNames[selectedCharacter * skinButtonUis.Count + currentSkin];

    protected override void AddToPurse(int amount) => Save.AddCollectedCoins(amount);

    protected override bool IsFirstVisit()
    {
        bool isFirst = Save.needToDisplaySkinTutorial;
        (Save.needToDisplaySkinTutorial, Save.needToDisplayNewSkinNotification) = (false, false);
        return isFirst;
    }

    static BuyableData SkinData(int characterIndex, int skinIndex) => GlobalParam.BuyableList.GetBuyable(BuyableList.GetBuyableSkinName(characterIndex, skinIndex));

    public bool IsSkinUnlocked(int characterIndex, int skinIndex) =>
        skinIndex == 0 || SaveManager.GetSavedData().BuyableSaveData.IsUnlocked(BuyableList.GetBuyableSkinName(characterIndex, skinIndex));

    public bool CanUnlockSkin(int characterIndex, int skinIndex) => Save.GetAvalaibleCoinsCount() >= SkinData(characterIndex, skinIndex).cost;

    protected override void RefreshRow()
    {
        foreach (var (hero, thumbnail) in thumbnails.Index())
            for (int skin = 0; skin < skinButtonUis.Count; skin++) thumbnail.SetUnlockState(skin, IsSkinUnlocked(hero, skin), CanUnlockSkin(hero, skin));
    }

    protected override void FillPage(int hero)
    {
        selectedSkin = currentSkin = Math.Clamp(Save.GetSkinForCharacter(hero), 0, skinButtonUis.Count - 1);         // a save from a newer game may name a skin that is missing here
        UpdateSkinButtons();
        SelectQuietly(CurrentButton);
    }

    void UpdateSkinButtons()
    {
        var portraits = skinPortraitImage[selectedCharacter].imageList;
        foreach (var (skin, button) in skinButtonUis.Index())
        {
            bool isOwned = IsSkinUnlocked(selectedCharacter, skin);
            (button.unlockPanel.Active, button.lockPanel.Active, button.currentSkinPanel.Active) = (isOwned, !isOwned, skin == selectedSkin);
            button.portraitImage.sprite = portraits[skin];
            ShowPrice(button.skinPriceText, SkinData(selectedCharacter, skin).cost);
        }
    }

    /// Tries the skin on.
    public void SkinChanged(SkinButtonUI button)
    {
        if (menuDisable) return;
        currentSkin = skinButtonUis.IndexOf(button);
        TavikDebug.LogSkin("Call to SkinChanged " + currentSkin);
        foreach (var each in skinButtonUis) each.selectionImage.Active = each == button;
        ChangeSkin(currentSkin, selectedCharacter);
        bool isOwned = IsSkinUnlocked(selectedCharacter, currentSkin);
        (skinTitleText.Term, skinDescrText.Term) = (CurrentSkinTerm, CurrentSkinTerm + "/What");
        OfferToBuy(isOwned, CanUnlockSkin(selectedCharacter, currentSkin));
        PlayerHelphSelect.Active = isOwned && currentSkin != selectedSkin;
        if (needToPlaySound) Audio.Fire(switchSkinSound, Object);
    }

    protected override void UseCurrentItem() => SkinSelected();

    /// Wears the skin, or offers to buy it.
    public void SkinSelected()
    {
        TavikDebug.LogSkin("Call to SkinSelected " + currentSkin);
        if (menuDisable || inSubMenuTransition) return;
        if (IsSkinUnlocked(selectedCharacter, currentSkin)) SelectNewSkin(currentSkin);
        else if (CanUnlockSkin(selectedCharacter, currentSkin)) AskWhetherToBuy(CurrentSkinTerm, SkinData(selectedCharacter, currentSkin).cost);
        else ShowTooExpensive();
    }

    public void SelectNewSkin(int newSkinIndex)
    {
        TavikDebug.LogSkin("Call to SelectNewSkin " + newSkinIndex);
        selectedSkin = newSkinIndex;
        var worn = Save.selectedSkin ??= new();
        while (worn.Count <= selectedCharacter) worn.Add(0);
        worn[selectedCharacter] = selectedSkin;
        SaveManager.SaveNormalSave();
        Audio.Fire(validationSound, Object);
        UpdateSkinButtons();
        RefreshRow();
        PlayerHelphSelect.Active = false;
        Cheer(selectedCharacter);
    }

    protected override void ConfirmUnlockSkin()
    {
        var bought = SkinData(selectedCharacter, currentSkin);
        Save.coinsSpendCount += bought.cost;
        SaveManager.GetSavedData().BuyableSaveData.SetUnlocked(bought.UniqueName, hardSaveAfter: false);
        SelectNewSkin(currentSkin);
        UpdateCollectibleInfoText();
        Audio.Fire(unlockNewSkinSound, Object);
        AchievementManager.Check(AchievementName.AllSkins);
        BrondelAnalytics.OnSkinBought(bought.UniqueName);
    }

    protected override void LeavePage()
    {
        if (selectedSkin != currentSkin) ChangeSkin(selectedSkin, selectedCharacter);
    }
}
