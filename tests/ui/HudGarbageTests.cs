public class HudGarbageTests : RosterTest
{
    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_full_HUD_allocates_nothing_while_nothing_changes(bool isPaused)
    {
        var hud = PlayerUI.Current;
        Join(1, 2);
        hud.forcePlayerInfoVisibility = true;
        hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        hud.UpdateComboMeterValue(Rasko, 7, false, true);
        Wait(8);
        hud.SetCollectibleInfoVisibility(true, true);
        hud.SetCheckpointInfoVisibility(true, true);
        if (isPaused) hud.PauseButtonDown();
        Wait(1);
        Assert.Equal(0, Allocated.By(() => Wait(2.5f)));
    }
}
