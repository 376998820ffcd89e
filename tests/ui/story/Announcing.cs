using Tavik.UI;

/// Cards, banners, the saving icon and pop-ups.
public class Announcing : StoryTest
{
    static PopUpDialogManager PopUps => PopUpDialogManager.singleton;
    static bool AreFacesOpen => Bundle.Opened.Any(bundle => bundle.Path == "specific/popupfaces");

    [Fact]
    public void EachOfTwoCardsStaysItsOwnFiveSeconds()
    {
        Hud.SetLevelName("Here");
        var level = Hud.panelNameInstance;
        Wait(2);
        Hud.SetBossName("Bosses/Centipede", "Bosses/CentipedeText", 1);
        var boss = Hud.panelNameInstance;
        PauseFor(6, () => Assert.Equal(0, Hud.panelNameCanvasGroup.alpha));
        Wait(3.1f);
        Assert.Equal((false, boss, 1), (level.Active, Hud.panelNameInstance, CanvasGroup.AlphaOf(boss.GetBelow<Text>().Object)));
        Wait(2);
        Assert.True(!boss.Active && Hud.panelNameInstance == null);

        Hud.SetBossName("Bosses/Centipede", "None", 1);
        Wait(1);
        Assert.Equal(["Hedge Centipede", ""], boss.GetAllBelow<Text>().Select(text => text.text));
        Assert.Equal(1, CanvasGroup.AlphaOf(boss.GetBelow<Text>().Object));
    }

    [Fact]
    public void ACardFadedFromOutsideIsShownAndReleased()
    {
        Hud.SetLevelName("Here");
        var group = Hud.panelNameCanvasGroup;
        Hud.Run(Hud.ShowThenHideName(group, 0.5f));
        foreach (var (seconds, alpha) in new[] { (0.5f, 0.5f), (0.75f, 1), (0.75f, 0.5f), (0.7f, 0) })
        {
            Wait(seconds);
            Assert.Equal(alpha, group.alpha, 0.1f);
        }
        Assert.True(!group.Object.Active && Hud.panelNameInstance == null);
    }

    [Fact]
    public void AMissingLevelNameIsReportedOnlyWhenNeeded()
    {
        var level = GlobalGameplayManager.singleton.adventureBehavior.CurrentLevelDescriptor;
        (level.inGameLevelName, level.displayLevelNameOnLaunch) = ("", false);
        Hud.DisplayLevelName(false);
        Assert.Empty(Errors);
        Hud.DisplayLevelName(true);
        Assert.Collection(Errors, line => Assert.Contains("Can't find levelname", line), line => Assert.Contains("Something null", line));
        Errors.Clear();
    }

    [Fact]
    public void APopUpWithoutItsFacesOpensAllTheSameAndIsFreed()
    {
        var box = PopUps.popUpList[PopUps.OpenPopUpDialog(new() { name = "Lost", localizeId = "PopUps/Test", bundle = "Nowhere" }, new Vector2(30, 40), PopUpDialogUI.PopUpAnimationType.CustomPosition, 1)];
        Wait(0.5f);
        Assert.Equal((1, new Vector3(30, 40, 0)), (CanvasGroup.AlphaOf(box.portrait.Object), box.Transform.LocalPosition));
        Wait(1);
        Assert.True(!box.Open && PopUps.LoadedBundle.Count == 0);
        Assert.Contains("PopUpDialogUI : No Bundle found for Lost data.", Errors);
        Errors.Clear();
    }

    [Fact]
    public void ABannerRequestedAsItLeavesStartsAgain()
    {
        var banner = Hud.keyUnlockAnimator;
        Hud.DisplayKeyUnlock();
        Wait(3.6f);
        Assert.True(banner.Transform.LocalPosition.X > 300);
        Hud.DisplayKeyUnlock();
        Wait(2.9f);
        Assert.Equal((true, 0), (banner.Object.Active, banner.Transform.LocalPosition.X));
        Wait(1.2f);
        Assert.False(banner.Object.Active);
    }

    [Fact]
    public void TheContinueArrowCanBeRemovedWhileAFilmHidesIt()
    {
        Hud.DisplayContinueArrow(ContinueArrowUI.arrowDirection.Right, 0);
        Wait(1.1f);
        CinematicManager.StartFastCinematic(false, true);
        Hud.HideContinueArrow(false);
        Wait(1.1f);
        CinematicManager.StopCurrentFastCine();
        Assert.True(Hud.interfaceGO.Active && !Hud.continueArrow.Object.Active);
    }

    [Fact]
    public void TheContinueArrowFadesInAgainAfterOneRemovedInAPause()
    {
        Hud.DisplayContinueArrow(ContinueArrowUI.arrowDirection.Right, 0);
        Wait(1.1f);
        Hud.PauseStory();
        Hud.HideContinueArrow(true);
        Hud.UnPauseStory();
        Hud.DisplayContinueArrow(ContinueArrowUI.arrowDirection.Left, 0);
        Wait(0.2f);
        Assert.InRange(Hud.continueArrow.Get<CanvasGroup>().alpha, 0.1f, 0.4f);
    }

    [Fact]
    public void TheSavingIconWaitsForTheFirstLoadAndStaysForASecondSave()
    {
        Hud.hideSave = true;
        PlayerUI.StartSavingUI();
        Assert.False(Hud.saveIcon.Active);
        PlayerUI.OnGameFirstLoaded();
        PlayerUI.StartSavingUI();
        PlayerUI.EndSavingUI();
        Wait(0.5f);
        PlayerUI.StartSavingUI();
        Wait(1.1f);
        Assert.Equal((true, 1), (Hud.saveIcon.Active, CanvasGroup.AlphaOf(Hud.saveIcon)));
        PlayerUI.EndSavingUI();
        PauseFor(1.1f, () => Assert.False(Hud.saveIcon.Active));
    }

    [Fact]
    public void PopUpsShareTheirFacesUntilTheLastOneCloses()
    {
        Assert.Equal(-1, PopUps.OpenPopUpDialog("Orchard", "Test", 0, 0));
        Assert.Equal([0, 1, 2, -1], new[] { 0f, 1, 1, 1 }.Select(seconds => PopUps.OpenPopUpDialog("Test", "Test", 1, seconds)).ToArray());
        Wait(1.1f);
        PopUps.ClosePopUpDialog(1);
        PopUps.ClosePopUpDialog(7);
        Wait(1);
        PopUps.ClosePopUpDialog(2);
        Wait(1);
        Assert.Equal([true, false, false], PopUps.popUpList.Select(box => box.Open));
        Assert.True(AreFacesOpen && PopUps.popUpList[0].portrait.sprite != null);
        PopUps.ClosePopUpDialog(0);
        Wait(1);
        Assert.False(AreFacesOpen);

        var again = PopUps.popUpList[PopUps.OpenPopUpDialog(GlobalParam.PopUpDialogList.GetRandomDialog("Supper"), 0, 0)];
        Wait(0.5f);
        Assert.Equal(("Quince", true, 1), (again.portrait.sprite.Name, again.portrait.sprite.texture != null, CanvasGroup.AlphaOf(again.portrait.Object)));
    }
}
