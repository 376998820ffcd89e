/// A hidden switch: four buttons pressed together show `toEnable` and hide `toDisable`. Pressed again, they do the reverse.
public class EnableDisableOnInputs : Behaviour
{
    public enum InputMode { AllTriggers = 0 }

    public InputMode mode;
    public bool resetOnEnable;
    public SceneObject[] toEnable = [], toDisable = [];
    public bool done;

    public override void OnEnabled()
    {
        if (resetOnEnable) Undo();
    }

    public override void OnFrame()
    {
        if (mode == InputMode.AllTriggers && Array.Exists(Input.Players, static player => PressesAllTriggers(player))) Set(!done);
    }

    static bool PressesAllTriggers(InputPlayer player) => player.Pressed(ActionId.Change_Player)
        && player.Held(ActionId.Change_Player_Left) && player.Held(ActionId.PowerUp) && player.Held(ActionId.Special_Attack);

    public void Do() => Set(true);
    public void Undo() => Set(false);

    void Set(bool isDone)
    {
        toDisable.SetActive(!isDone);
        toEnable.SetActive(isDone);
        done = isDone;
    }
}
