/// The circle of a hero who sees through leaves. The leaves themselves do the work.
public class ScenayMaskTrigger : SkillTrigger;
