/// Souls grow sooner, and hurry to the hero who has learned it.
public class SoulMagnetSkill : BaseSkill
{
    // The figure in force stands in content/heroes/Skills.cs.
    public float soulGrowUpSpeed = 0.5f, soulMoveSpeedRatio = 2;
    public SoulMagnetUpdateData[] updateData = [];

    static readonly SoulMagnetSkill plain = new();

    /// As the list of skills has it.
    public static SoulMagnetSkill Learned => (SkillList.GetSkill(SkillType.soulMagnet) as SoulMagnetSkill).Is(out var listed) ? listed : plain;
}

public class SoulMagnetUpdateData : SkillUpdateData
{
    public float updateMagnetForce, updateTriggerRadius, updateSoulGrowUpSpeed;
}
