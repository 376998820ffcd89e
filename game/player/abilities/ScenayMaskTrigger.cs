/// Unused: no hero has this circle. `SceneryMaskSkillActivator` lets players see through leaves.
public class ScenayMaskTrigger : SkillTrigger;
