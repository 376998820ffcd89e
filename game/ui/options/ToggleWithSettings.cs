/// Shows or hides a part of a menu by how this copy of the game is set up.
public class ToggleWithSettings : Behaviour
{
    public enum ToggleCheck { Demo = 0, Pvp = 1, Online = 2, Debug = 3 }

    public SceneObject target;
    public ToggleCheck settingsToTest;
    public bool wantedState, stateIfSettingsMatch;
    public bool invertIfSettingDontMatch;   // whether a mismatch does the opposite of a match; if off, a mismatch changes nothing

    public override void OnEnabled() => ProcessTogle();
    public override void OnStart() => ProcessTogle();

    bool Matches => settingsToTest switch
    {
        ToggleCheck.Demo => wantedState == GlobalSettingsInfo.singleton.demoMode,
        ToggleCheck.Online => wantedState == GlobalSettingsInfo.singleton.onlineEnabled,
        _ => App.IsDevelopment,
    };

    public void ProcessTogle()
    {
        if (target == null) return;
        if (settingsToTest == ToggleCheck.Pvp) target.Active = false;
        else if (!Matches) target.Active = invertIfSettingDontMatch ? !stateIfSettingsMatch : target.Active;
        else if (settingsToTest != ToggleCheck.Demo && target.Get<Button>().Is(out var button)) button.interactable = stateIfSettingsMatch;
        else target.Active = stateIfSettingsMatch;
    }
}
