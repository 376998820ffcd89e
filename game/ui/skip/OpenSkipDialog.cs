/// The button that opens the dialog in which the four heroes suggest what stuck players could do.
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
