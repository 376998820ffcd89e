using Tavik.UI;

/// Shows one of the HUD's messages without its cause, so that you can look at it.
public class HudMessageSample : Activable
{
    const float ShowTime = 4;                       // seconds

    public enum HudMessage { LevelName, BossName, Banners, Saving, Arrow, PopUps, SkipOffer }

    public HudMessage message;

    public override void Activate()
    {
        var hud = PlayerUI.GetPlayerUI();
        switch (message)
        {
            case HudMessage.LevelName: hud.SetLevelName(Languages.Translate("World And Level Names/Lantern Orchard")); break;
            case HudMessage.BossName: hud.SetBossName("Bosses/Centipede", "Bosses/CentipedeText", ShowTime); break;
            case HudMessage.Banners:
                hud.DisplayKeyUnlock();
                hud.DisplayScrollUnlock();
                break;
            case HudMessage.Saving:
                PlayerUI.OnGameFirstLoaded();
                PlayerUI.StartSavingUI();
                TavikUtility.RunAfter(PlayerUI.EndSavingUI, ShowTime);
                break;
            case HudMessage.Arrow:
                hud.DisplayContinueArrow(ContinueArrowUI.arrowDirection.Right, 0);
                TavikUtility.RunAfter(() => hud.HideContinueArrow(false), ShowTime);
                break;
            case HudMessage.PopUps: OpenPopUps(PopUpDialogManager.singleton); break;
            case HudMessage.SkipOffer: TriggerSkipOffer(PlayerNetSpawner.hardwareController[0]); break;
        }
    }

    static void OpenPopUps(PopUpDialogManager popUps)
    {
        popUps.OpenPopUpDialog("Orchard", "Supper", 0, ShowTime);
        popUps.OpenPopUpDialog("Orchard", "Hungry", 1, ShowTime);
        popUps.OpenPopUpDialog("Test", "Test", new Vector2(0, 120), PopUpDialogUI.PopUpAnimationType.CustomPosition, ShowTime);
    }

    static void TriggerSkipOffer(HardwareControllerAndInfo slot)
    {
        slot.perMapStatistics.SetLivesLost((ushort)(SaveManager.GetSavedData().savedGameValues.overrideMaxDeathBeforeSkipWindow - 1));
        if (slot.HasLivingCharacter) slot.spawnedPlayer.HealthManager.SetLifeTo(0);
    }
}
