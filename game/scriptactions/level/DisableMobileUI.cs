namespace ScriptActions;

/// Hides touch buttons, and the portraits of heroes that the player hasn't unlocked yet. If several of these run, the last one decides.
public class DisableMobileUI : OneShotAction
{
    public ButtonToActivateType[] buttonTypeArray = [];
    public PlayerType[] portraitToDisableArray = [];

    protected override void Act()
    {
        var saved = SaveManager.GetSavedData().savedGameValues;
        MobileSpecialInputHandler.currentButtonDesactivated.Clear();
        foreach (var button in buttonTypeArray)
            if (!saved.ButtonIsActivate(button)) MobileSpecialInputHandler.DesactivateButton(button);

        if (!PlayerUI.GetPlayerUI().Is(out var hud)) return;
        hud.ClearHidenPortraitList();
        foreach (var hero in portraitToDisableArray) hud.HidePlayerPortrait((int)hero);     // an unlocked hero's portrait stays
    }
}
