/// Unused. `SceneryMaskSkillActivator` does this job instead: it lets players see through leaves.
public class ScenayMaskTrigger : SkillTrigger;
