/// The circle of a hero who can see through leaves. The leaves do the work themselves.
public class ScenayMaskTrigger : SkillTrigger;
