/// The skills that the players have bought, and how far.
// later: buying them.
public class SkillSaveData
{
    public Dictionary<SkillType, int> unlocked = new();     // each with its highest upgrade

    /// Upgrade 0 asks for any.
    public bool GetSkillIsUnlock(SkillType skill, int upgrade) => unlocked.TryGetValue(skill, out int level) && level >= upgrade;

    public int GetSkillUpgradeLevel(SkillType skill) => unlocked.GetValueOrDefault(skill, -1);

    public void AddSkillUnlocked(SkillType skill, int upgrade) => unlocked[skill] = upgrade;
}
