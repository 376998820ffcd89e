/// Is on while all toggles of one list are on and all those of the other list are off.
/// With `onlyOneIsOk`, one toggle in the right state is enough.
public class ToggleActivableSwitchCondition : SwitchCondition
{
    public bool onlyOneIsOk;
    public ToggleActivable[] needToBeActivated = [], needToBeDeactivated = [];

    bool needsCheck;

    public override void OnEnabled()
    {
        needsCheck = true;
        foreach (var toggle in Toggles) toggle.Changed += RequestCheck;
    }

    public override void OnDisabled()
    {
        foreach (var toggle in Toggles) toggle.Changed -= RequestCheck;
    }

    IEnumerable<ToggleActivable> Toggles => needToBeActivated.Concat(needToBeDeactivated).Where(static each => each != null);

    void RequestCheck() => needsCheck = true;

    // Waits for the next frame, because one activation may flip several toggles.
    public override void OnFrame()
    {
        if (!needsCheck) return;
        needsCheck = false;
        OnConditionChanged(onlyOneIsOk
            ? AnyHasState(needToBeActivated, true) || AnyHasState(needToBeDeactivated, false)
            : !AnyHasState(needToBeActivated, false) && !AnyHasState(needToBeDeactivated, true), false);
    }

    static bool AnyHasState(ToggleActivable[] toggles, bool activated)
    {
        foreach (var toggle in toggles)
            if (toggle != null && toggle.activated == activated) return true;
        return false;
    }
}
