/// Puts enemies to sleep as they arrive, and wakes them when it is activated.
public class EnemyActivable : ReferenceActivable
{
    const string WakeUp = "Alive";
    const string Awake = "Idle";                    // the animator's state in which the waking ends

    public bool flipCharacter;
    public int animationIndex;                      // the pose in which it sleeps
    [Needed, RaskoToTavikLib.StateName] public string stateToGo = StateNames.NormalMovement;
    public bool skipTransition;                     // it is awake at once
    public bool changeRotation;
    public float rotationToGo;                      // degrees

    public override Type[] CompatibleTypes => ObjectsOr<Custom2DController>();

    public override void OnEnabled()
    {
        PreparesComponent<Custom2DController>(ApplyParameters);
        ActsOnComponent<Custom2DController>(ActivateController);
        base.OnEnabled();
    }

    public void ApplyParameters(Custom2DController enemy) => Run(WaitOneFrameAndApplyParameters(enemy));

    IEnumerator<Wait> WaitOneFrameAndApplyParameters(Custom2DController enemy)
    {
        yield return Wait.NextFrame;                // its machine starts with its first frame
        if (enemy == null) yield break;
        if (enemy.Animator != null) Pose(enemy.Animator);
        enemy.stateMachine.TransitionTo(StateNames.WaitForTrigger);
        if (flipCharacter) enemy.FlipCharacter(force: false);
        if (changeRotation) enemy.Transform.Rotation = Angles.Flat(rotationToGo);
    }

    void Pose(Animator animator)
    {
        animator.SetFloat("AliveAnimIndex", animationIndex);
        animator.ResetTrigger(WakeUp);              // a call that found it awake is still there
    }

    public void ActivateController(bool activated, Custom2DController enemy)
    {
        if (!activated || enemy.Animator == null) return;
        if (skipTransition)
        {
            enemy.AnimatorPlay(Awake);
            enemy.stateMachine.TransitionTo(stateToGo);
        }
        else
        {
            enemy.Animator.SetTrigger(WakeUp);
            Run(OnAnimEnds(enemy));
        }
    }

    IEnumerator<Wait> OnAnimEnds(Custom2DController enemy)
    {
        while (enemy.Animator != null && !enemy.Animator.State().IsName(Awake))
        {
            yield return Wait.NextFrame;
            if (enemy == null || !enemy.Object.Active) yield break;         // back in its pool, it may be lent to another fight
        }
        enemy.stateMachine.TransitionTo(stateToGo);
    }
}
