// Armour doesn't reduce damage, but while it holds, hits neither interrupt nor stun. It wears with each hit and heals with time.
public abstract partial class FightComponent
{
    public bool canBeStunnable = true, isAlwaysStunnable;
    public float stunLimit;                                     // stun damage that it bears; 0 for no armour
    public float stunHealValue = 0.06f, stunhealTime = 0.2f;    // stun damage that heals in one go; seconds from one go to the next

    [NotStored] public bool isStunnable;                        // the armour is broken
    [NotStored] public float stunDamageReceived;
    [NotStored] public float timeBeforeLeavingStunState = 1;    // seconds without a hit until the armour closes again
    [NotStored] public float timeSinceLastHit;                  // seconds
    [NotStored] public float stunduration = -1;                 // seconds for which the last hit stuns a hero

    float timeSinceLastStunHeal;                                // seconds

    protected bool HasArmour => stunLimit > 0 && !isAlwaysStunnable;
    protected float ArmourLimit => stunLimit + DifficultyMode.GetCurrentAdditionalStunLimit();

    public virtual void ApplyStunDamage(float attackStunValue)
    {
        if (!HasArmour) return;
        bool held = stunDamageReceived <= ArmourLimit;
        stunDamageReceived += attackStunValue;
        if (held && stunDamageReceived > ArmourLimit) FxSpawner.SpawnFx(GlobalFxReferences.Current.armoredBreakFx, Controller2D, null);
    }

    /// Called in each frame, but only for enemies.
    public void UpdateStunnableState()
    {
        if (isAlwaysStunnable) return;
        if (isStunnable) ResetStunAfterPause();
        else if (stunDamageReceived > 0) HealArmour();
    }

    void ResetStunAfterPause()
    {
        timeSinceLastHit += Clock.Delta;
        if (Controller2D == null || !Controller2D.IsGrounded || timeSinceLastHit <= timeBeforeLeavingStunState) return;
        stunDamageReceived = 0;
        isStunnable = canBeStunnable && (stunLimit <= 0 || ArmourLimit < 0);
    }

    void HealArmour()
    {
        timeSinceLastStunHeal += Clock.Delta;
        if (timeSinceLastStunHeal <= stunhealTime) return;
        timeSinceLastStunHeal -= stunhealTime;
        stunDamageReceived = float.Max(stunDamageReceived - stunHealValue, 0);
    }
}
