// later: its cost, its texts and buying it.
public class BaseSkill : Asset
{
    public SkillType skillType;
}
