/// All skills that heroes can learn.
// later: buying them.
public class SkillList : Asset
{
    public BaseSkill[] SkillToUnlock = [];

    /// Null for one that isn't listed.
    public static BaseSkill GetSkill(SkillType type) =>
        GlobalParam.SkillList.Is(out var list) ? Array.Find(list.SkillToUnlock, skill => skill != null && skill.skillType == type) : null;

    /// -1 for one that wasn't learned.
    public static int GetSkillUpgradeLevel(SkillType type) => SaveManager.GetCurrentSkillSaveData().GetSkillUpgradeLevel(type);
}
