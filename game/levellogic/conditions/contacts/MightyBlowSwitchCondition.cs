/// Turns on for good once a ridden beast has struck this object hard enough. All other blows only activate `onWeakBlow`, such as a rattle.
public class MightyBlowSwitchCondition : SwitchCondition, IChecked
{
    public float damage = 12;                       // least damage that is enough
    public Activable onWeakBlow;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!this.HasTrigger()) yield return new(nameof(Collider), "is missing or solid, so no blow reaches it: give the object a trigger");
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (LastStatus || contact.Other.Layer != Layers.PlayerFightCollider || !contact.Other.GetAbove<FightComponent>().Is(out var fight)) return;
        if (fight.Controller2D != null && fight.Controller2D.GetIsControlled() && fight.GetCurrentAttackValue() >= damage) OnConditionChanged(true, false);
        else if (onWeakBlow != null)
        {
            onWeakBlow.Deactivate();
            onWeakBlow.Activate();
        }
    }
}
