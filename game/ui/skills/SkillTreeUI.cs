/// The menu in which players spend keys on skills for their heroes.
public class SkillTreeUI : HeroPagesUI
{
    const float PurchaseEffectDelay = 0.5f; // real seconds from buying a skill until its button lights up

    /// One of the four places on a hero's page. A skill and each of its upgrades take one place.
    public class SkillItem
    {
        public SkillType skillType;
        public int upgradeIndex;            // 0 for the skill itself
        public Sprite skillImage;
    }

    public class CharacterSkills
    {
        public SkillCharacterThumbnail thumbnail;
        public SkillItem[] skillList = [];
        [I2Term] public string howToUseTerm = "";     // how to use the hero's power
    }

    public CharacterSkills[] characterSkills = [];              // one for each hero
    public List<SkillButtonUI> skillButtonUis = new();
    public LocalizedText skillTitleText, skillDescrText, skillAdditionalDescrLocalize;
    public Image skillIcon;
    public SceneObject howToUseNote;        // shown for a power that the hero has learned
    public LocalizedText howToUseWords;
    public SceneObject lockedNote;          // shown for an upgrade that needs an earlier one first
    [AudioEvent] public string unlockNewPassivSkillSound = "UI_Scroll_Unlocked", unlockNewSkinSound_lvl2 = "", unlockNewSkinSound_lvl3 = "";

    int currentSkill;
    Routine launchBoughtVFXCoroutine;

    protected override int Purse => Save.GetAvalaibleKeysCount();
    protected override Selectable CurrentButton => skillButtonUis[currentSkill].skillButton;

    SkillItem Current => characterSkills[selectedCharacter].skillList[currentSkill];

    protected override bool MayLeave => CanSelectAgain;

    protected override void AddToPurse(int amount) => Save.AddCollectedKeys(amount);

    protected override bool IsFirstVisit()
    {
        bool isFirst = Save.needToDisplaySkillTutorial;
        (Save.needToDisplaySkillTutorial, Save.needToDisplayNewSkillNotification) = (false, false);
        return isFirst;
    }

    public bool IsSkillUnlocked(int characterIndex, int skillIndex)
    {
        var item = characterSkills[characterIndex].skillList[skillIndex];
        return SkillList.GetSkillIsUnlock(item.skillType, item.upgradeIndex);
    }

    /// Whether players could buy this skill now if they had enough keys.
    public bool CanBuySkill(int characterIndex, int skillIndex) => CanUnlock(characterSkills[characterIndex].skillList[skillIndex], checkKeyCost: false);

    public bool CanUnlockSkill(int characterIndex, int skillIndex) => CanUnlock(characterSkills[characterIndex].skillList[skillIndex], checkKeyCost: true);

    static bool CanUnlock(SkillItem item, bool checkKeyCost) => SkillList.GetSkill(item.skillType).CanUnlockSkill(item.upgradeIndex, checkKeyCost);
    static int PriceOf(SkillItem item) => SkillList.GetSkillKeyCost(item.skillType, item.upgradeIndex);

    protected override void RefreshRow()
    {
        foreach (var (hero, skills) in characterSkills.Index())
            for (int i = 0; i < skills.skillList.Length; i++) skills.thumbnail.SetUnlockState(i, IsSkillUnlocked(hero, i), CanUnlockSkill(hero, i));
    }

    protected override void FillPage(int hero)
    {
        UpdateSkillButtons();
        foreach (var button in skillButtonUis) button.boughSkillVFX.Active = false;
        currentSkill = 0;
        SelectQuietly(CurrentButton);
    }

    void UpdateSkillButtons()
    {
        foreach (var (i, button) in skillButtonUis.Index())
        {
            var item = characterSkills[selectedCharacter].skillList[i];
            button.skillImage.sprite = item.skillImage;
            ShowPrice(button.skillPrice, PriceOf(item));
            if (IsSkillUnlocked(selectedCharacter, i)) button.SetSkillAsBought();
            else if (CanBuySkill(selectedCharacter, i)) button.SetSkillAsBuyable();
            else button.SetSkillAsDisable();
        }
    }

    public void SkillChanged(SkillButtonUI button)
    {
        if (menuDisable) return;
        currentSkill = skillButtonUis.IndexOf(button);
        TavikDebug.LogSkin("Call to SkinChanged " + currentSkill);
        foreach (var each in skillButtonUis) each.selectionPanel.Active = each == button;
        Describe(Current);
        if (needToPlaySound) Audio.Fire(switchSkinSound, Object);
    }

    void Describe(SkillItem item)
    {
        var skill = SkillList.GetSkill(item.skillType);
        bool isOwned = IsSkillUnlocked(selectedCharacter, currentSkill);
        string extra = skill.GetAdditionalDescription(item.upgradeIndex);
        (skillTitleText.Term, skillDescrText.Term) = (skill.skillName, skill.skillDescription);
        skillAdditionalDescrLocalize.Object.Active = extra != "";
        skillAdditionalDescrLocalize.Term = extra;
        skillIcon.sprite = item.skillImage;
        howToUseNote.Active = isOwned && skill.IsPowerUpSkill;
        howToUseWords.Term = characterSkills[selectedCharacter].howToUseTerm;
        lockedNote.Active = !isOwned && !CanBuySkill(selectedCharacter, currentSkill);
        OfferToBuy(isOwned, CanUnlockSkill(selectedCharacter, currentSkill));
    }

    protected override void UseCurrentItem() => BuySkill();

    public void BuySkill()
    {
        if (menuDisable || inSubMenuTransition || IsSkillUnlocked(selectedCharacter, currentSkill)) return;
        if (CanUnlockSkill(selectedCharacter, currentSkill)) AskWhetherToBuy(SkillList.GetSkill(Current.skillType).skillName, PriceOf(Current));
        else ShowTooExpensive();
    }

    protected override void ConfirmUnlockSkin()
    {
        SkillList.GetSkill(Current.skillType).UnlockSkill(Current.upgradeIndex);
        SaveManager.SaveNormalSave();
        UpdateCollectibleInfoText();
        UpdateSkillButtons();
        RefreshRow();
        Audio.Fire(currentSkill switch { 0 => unlockNewPassivSkillSound, 1 => unlockNewSkinSound, 2 => unlockNewSkinSound_lvl2, _ => unlockNewSkinSound_lvl3 }, Object);
        Cheer(selectedCharacter);
        launchBoughtVFXCoroutine.Stop();
        launchBoughtVFXCoroutine = Run(LaunchBoughtVFX());
    }

    IEnumerator<Wait> LaunchBoughtVFX()
    {
        yield return Wait.RealSeconds(PurchaseEffectDelay);
        var effect = skillButtonUis[currentSkill].boughSkillVFX;
        effect.Active = false;
        effect.Active = true;
    }

    protected override void LeavePage() => launchBoughtVFXCoroutine.Stop();
}
