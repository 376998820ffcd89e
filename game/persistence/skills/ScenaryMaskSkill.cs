/// Leaves in front of secrets turn to glass.
public class ScenaryMaskSkill : BaseSkill
{
    public ScenaryMaskSkill[] updateData = [];
}

public class ScenaryMaskUpdateData : SkillUpdateData
{
    public float updateTriggerRange;
}
