/// All skills, with all that makes them better.
public class UnlockAllSkill : Behaviour
{
    const int Best = 99;

    public void UnlockSkill()
    {
        foreach (var skill in GlobalParam.SkillList.SkillToUnlock)
        {
            SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(skill.skillType, Best);
            SaveManager.SaveCurrentSkillData();
        }
    }
}
