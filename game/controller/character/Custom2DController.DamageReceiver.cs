// Whether hits can reach a character. While changes are blocked, nothing can switch that on or off.
public partial class Custom2DController
{
    bool damageReceiverBlockedChanges;

    // A collider that also keeps the character out of the ground must stay on.
    bool HasReceiverOfItsOwn => damageReceiverCollider != null && !PhysicColComp.ContainsCustom(damageReceiverCollider);

    /// Keeps hits from reaching the character. The argument has no effect.
    public void DesactivateDamageReceiver(bool changeCanReceiveDamage)
    {
        if (!damageReceiverBlockedChanges)
        {
            if (HasReceiverOfItsOwn) damageReceiverCollider.Enabled = false;
            if (Fight != null) Fight.SetCanReceiveDamages(false);
        }
        onTryDesactivateDamageReceiver?.Invoke();
    }

    public void ActivateDamageReceiver()
    {
        if (damageReceiverBlockedChanges || Fight == null) return;
        Fight.SetCanReceiveDamages(true);
        TavikUtility.RunAfterOneFrame(switchReceiverOn ??= EffectiveActivateDamageReceiverCol);
    }
    Action switchReceiverOn;

    public void ActivateDamageReceiver(float time) => CallLater(nameof(ActivateDamageReceiver), time);

    public void EffectiveActivateDamageReceiverCol()
    {
        if (this != null && !damageReceiverBlockedChanges && HasReceiverOfItsOwn) damageReceiverCollider.Enabled = true;
    }

    public void BlockDamageReceiverChanges() => damageReceiverBlockedChanges = true;
    public void UnBlockDamageReceiverChanges() => damageReceiverBlockedChanges = GetRemainingTime(BonusType.Invincibility) > 0;

    /// Whether hits can't reach the character's body for now, for example because he has only just come back or has an invincibility bonus.
    public bool IsSheltered => damageReceiverBlockedChanges;

    /// Makes the character invincible, and keeps other code from changing that until `UnBlockDamageReceiverChanges` is called.
    public void InvincibleBonus()
    {
        DesactivateDamageReceiver(false);
        BlockDamageReceiverChanges();
    }

    public bool GetDamageReceiverActivated() =>
        Fight != null && Fight.CanReceiveDamages && damageReceiverCollider != null && damageReceiverCollider.Enabled;

    /// Whether the character is safe from hits for any reason but a dash.
    public bool GetNoDamageReceiverNoDash()
    {
        bool dashes = isPlayer ? stateMachine != null && stateMachine.GetState(StateNames.Dash) is PlayerState_Dash dash && dash.IsInvincible() : IsInState(StateNames.Dash);
        return !dashes && (!GetDamageReceiverActivated() || Fight != null && Fight.blockEveryThing);
    }
}
