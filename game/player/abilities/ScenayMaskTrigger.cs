/// The circle around a hero who can see through leaves. It does nothing itself: the leaves react when it touches them.
public class ScenayMaskTrigger : SkillTrigger;
