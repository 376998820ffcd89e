/// Is on while some toggles are on and others are off.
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

    // Waits for the next frame, because one activation may flip several toggles.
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
