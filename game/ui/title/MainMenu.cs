/// The title waits until somebody presses any button or touches the screen: once after the program starts, not again after each level.
public class MainMenu : Behaviour
{
    static readonly int[] inputs =
    [
        ActionId.MenuValidate, ActionId.MenuCancel, ActionId.Jump, ActionId.Attack, ActionId.Grab, ActionId.Special_Attack,
        ActionId.Heavy_Attack, ActionId.Start, ActionId.PowerUp, ActionId.Select, ActionId.Change_Player, ActionId.Change_Player_Left,
    ];

    static bool isSomebodyThere;

    public SceneObject prompt;                  // the page that asks for a press
    public Activable[] toActivateOnFirstInput = [];

    bool firstInputDone;

    /// Whether nobody has pressed anything yet.
    public bool AwaitsFirstPress => !firstInputDone;

    static bool IsReady => Input.IsReady && SaveManager.InitDone && ScenesLoader.LoadingFinished && !PlayerUI.IsLoadingScreenUp;

    public override void OnFrame() => FirstInput();

    /// A press that skips the film for idle times counts as the first press.
    public void FirstInput()
    {
        if (firstInputDone || !IsReady) return;
        isSomebodyThere |= PlayVideoWhenIdle.singleton.Is(out var film) && film.skipNext;
        if (!PlayVideoWhenIdle.IsGameStoppedByFilm && (isSomebodyThere || CheckForPress())) DismissPrompt();
    }

    /// Called by any press, or by a click on the prompt.
    public void DismissPrompt()
    {
        if (firstInputDone) return;
        firstInputDone = isSomebodyThere = true;
        Activable.SetAll(toActivateOnFirstInput, true);
    }

    bool CheckForPress()
    {
        if (Modal.Top != null) return false;
        if (prompt != null && !prompt.Active && PlayerUI.Current.Is(out var hud)) hud.SelectMenu(prompt);
        if (!IsAnybodyThere()) return false;
        Input.ConsumePresses();
        return true;
    }

    static bool IsAnybodyThere()
    {
        foreach (int input in inputs)
            if (Input.AnyPressed(input)) return true;
        return Input.Touches is [{ Phase: TouchPhase.Began }, ..];
    }
}
