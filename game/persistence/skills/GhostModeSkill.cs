/// It has a number in saves, and is not sold.
public class GhostModeSkill : BaseSkill;
