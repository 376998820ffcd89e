/// Makes the leaves in front of secrets transparent.
public class ScenaryMaskSkill : BaseSkill
{
    public ScenaryMaskSkill[] updateData = [];
}

public class ScenaryMaskUpdateData : SkillUpdateData
{
    public float updateTriggerRange;
}
