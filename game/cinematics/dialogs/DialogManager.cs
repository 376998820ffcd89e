/// Lets cutscenes and levels start dialogs by the names of their lines.
public class DialogManager : SingletonTavik<DialogManager>
{
    /// Without confirmation, each line stays for `dialogDuration` seconds once it is typed. With `unPause`, the cutscene plays on after the last line.
    public void StartDialog(string[] dialogName, bool needConfirmation, float dialogDuration, Transform target, bool unPause, SceneObject cutscene)
    {
        var lines = Array.ConvertAll(dialogName, GlobalParam.DialogList.GetDialog);
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.SetNewDialog(lines, needConfirmation, dialogDuration, target, unPause, cutscene);
    }

    public bool DialogOnAir() => PlayerUI.GetPlayerUI().Is(out var hud) && hud.DialogActive;
}
