/// The skills that players have bought, with their upgrades.
public class SkillSaveData
{
    public const int saveId = 100;              // its slot in the file

    public class SkillInfoData
    {
        public SkillType skillType;
        public int lastUpgrade;                 // 0: the skill itself
    }

    public List<SkillInfoData> skillUnlocked = new();

    /// Null for a skill that wasn't bought.
    public SkillInfoData GetSkillInfo(SkillType type)
    {
        foreach (var info in skillUnlocked)
            if (info.skillType == type) return info;
        return null;
    }

    /// Upgrade 0 means the skill itself.
    public bool GetSkillIsUnlock(SkillType type, int upgrade) => GetSkillInfo(type) is { } info && (upgrade == 0 || info.lastUpgrade >= upgrade);

    public int GetSkillUpgradeLevel(SkillType type) => GetSkillInfo(type)?.lastUpgrade ?? -1;

    public BaseSkill GetSkillUnlocked(SkillType type) => GetSkillIsUnlock(type, 0) ? SkillList.GetSkill(type) : null;

    public void AddSkillUnlocked(SkillType type, int upgrade)
    {
        if (GetSkillInfo(type) is { } info) info.lastUpgrade = upgrade;
        else skillUnlocked.Add(new() { skillType = type, lastUpgrade = upgrade });
    }
}
