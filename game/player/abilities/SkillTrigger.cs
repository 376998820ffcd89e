/// The circle around a hero in which one of his skills works.
public abstract class SkillTrigger : Behaviour
{
    // Overridden in content/heroes/souls/Soul.cs and content/things/finds/Pickups.cs.
    public LayerMask layers;
    public Custom2DController controller;
    public bool currentlyUnlock;

    public CircleCollider circleCollider { get; private set; }

    public virtual void InitSkillTrigger() => circleCollider = Get<CircleCollider>();

    /// Copies the values of its skill.
    public virtual void CheckSkillUpdate() { }

    protected static bool CheckSkillIsUnlocked(SkillType type) => SaveManager.GetCurrentSkillSaveData().GetSkillIsUnlock(type, 0);
}
