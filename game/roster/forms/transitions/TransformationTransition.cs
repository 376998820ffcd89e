/// How a hero moves while changing into a form or back. Unless `invincibleDuringTransition` is off, nothing can hurt him meanwhile.
public class TransformationTransition : Behaviour, IFxReferences
{
    public float transitionDuration = 1;                        // seconds
    public bool invincibleDuringTransition = true;
    public string coverEffect = "";                             // the effect that hides the swap of the two bodies

    [NotStored] public float transitionSince;                   // seconds
    bool damageReceiverWasActivated;

    public List<string> FxReferences => [coverEffect];

    public virtual void StartTransition(PlayerControllerCustom body)
    {
        if (!invincibleDuringTransition) return;
        damageReceiverWasActivated = body.GetDamageReceiverActivated();
        body.DesactivateDamageReceiver(true);
    }

    /// Called in each physics step of the body that changes.
    public virtual void ApplyTransitionMovement(PlayerControllerCustom body, RigidBody rigidBody) => transitionSince += Clock.Step;

    /// Called when the hero starts to change back. `body` is the form that he leaves.
    public virtual void BeginStopTransition(PlayerControllerCustom body) { }

    public virtual void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        if (!invincibleDuringTransition || !damageReceiverWasActivated) return;
        from.ActivateDamageReceiver();
        to.ActivateDamageReceiver();
    }

    protected static void ResetJump(PlayerControllerCustom body)
    {
        body.SetJumped(false);
        body.SetIsJumping(false);
    }

    protected static void DisableAttackCollider(PlayerControllerCustom body)
    {
        if (body.Fight != null) body.Fight.AttackColliderOff();
    }
}
