/// A menu that fills the screen.
// later: opening, choosing and leaving it.
public class AdditionalMenuUI : Behaviour
{
    public virtual void Exit() => Object.Active = false;
}
