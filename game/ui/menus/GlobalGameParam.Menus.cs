// Values and sounds of the menus.
public partial class GlobalGameParam
{
    public int maxDeathBeforeSkipWindow = 15;
    [I2Term] public string skipWindowTitle = "", skipWindowDesc = "";
    [AudioEvent] public string dialog_StopDialogOnLastOne = "";
    [AudioEvent] public string pauseMenuEnter = "Menu_Pause_Enter", pauseMenuExit = "Menu_Pause_Exit";
    public string pauseMenuPvpOnlineEnter = "Menu_Pause_Enter_PVP", pauseMenuPvpOnlineExit = "Menu_Pause_Exit_PVP";
    [AudioEvent] public string scrollMenuFirstTime = "", menu_validateMediumSoundEvent = "", menu_cancelMediumSoundEvent = "";
    [AudioEvent] public string menu_switchMediumSoundEvent = "", menu_validateLightSoundEvent = "", menu_cancelLightSoundEvent = "";
    [AudioEvent] public string menu_switchLightSoundEvent = "", menu_switchOptionSoundEvent = "UI_Menu_Gen_Option_Switch";
    public string menu_switchPaperSoundEvent = "UI_Menu_PVP_Map_Switch";
    public bool endOfLevelScore = true, adventureLevelSelector = true, pvpOptions = true;
}
