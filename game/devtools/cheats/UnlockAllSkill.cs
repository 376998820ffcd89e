/// Unlocks all skills with all their upgrades.
public class UnlockAllSkill : Behaviour
{
    const int MaxSkillLevel = 99;

    public void UnlockSkill()
    {
        foreach (var skill in GlobalParam.SkillList.SkillToUnlock)
        {
            SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(skill.skillType, MaxSkillLevel);
            SaveManager.SaveCurrentSkillData();
        }
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.FightP != null) hero.FightP.UpdatePowerUnlock();
    }
}
