// Some lanterns need oil: pressing a button lights them and uses up all the oil that the heroes have gathered.
public partial class CheckPoint
{
    const string RefusedPose = "NoAction";

    public InputNeeded inputNeeded;
    public string animToPlayOnPlayerNear = "", animToPlayOnNoPlayer = "";      // played only while there is enough oil

    /// Whether every lantern of this level is lit already or needs no oil.
    public static bool NoLanternNeedsOil => currentMapCheckpoints.Count > 0 && currentMapCheckpoints.TrueForAll(static each => each == null || each.inputNeeded == null || each.unlocked);

    static bool HasOil => Adventure.Is(out var adventure) && adventure.CheckpointBonusIsFull();
    bool Beckons => !unlocked && HasOil && animComp != null;

    /// Shows the button only once there is enough oil. Otherwise, players would press it in vain and might think that they are stuck.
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
            ActivateCheckPoint(false);              // called here too, because a hero who dashes past may have left the zone already
            if (PlayerUI.Current.Is(out var hud)) hud.SetCheckpointInfoVisibility(false, instant: false);
            return;
        }
        PlayerUI.ShowOil();
        ShowRefusal(controller);
    }

    /// The hero shakes his head at something that he can't use now. He finishes the gesture even if that thing disappears.
    public static void ShowRefusal(Custom2DController controller)
    {
        Audio.Fire(PlayerUI.UI_PlayerInfo_NotUsable);
        if (PlayerUI.Current.Is(out var hud)) hud.SetCheckpointNotUsable();
        if (controller.GetIsControlled() || controller.stateMachine.IsStateActive(StateNames.FlyMode)) return;
        GlobalGameplayManager.singleton.Run(PlayerState_Puppet.Show(controller, RefusedPose));
    }
}
