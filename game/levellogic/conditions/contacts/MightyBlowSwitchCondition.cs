/// Holds for good once a steered beast has struck its zone that hard. At any other blow it only rattles.
public class MightyBlowSwitchCondition : SwitchCondition, IChecked
{
    public float damage = 12;                       // of the lightest blow that will do
    public Activable rattles;

    public IEnumerable<Mistake> Mistakes()
    {
        if (!this.HasTrigger()) yield return new(nameof(Collider), "is missing or solid, so no blow reaches it: give the object a trigger");
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (LastStatus || contact.Other.Layer != Layers.PlayerFightCollider || !contact.Other.GetAbove<FightComponent>().Is(out var fight)) return;
        if (fight.Controller2D != null && fight.Controller2D.GetIsControlled() && fight.GetCurrentAttackValue() >= damage) OnConditionChanged(true, false);
        else if (rattles != null)
        {
            rattles.Deactivate();
            rattles.Activate();
        }
    }
}
