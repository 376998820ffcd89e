/// The life of anything that can be hurt.
public abstract class HealthManagerGeneric : Behaviour
{
    public float maxLife = 100;
    public float currentLife = -1;              // left at 0 or below, it starts with full life
    public float minLife;

    bool lifeWasSet;                            // so that a character saved as dead doesn't start with full life

    bool StartsFull => !lifeWasSet && currentLife <= 0;

    public virtual float CurrentLife
    {
        get => StartsFull ? maxLife : currentLife;
        set => (currentLife, lifeWasSet) = (value, true);
    }

    public float CurrentLifeRatio => CurrentLife / maxLife;

    public override void OnStart()
    {
        if (StartsFull) CurrentLife = maxLife;
    }

    /// Whether hits can't hurt it right now. `ApplyDamage` doesn't check this.
    public virtual bool RefusesDamage => false;

    public virtual float GetDamageMultiplier() => 1;
    public virtual void OnLifeChanged(float newVal) => CurrentLife = newVal;

    /// Returns whether the victim survives.
    public virtual bool ApplyDamage(float damageValue, SceneObject attacker) => EffectiveApplyDamage(damageValue, attacker);
    public abstract bool EffectiveApplyDamage(float damageValue, SceneObject attacker);

    public virtual void ApplyHeal(float healValue) => EffectiveApplyHeal(healValue);
    public abstract void EffectiveApplyHeal(float healValue);

    public virtual void SetFullLife() => CurrentLife = maxLife;
    public virtual void SetLifeTo(float v) => CurrentLife = ClampLife(v);

    protected float ClampLife(float life) => float.Max(float.Min(life, maxLife), minLife);
}
