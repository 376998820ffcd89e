/// The life of a hero or an enemy: at 0 it dies.
public partial class HealthManager : HealthManagerGeneric
{
    public float twoPlayersLifeFactor = 1, threePlayersLifeFactor = 1, fourPlayersLifeFactor = 1;
    public CustomBehavior controller;           // the character that has this life; a hero's other forms share it
    public bool invincible;

    float initialMaxLife, lifeBonus;

    bool IsOfHero => controller != null && controller.GetIsPlayerOrControlled();

    public override void OnWake()
    {
        if (controller == null) controller = GetBelow<CustomBehavior>();
        SpawLifeBarIcon();
        HideLifeBarInstant();
        initialMaxLife = maxLife;
    }

    public override void OnFrame()
    {
        float ratio = CurrentLifeRatio;
        LowLifeUpdate(ratio != lastLifeRatio);
        lastLifeRatio = ratio;
        UpdateLifeBar();
    }

    public override float CurrentLife
    {
        get => base.CurrentLife;
        set
        {
            if (IsOfHero && value != currentLife) PlayerUI.SetPlayerInfoVisibility(true, false);
            base.CurrentLife = value;
            ShowLifeOnBar();
        }
    }

    public override bool RefusesDamage => controller != null && controller.Fight.Is(out var fight) && !fight.CanReceiveDamages;

    public override float GetDamageMultiplier() => controller != null ? controller.GetReceiveDamageMultiplier() : 1;

    public override bool EffectiveApplyDamage(float damageValue, SceneObject attacker)
    {
        if (invincible) return true;
        if (controller != null && controller.IsDead && CurrentLife <= 0) return false;
        CurrentLife = ClampLife(CurrentLife - GetDamageMultiplier() * damageValue);
        if (controller == null || CurrentLife > 0) return true;
        controller.Death(attacker);
        return false;
    }

    public override void EffectiveApplyHeal(float healValue)
    {
        if (healValue > 0 && (controller == null || !controller.IsDead)) CurrentLife = ClampLife(CurrentLife + healValue);
    }

    public override void SetLifeTo(float v)
    {
        base.SetLifeTo(v);
        if (CurrentLife <= 0 && controller != null && !controller.IsDead) controller.Death(null);
    }

    public void SetLifeRatioTo(float v) => SetLifeTo(Math.Clamp(v, 0, 1) * maxLife);

    public void ChangeInvincible() => invincible = !invincible;
    public void SetInvincible(bool value) => invincible = value;

    public void ComputeMaxHealth(int playersCount) => maxLife = initialMaxLife * playersCount switch
    {
        2 => twoPlayersLifeFactor,
        3 => threePlayersLifeFactor,
        4 => fourPlayersLifeFactor,
        _ => 1,
    };

    /// Sets the bonus on the maximum, in place of the last one: 0.1 means a tenth more life.
    public void SetLifeBonus(float share)
    {
        maxLife *= (1 + share) / (1 + lifeBonus);
        lifeBonus = share;
    }

    public void ReSetInitiateMaxLife() => initialMaxLife = maxLife;
}
