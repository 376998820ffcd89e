/// A circle around a hero in which a skill of his works.
// later: the other skills' circles.
public abstract class SkillTrigger : Behaviour
{
    public LayerMask layers;
    public Custom2DController controller;

    public CircleCollider circleCollider { get; private set; }

    public virtual void InitSkillTrigger() => circleCollider = Get<CircleCollider>();

    protected static bool CheckSkillIsUnlocked(SkillType type) => SaveManager.GetCurrentSkillSaveData().GetSkillIsUnlock(type, 0);
}
