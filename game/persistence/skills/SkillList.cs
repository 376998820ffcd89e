/// All skills that heroes can learn.
public class SkillList : Asset
{
    public BaseSkill[] SkillToUnlock = [];

    static BaseSkill[] All => GlobalParam.SkillList.Is(out var list) ? list.SkillToUnlock : [];

    /// Null for a skill that isn't listed.
    public static BaseSkill GetSkill(SkillType type)
    {
        foreach (var skill in All)
            if (skill != null && skill.skillType == type) return skill;
        return null;
    }

    public static bool GetSkillIsUnlock(SkillType type, int upgrade) => SaveManager.GetCurrentSkillSaveData().GetSkillIsUnlock(type, upgrade);

    /// -1 for a skill that wasn't learned.
    public static int GetSkillUpgradeLevel(SkillType type) => SaveManager.GetCurrentSkillSaveData().GetSkillUpgradeLevel(type);

    /// -1 for a skill that isn't listed.
    public static int GetSkillKeyCost(SkillType type, int upgrade) => GetSkill(type).Is(out var skill) ? skill.GetSkillCost(upgrade) : -1;

    /// Whether any skill or upgrade is left to buy.
    public static bool IsAnyLeftToBuy => Array.Exists(All, static skill => skill != null
        && Enumerable.Range(0, skill.IsPowerUpSkill ? 3 : 1).Any(step => skill.GetSkillCost(step) >= 0 && !GetSkillIsUnlock(skill.skillType, step)));

    public static bool AtLeastOnePowerUpUnlock() => Array.Exists(All, static skill => skill != null && skill.IsPowerUpSkill && skill.SkillIsUnlock);
}
