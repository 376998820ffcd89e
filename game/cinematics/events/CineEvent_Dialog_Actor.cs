/// Lets characters talk, and can pause the cutscene until they have finished.
public class CineEvent_Dialog_Actor : CutsceneEvent
{
    [DialogName] public string[] dialogName = [""];              // names of the lines, in their order
    public bool pauseCutscene, needConfirmationToContinue;
    public SceneObject soundTarget;
    public float durationBeforeContinue = 1;        // seconds that a typed line stays

    public override void Trigger()
    {
        if (!PlayerUI.GetPlayerUI().Is(out _)) return;          // without a HUD, nothing would ever end the pause
        if (pauseCutscene) Cutscene.Pause();
        DialogManager.singleton.StartDialog(dialogName, needConfirmationToContinue, durationBeforeContinue, soundTarget != null ? soundTarget.Transform : null, pauseCutscene, Cutscene.Object);
    }

    /// Players who skip the scene don't want to read its dialogs.
    public override void TriggerWhenSkipped() { }
}
