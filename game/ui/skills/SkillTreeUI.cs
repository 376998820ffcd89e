// later: buying skills.
public class SkillTreeUI : HeroPagesUI;
