// Whether hits reach it. Who blocks the changes has the last word until they are free again.
public partial class Custom2DController
{
    bool damageReceiverBlockedChanges;

    // A collider that also keeps it out of the ground stays on.
    bool HasReceiverOfItsOwn => damageReceiverCollider != null && !PhysicColComp.ContainsCustom(damageReceiverCollider);

    /// The argument changes nothing.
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

    /// Nothing can hurt him for a while: he has only just come back, or has taken soap.
    public bool IsSheltered => damageReceiverBlockedChanges;

    /// Until the changes are free again.
    public void InvincibleBonus()
    {
        DesactivateDamageReceiver(false);
        BlockDamageReceiverChanges();
    }

    public bool GetDamageReceiverActivated() =>
        Fight != null && Fight.CanReceiveDamages && damageReceiverCollider != null && damageReceiverCollider.Enabled;

    /// Safe from hits for another reason than a dash.
    public bool GetNoDamageReceiverNoDash()
    {
        bool dashes = isPlayer ? stateMachine != null && stateMachine.GetState(StateNames.Dash) is PlayerState_Dash dash && dash.IsInvincible() : Is(StateNames.Dash);
        return !dashes && (!GetDamageReceiverActivated() || Fight != null && Fight.blockEveryThing);
    }
}
