// What the clips of attacks and powers ask for.
public partial class AnimationEventsHandler
{
    PlayerFight HeroFight => playerController != null ? fightComp as PlayerFight : null;

    /// Attacks end by the time of their clip; older clips still say so.
    public void EndOfAttackFromAnimationEvent() { }

    public void ResetAttackSetIndex()
    {
        if (!HeroFight.Is(out var fight)) return;
        fight.CurrentAnimAttackSetIndex = fight.CurrentAttackIndex = 0;
        if (!Animator.Is(out var animator)) return;
        animator.SetFloat("AttackSet_Index", 0);
        animator.SetFloat("AttackIndex", 0);
    }

    /// The harder the blow, the harder it pushes its hero forward.
    public void AddForceStart(float forceRatio)
    {
        if (HeroFight.Is(out var fight)) playerController.AddForceStart(fight.CurrentAttackValue * forceRatio);
    }

    public void UpdateForceValue(float forceRatio)
    {
        if (HeroFight.Is(out var fight)) playerController.UpdateForceValue(fight.CurrentAttackValue * forceRatio);
    }

    public void AddForceStop()
    {
        if (playerController != null) playerController.AddForceStop();
    }

    public void SpawnProjectile(string projectileIndex) => Tell(EnemyStateMachineMessage.SpawnProjectile, NumberIn(projectileIndex));
    public void SpawnProjectiles() => Tell(EnemyStateMachineMessage.SpawnProjectile, -1);
    public void SpawnEnemy() => Tell(EnemyStateMachineMessage.SpawnEnemy);

    static int NumberIn(string text) => int.TryParse(text, out int number) ? number : 0;

    public void EndOfPowerUp()
    {
        if (!HeroFight.Is(out var fight)) return;
        fight.TurnOffAllPowerUpFx();
        playerController.stateMachine.TransitionTo(StateNames.NormalMovement);
    }

    public void EndTransitionTransformIN()
    {
        if (TransformationManager.Is(out var forms)) forms.EndTransitionTransformIN();
    }

    public void EndTransitionTransformOut()
    {
        if (TransformationManager.Is(out var forms)) forms.EndTransitionTransformOUT();
    }
}
