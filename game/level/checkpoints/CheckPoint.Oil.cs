// A hungry lantern is lit by a press, and takes all the oil that the heroes have gathered.
public partial class CheckPoint
{
    const string RefusedPose = "NoAction";
    const float PosePatience = 0.5f;            // seconds for it to begin

    public InputNeeded inputNeeded;
    public string animToPlayOnPlayerNear = "", animToPlayOnNoPlayer = "";      // while there is oil enough

    static bool HasOil => Adventure.Is(out var adventure) && adventure.CheckpointBonusIsFull();
    bool Beckons => !unlocked && HasOil && animComp != null;

    void ListenToPrompt()
    {
        if (inputNeeded == null) return;
        if (unlocked)
        {
            inputNeeded.Enabled = false;
            return;
        }
        inputNeeded.toRunOnPress += OnInputDone;
        inputNeeded.toRunOnPlayerNear += OnPlayerNear;
        inputNeeded.toRunOnPlayerLeave += OnPlayerLeave;
    }

    void ForgetPrompt()
    {
        if (inputNeeded == null) return;
        inputNeeded.toRunOnPress -= OnInputDone;
        inputNeeded.toRunOnPlayerNear -= OnPlayerNear;
        inputNeeded.toRunOnPlayerLeave -= OnPlayerLeave;
    }

    public void OnPlayerNear(Custom2DController controller)
    {
        if (Beckons && !animComp.IsPlayingClip(animToPlayOnPlayerNear)) animComp.Play(animToPlayOnPlayerNear);
    }

    public void OnPlayerLeave(Custom2DController controller)
    {
        if (Beckons && inputNeeded.GetPlayerInZoneCount() < 1) animComp.Play(animToPlayOnNoPlayer);
    }

    public void OnInputDone(Custom2DController controller)
    {
        if (HasOil)
        {
            UnlockCheckpoint(true);
            return;
        }
        PlayerUI.ShowOil();
        Refuse(controller);
    }

    /// He has tried what he can't use, and shakes his head. The wait outlives whatever refused him.
    public static void Refuse(Custom2DController controller)
    {
        Audio.Fire(PlayerUI.UI_PlayerInfo_NotUsable);
        if (PlayerUI.Current.Is(out var hud)) hud.SetCheckpointNotUsable();
        if (controller.GetIsControlled() || controller.stateMachine.IsStateActive(StateNames.FlyMode)) return;
        controller.stateMachine.TransitionTo(StateNames.Puppet);
        controller.AnimatorPlay(RefusedPose);
        GlobalGameplayManager.singleton.Run(WaitOutOfNoAction(controller));
    }

    public static IEnumerator<Wait> WaitOutOfNoAction(Custom2DController controller)
    {
        bool IsThere() => controller != null && controller.Object.ActiveInHierarchy && !controller.IsDead;
        for (float waited = 0; waited < PosePatience && IsThere() && !controller.IsAnimatorStateWithNameActive(RefusedPose); waited += Clock.Delta) yield return Wait.NextFrame;
        while (IsThere() && controller.IsAnimatorStateWithNameActive(RefusedPose)) yield return Wait.NextFrame;
        if (IsThere()) controller.ResetBehavior(false, true, false);
    }
}
