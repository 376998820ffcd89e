/// Foes that this hero beats may drop a heart.
public class RegenSkill : BaseSkill
{
    public UpdateRegenSkill[] updateData = [];
}

public class UpdateRegenSkill : SkillUpdateData
{
    public float updateHealNumber, updateHealGain;
}
