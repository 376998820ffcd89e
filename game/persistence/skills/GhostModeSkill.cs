/// This skill isn't sold. It only exists because saves have a number for it.
public class GhostModeSkill : BaseSkill;
