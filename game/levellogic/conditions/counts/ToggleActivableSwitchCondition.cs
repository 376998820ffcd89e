/// Holds while some toggles are on and others off.
public class ToggleActivableSwitchCondition : SwitchCondition
{
    public bool onlyOneIsOk;
    public ToggleActivable[] needToBeActivated = [], needToBeDeactivated = [];

    public override void OnFrame() => OnConditionChanged(onlyOneIsOk
        ? AnyIs(needToBeActivated, true) || AnyIs(needToBeDeactivated, false)
        : !AnyIs(needToBeActivated, false) && !AnyIs(needToBeDeactivated, true), false);

    static bool AnyIs(ToggleActivable[] toggles, bool activated)
    {
        foreach (var toggle in toggles)
            if (toggle != null && toggle.activated == activated) return true;
        return false;
    }
}
