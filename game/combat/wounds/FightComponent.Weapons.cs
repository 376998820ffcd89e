// The colliders that a character hits with: animations and states switch them on for the moment of a blow.
public abstract partial class FightComponent
{
    public AttackColliders attackColliders;
    public bool attackColliderAlwaysOn;                         // touching the character always hurts

    protected void FindFightColliders()
    {
        attackColliders.FindFightColliders();
        if (attackColliderAlwaysOn && attackColliders.attackColFightCollider.Is(out var main)) main.onlyHitOneTimePerTarget = false;
    }

    /// Whether switching the collider on again continues the same blow, so that nobody is hit twice.
    protected virtual bool IsContinuingAttack => false;

    /// Begins a new blow: everybody can be hit again.
    public void BeginBlow()
    {
        if (attackColliders.attackColFightCollider.Is(out var edge)) edge.ResetFightCollider();
    }

    public virtual void AttackColliderOn(bool additionnalCollidersToo, bool noMainCol)
    {
        if (CustomBehavior == null)
        {
            TavikDebug.DebugLogError("Missing CustomBehavior for : " + Name, Object);
            return;
        }
        if (CustomBehavior.IsDead) return;
        if (!noMainCol) Open(attackColliders.attackCol, attackColliders.attackColFightCollider);
        if (!additionnalCollidersToo) return;
        foreach (var each in attackColliders.Additional)
            if (each is not null) Open(each.attackCol, each.attackColFightCollider);
    }

    public void AttackColliderOff()
    {
        if (!attackColliderAlwaysOn) AttackColliderOffEvenAlwaysOn();
    }

    public void AttackColliderOffEvenAlwaysOn()
    {
        Close(attackColliders.attackCol);
        foreach (var each in attackColliders.Additional)
            if (each is not null) Close(each.attackCol);
    }

    public void SpecialAttackColliderOn()
    {
        if (CustomBehavior != null && CustomBehavior.stateMachine != null && !IsIn(StateNames.GrabIdle)) Open(attackColliders.specialAttackCol, null);
    }

    public void SpecialAttackColliderOff() => Close(attackColliders.specialAttackCol);

    public void TurnOffAllAttackColliders()
    {
        AttackColliderOff();
        SpecialAttackColliderOff();
    }

    protected bool IsIn(string state) => CustomBehavior != null && CustomBehavior.stateMachine != null && CustomBehavior.stateMachine.IsStateActive(state);

    void Open(Collider shape, FightCollider edge)
    {
        if (shape != null) shape.Enabled = true;
        if (edge != null && !IsContinuingAttack) edge.ResetFightCollider();
    }

    static void Close(Collider shape)
    {
        if (shape != null) shape.Enabled = false;
    }
}
