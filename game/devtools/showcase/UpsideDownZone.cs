/// While a hero's feet are in this zone, things fall up.
public class UpsideDownZone : Behaviour
{
    const float Margin = 3;                         // units that a hero must be outside the zone before things fall down again, or he would flip to and fro at its edge
    const SpecialRules.RuleType Rule = SpecialRules.RuleType.ReverseGravitySpecialRule;

    Collider zone;
    Custom2DController hero;

    public override void OnWake() => zone = Get<Collider>();

    public override void OnTriggerStay(Contact contact)
    {
        if (hero != null || contact.Other.GetAbove<Custom2DController>() is not { } comer || comer == null || !zone.Contains(comer.GetRigidPosition())) return;
        hero = comer;
        SpecialRules.singleton.EnableNewRule(Rule);
        hero.GravityChange();                       // takes the hero off the ground, so that he falls up
    }

    public override void OnPhysicsStep()
    {
        if (hero == null || zone.Bounds.Grown(Margin).Contains(hero.GetRigidPosition())) return;
        SpecialRules.singleton.DisableRule(Rule);
        hero.GravityChange();
        hero = null;
    }
}
