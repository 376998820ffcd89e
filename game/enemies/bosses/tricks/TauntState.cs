/// For a while, a character only shows off, or yawns. Works for all characters.
public class TauntState : State
{
    const float ClipEnd = 0.95f;

    public string animToGo = "", animOut = "";
    public bool skipOut;                                        // the next state begins without waiting for the end of `animOut`
    public float duration = 2;                                  // seconds
    [RaskoToTavikLib.StateName] public string stateToGoAfter = StateNames.NormalMovement;

    Custom2DController controller;
    bool isOut;

    public override void Init()
    {
        controller = StateMachine.controller;
        base.Init();
    }

    public override void Enter()
    {
        if (controller.FightE.Is(out var fight)) fight.AttackColliderOff();
        if (controller.Ai2DController.Is(out var walker)) walker.StandStill();
        controller.AnimatorPlay(animToGo);
        isOut = false;
        base.Enter();
    }

    public override void UpdateState()
    {
        if (isOut && (skipOut || !controller.IsAnimatorStateWithNameActive(animOut) || controller.GetAnimatorStateTime(false) > ClipEnd))
        {
            StateMachine.TransitionTo(stateToGoAfter);
            return;
        }
        if (!isOut && timeSinceInState > duration)
        {
            isOut = true;
            controller.AnimatorPlay(animOut);
        }
        base.UpdateState();
    }
}
