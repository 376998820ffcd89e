/// Holds while some toggles are on and others off.
public class ToggleActivableSwitchCondition : SwitchCondition
{
    public bool onlyOneIsOk;
    public ToggleActivable[] needToBeActivated = [], needToBeDeactivated = [];

    bool hasNews;

    public override void OnEnabled()
    {
        hasNews = true;
        foreach (var toggle in Toggles) toggle.Changed += TakeNote;
    }

    public override void OnDisabled()
    {
        foreach (var toggle in Toggles) toggle.Changed -= TakeNote;
    }

    IEnumerable<ToggleActivable> Toggles => needToBeActivated.Concat(needToBeDeactivated).Where(static each => each != null);

    void TakeNote() => hasNews = true;

    // Not at once: one and the same chain may turn several of them over.
    public override void OnFrame()
    {
        if (!hasNews) return;
        hasNews = false;
        OnConditionChanged(onlyOneIsOk
            ? AnyIs(needToBeActivated, true) || AnyIs(needToBeDeactivated, false)
            : !AnyIs(needToBeActivated, false) && !AnyIs(needToBeDeactivated, true), false);
    }

    static bool AnyIs(ToggleActivable[] toggles, bool activated)
    {
        foreach (var toggle in toggles)
            if (toggle != null && toggle.activated == activated) return true;
        return false;
    }
}
