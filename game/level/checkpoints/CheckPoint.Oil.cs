// A hungry lantern is lit by a press, and takes all the oil that the heroes have gathered.
public partial class CheckPoint
{
    const string RefusedPose = "NoAction";

    public InputNeeded inputNeeded;
    public string animToPlayOnPlayerNear = "", animToPlayOnNoPlayer = "";      // while there is oil enough

    /// All lanterns of this level light by themselves, or burn already.
    public static bool NoneWantsOil => currentMapCheckpoints.Count > 0 && currentMapCheckpoints.TrueForAll(static each => each == null || each.inputNeeded == null || each.unlocked);

    static bool HasOil => Adventure.Is(out var adventure) && adventure.CheckpointBonusIsFull();
    bool Beckons => !unlocked && HasOil && animComp != null;

    /// Its button shows once it does something: to press it in vain would look like all that can be done.
    public override void OnFrame()
    {
        if (inputNeeded != null && !unlocked) inputNeeded.showIcon = HasOil;
    }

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
            ActivateCheckPoint(false);              // a hero who dashes past may have left its zone already
            if (PlayerUI.Current.Is(out var hud)) hud.SetCheckpointInfoVisibility(false, instant: false);
            return;
        }
        PlayerUI.ShowOil();
        Refuse(controller);
    }

    /// He has tried what he can't use, and shakes his head. That outlives whatever refused him.
    public static void Refuse(Custom2DController controller)
    {
        Audio.Fire(PlayerUI.UI_PlayerInfo_NotUsable);
        if (PlayerUI.Current.Is(out var hud)) hud.SetCheckpointNotUsable();
        if (controller.GetIsControlled() || controller.stateMachine.IsStateActive(StateNames.FlyMode)) return;
        GlobalGameplayManager.singleton.Run(PlayerState_Puppet.Show(controller, RefusedPose));
    }
}
