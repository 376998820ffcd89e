using Tavik.UI;

/// A pop-up to look at.
public class DisplayPopUpDebugButton : Behaviour
{
    const float Time = 5;

    public void DisplayPopUp() => PopUpDialogManager.singleton.OpenPopUpDialog("Test", "Test", 0, Time);
}
