using static PermanentAdventureBonuses;

/// A page of the pause: the lasting bonuses that playbills have brought so far, and how many playbills are missing for the next one.
public class PermanentAdventureBonusesMenu : Behaviour
{
    const int PlaybillsPerBonus = 4;

    public class PerBonusData
    {
        public Transform selectorPos;
        public SceneObject[] allEffectiveBonuses = [];          // one image for each bonus, in the order in which players earn them
        public SceneObject[] allQuarters = [];
        public SceneObject quartersOfNextBonus; // hidden once there is no further bonus
        public Color unlockedColor = Color.Red;
    }

    public SceneObject[] firstSelectedObjets = [];
    public SceneObject selector;            // a glow behind the selected kind of bonus
    public LocalizedText title, desc;
    public PerBonusData lifeBonus = new(), powerBonus = new(), attackBonus = new();
    [I2Term] public string lifeBonusTitleTerm = "", lifeBonusDescTerm = "", powerBonusTitleTerm = "", powerBonusDescTerm = "", attackBonusTitleTerm = "", attackBonusDescTerm = "";
    public Color lockedBonusColor = new(0.5f, 0.5f, 0.5f);

    static PlayerUI Hud => PlayerUI.GetPlayerUI();

    public override void OnEnabled()
    {
        RefreshAllGetBonuses();
        if (firstSelectedObjets.FirstActive().Is(out var first)) Selection.Reselect(first);
        Hud.OverrideOnCancelInMenu += CancelButtonPressed;
    }

    public override void OnDisabled() => Hud.OverrideOnCancelInMenu -= CancelButtonPressed;

    public void CancelButtonPressed() => Hud.ShowPausePage(Hud.pauseMenu);

    public void RefreshAllGetBonuses()
    {
        RefreshSpecificBonusType(PermanentAdventureBonusType.Life, lifeBonus);
        RefreshSpecificBonusType(PermanentAdventureBonusType.PowerUp, powerBonus);
        RefreshSpecificBonusType(PermanentAdventureBonusType.Attack, attackBonus);
    }

    public void RefreshSpecificBonusType(PermanentAdventureBonusType type, PerBonusData data)
    {
        var bonuses = GlobalParam.PermanentAdventureBonuses;
        int unlocked = bonuses.GetUnlockedBonusOfTypeCount(type), towardsNext = bonuses.GetUnlockedCollectibleOfTypeCount(type) % PlaybillsPerBonus;
        data.quartersOfNextBonus.SetActive(unlocked < data.allEffectiveBonuses.Length);
        foreach (var (i, bonus) in data.allEffectiveBonuses.Index()) SetBonusLocked(bonus, data.unlockedColor, i >= unlocked);
        foreach (var (i, quarter) in data.allQuarters.Index()) SetQuarterLocked(quarter, i >= towardsNext);
    }

    public void SetBonusLocked(SceneObject bonus, Color desiredColor, bool locked)
    {
        if (bonus.Get<Image>().Is(out var icon)) icon.color = locked ? lockedBonusColor : desiredColor;
    }

    public void SetQuarterLocked(SceneObject quarter, bool locked) => quarter.Active = !locked;

    public void OnSelectLifeBonuses() => Describe(lifeBonus, lifeBonusTitleTerm, lifeBonusDescTerm);
    public void OnSelectPowerBonuses() => Describe(powerBonus, powerBonusTitleTerm, powerBonusDescTerm);
    public void OnSelectAttackBonuses() => Describe(attackBonus, attackBonusTitleTerm, attackBonusDescTerm);

    void Describe(PerBonusData data, string titleTerm, string descTerm)
    {
        if (selector != null && data.selectorPos != null) selector.Transform.Position = data.selectorPos.Position;
        if (title != null) title.Term = titleTerm;
        if (desc != null) desc.Term = descTerm;
    }
}
