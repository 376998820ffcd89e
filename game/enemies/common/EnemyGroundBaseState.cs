/// Whatever a living enemy does, gravity pulls it down, it leans with the slope and moves along with what it stands on.
public class EnemyGroundBaseState : EnemyState
{
    const float LoopEnd = 0.95f;
    const float AlignFactorInAttack = 3;                        // how many times as fast as usual it leans with the slope during an attack

    public bool alwaysInCombatLineIdleAnim;

    public override void UpdateState()
    {
        if (alwaysInCombatLineIdleAnim)
        {
            Show(CombatQueueParameters.Waiting, 1);
            if (IsPlaying("Idle") && ClipProgress % 1 >= LoopEnd) Show(CombatQueueParameters.Pose, CombatQueueParameters.PickPose());
        }
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        if (controller.handleSlopes) controller.HandleGravity(controller.groundLayer, true);
        if (controller.alignToGround)
            controller.AlignToGround(controller.AnimationEventHandler.Is(out var clips) && clips.OverrideForcesWithMovement() ? AlignFactorInAttack : 1);
        controller.StickOnMovingPlatform();
    }
}

/// Animator parameters of an enemy that waits for its turn.
public static class CombatQueueParameters
{
    public const string Waiting = "WaitingInCombatLine", Pose = "WaitingInCombatLineIndex";

    public static int PickPose() => Dice.Shared.Int(0, 3);
}
