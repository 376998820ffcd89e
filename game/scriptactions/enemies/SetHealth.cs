namespace ScriptActions;

/// Hurts, heals or sets the life of a character.
public class SetHealth : OneShotAction
{
    public enum LifeActivableType { ApplyDamage = 0, ApplyHeal = 1, SetLifeTo = 2 }

    [Needed] public ScriptVariable<SceneObject> controllerObject = new();
    public LifeActivableType type;
    public bool ignoreCantReceiveDmg;
    public float value = 1;
    public bool canUpdrageMaxLife;                              // raises the character's maximum life if needed
    public bool isRatio;                                        // the value is a share of the maximum life

    protected override void Act()
    {
        if (!controllerObject.value.Is(out var target) || !target.Get<CustomBehavior>().Is(out var character) || !character.HealthManager.Is(out var health)) return;
        if (type == LifeActivableType.SetLifeTo) SetLife(health);
        else if (type == LifeActivableType.ApplyHeal) Heal(health);
        else if (ignoreCantReceiveDmg || !health.RefusesDamage) health.ApplyDamage(AmountFor(health), target);
    }

    float AmountFor(HealthManager health) => isRatio ? value * health.maxLife : value;

    void SetLife(HealthManager health)
    {
        if (canUpdrageMaxLife && health.maxLife < value) health.maxLife = AmountFor(health);
        health.SetLifeTo(AmountFor(health));
    }

    void Heal(HealthManager health)
    {
        if (canUpdrageMaxLife) health.maxLife = float.Max(health.maxLife, AmountFor(health) + health.CurrentLife);
        health.ApplyHeal(AmountFor(health));
    }
}
