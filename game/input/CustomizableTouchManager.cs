/// Lets players move the touch controls and change their sizes.
// later: the editing, and the question whether to keep it.
public class CustomizableTouchManager : Behaviour
{
    public Action onExitCustimizeMenu;

    public void ApplyModification() => onExitCustimizeMenu?.Invoke();
}
