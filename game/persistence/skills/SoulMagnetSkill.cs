/// The souls of beaten heroes grow sooner, and fly faster to a hero who has learned this.
public class SoulMagnetSkill : BaseSkill
{
    // Overridden in content/heroes/Skills.cs.
    public float soulGrowUpSpeed = 0.5f, soulMoveSpeedRatio = 2;
    public SoulMagnetUpdateData[] updateData = [];

    static readonly SoulMagnetSkill defaultSkill = new();

    /// The skill from the list, or one with default values.
    public static SoulMagnetSkill Current => (SkillList.GetSkill(SkillType.soulMagnet) as SoulMagnetSkill).Is(out var listed) ? listed : defaultSkill;
}

public class SoulMagnetUpdateData : SkillUpdateData
{
    public float updateMagnetForce, updateTriggerRadius, updateSoulGrowUpSpeed;
}
