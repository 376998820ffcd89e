/// Lets people talk, and holds the cutscene for them if it should wait.
public class CineEvent_Dialog_Actor : CutsceneEvent
{
    [DialogName] public string[] dialogName = [""];              // line by line
    public bool pauseCutscene, needConfirmationToContinue;
    public SceneObject soundTarget;
    public float durationBeforeContinue = 1;        // seconds that a typed line stays

    public override void Trigger()
    {
        if (!PlayerUI.GetPlayerUI().Is(out _)) return;          // nobody would let the scene go on
        if (pauseCutscene) Cutscene.Pause();
        DialogManager.singleton.StartDialog(dialogName, needConfirmationToContinue, durationBeforeContinue, soundTarget != null ? soundTarget.Transform : null, pauseCutscene, Cutscene.Object);
    }

    /// Who jumps over the scene has heard enough.
    public override void LeaveOut() { }
}
