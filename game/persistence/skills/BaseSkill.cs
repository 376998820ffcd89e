/// Something that a hero can learn. Players pay for it with keys that they have found. Upgrade 0 is the skill itself.
public class BaseSkill : Asset
{
    [I2Term] public string skillName = "", skillDescription = "", skillAdditionalDescription = "";
    public PlayerPrefabType playerLinkToSkill;
    // Overridden in content/heroes/Skills.cs.
    public SkillType skillType;
    public int keyCost;
    public int updatLevelUnlock;

    protected static GameSaveValues Purse => SaveManager.GetSavedData().savedGameValues;

    public SkillType GetSkillType => skillType;
    public PlayerPrefabType GetPlayerPrefabType => playerLinkToSkill;
    public bool SkillIsUnlock => SkillList.GetSkillIsUnlock(skillType, 0);
    public bool IsPowerUpSkill => HaveUpdate;

    public virtual bool HaveUpdate => false;
    public virtual bool CanUpdagreUpdate(int upgrade, bool checkKeyCost) => false;
    public virtual void UnlockUpgrade(int upgrade) { }
    public virtual int GetSkillCost(int upgrade) => keyCost;
    public virtual string GetAdditionalDescription(int upgrade) => skillAdditionalDescription;

    public bool CanUnlockSkill(int upgrade, bool checkKeyCost) => upgrade > 0 && HaveUpdate ? CanUpdagreUpdate(upgrade, checkKeyCost)
        : !SkillIsUnlock && (!checkKeyCost || Purse.GetAvalaibleKeysCount() >= keyCost);

    /// Checks nothing: call `CanUnlockSkill` first. The new skill is written to the file by the next save.
    public void UnlockSkill(int upgrade)
    {
        if (upgrade > 0 && HaveUpdate) UnlockUpgrade(upgrade);
        if (!SkillIsUnlock) Buy(upgrade, keyCost);
    }

    protected void Buy(int upgrade, int keys)
    {
        Purse.SpendCollectedKeys(keys);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(skillType, upgrade);
    }
}

public class SkillUpdateData
{
    public bool updateUnlock;
    public int updateKeyCost;
    public float manaCostMultiplier = 1;

    public bool UpdateUnlock { get => updateUnlock; set => updateUnlock = value; }

    public void InitUpdate() { }
}
