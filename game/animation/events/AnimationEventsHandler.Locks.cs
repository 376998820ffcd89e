// Methods for clips: they switch a character's attack colliders on and off, and keep it from moving, attacking or turning for a while.
public partial class AnimationEventsHandler
{
    public void Attack_ColOn() => AttackColOn(false, false);
    public void AttackColOn() => AttackColOn(false, false);
    public void AllAttackCollidersColOn() => AttackColOn(true, false);
    public void OnlyAdditionalAttackCollidersOn() => AttackColOn(true, true);

    public void AttackColOn(bool additionnalToo, bool noMainCol)
    {
        if (fightComp != null) fightComp.AttackColliderOn(additionnalToo, noMainCol);
    }

    public void Attack_ColOff() => AttackColOff();

    public void AttackColOff()
    {
        if (fightComp != null) fightComp.AttackColliderOff();
    }

    public void SpecialAttackColOn()
    {
        if (fightComp != null) fightComp.SpecialAttackColliderOn();
    }

    public void SpecialAttackColOff()
    {
        if (fightComp != null) fightComp.SpecialAttackColliderOff();
    }

    public void DisableInput() => SetInputs(false);
    public void EnableInput() => SetInputs(true);

    void SetInputs(bool on)
    {
        if (playerController != null) playerController.EnableInputs = on;
    }

    public void WillNeverMove() => SetWillNeverMove(true);
    public void WillMove() => SetWillNeverMove(false);

    void SetWillNeverMove(bool never)
    {
        if (playerController != null) playerController.WillNeverMove = never;
    }

    public void CanChooseToMove() => SetCanChooseToMove(true);
    public void CannotChooseToMove() => SetCanChooseToMove(false);

    void SetCanChooseToMove(bool can)
    {
        if (controller != null) controller.CanChooseToMove = can;
    }

    public void CanChooseToAttack() => SetCanChooseToAttack(true);
    public void CannotChooseToAttack() => SetCanChooseToAttack(false);

    void SetCanChooseToAttack(bool can)
    {
        if (fightComp is EnemyFight fight) fight.CanChooseToAttack = can;
    }

    public void CanPerformUturn() => SetCanPerformUturn(true);
    public void CannotPerformUturn() => SetCanPerformUturn(false);

    void SetCanPerformUturn(bool can)
    {
        if (controller != null) controller.CanPerformUturn = can;
    }

    public void UnTriggerUturn()
    {
        if (controller == null) return;
        if (controller.Animator != null) controller.Animator.ResetTrigger("Uturn");
        controller.PerformUturn = 0;
    }
}
