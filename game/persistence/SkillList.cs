// later: its contents.
public class SkillList : Asset;
