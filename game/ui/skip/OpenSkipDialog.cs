/// The button that calls the four heroes together to say what they would do.
public class OpenSkipDialog : Behaviour
{
    public SkipDialogsUI dialog;
    public int action = ActionId.Select;            // the key for this button: not one that a beaten player may still be hammering

    public override void OnFrame()
    {
        if (Input.AnyPressed(action)) Open();
    }

    public void Open()
    {
        if (!PauseManager.IsPaused) dialog.Object.Active = true;
    }
}
