// Events that the clips of attacks and powers call.
public partial class AnimationEventsHandler
{
    // Boxed only once, so that shots leave no garbage.
    static readonly Enum Shoot = EnemyStateMachineMessage.SpawnProjectile;
    static readonly object[] shotNumbers = [-1, 0, 1, 2, 3, 4, 5, 6, 7];

    PlayerFight HeroFight => playerController != null ? fightComp as PlayerFight : null;

    /// Does nothing: an attack ends by itself when its time is over.
    public void EndOfAttackFromAnimationEvent() { }

    public void ResetAttackSetIndex()
    {
        if (!HeroFight.Is(out var fight)) return;
        fight.CurrentAnimAttackSetIndex = fight.CurrentAttackIndex = 0;
        if (!Animator.Is(out var animator)) return;
        animator.SetFloat("AttackSet_Index", 0);
        animator.SetFloat("AttackIndex", 0);
    }

    /// Pushes the hero forward: the harder the blow, the harder the push.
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

    public void SpawnProjectile(string projectileIndex) => SendToCharacter(Shoot, ShotNumber(NumberIn(projectileIndex)));
    public void SpawnProjectiles() => SendToCharacter(Shoot, ShotNumber(-1));
    public void SpawnEnemy() => SendToCharacter(EnemyStateMachineMessage.SpawnEnemy);

    static object ShotNumber(int index) => (uint)(index + 1) < shotNumbers.Length ? shotNumbers[index + 1] : index;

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
