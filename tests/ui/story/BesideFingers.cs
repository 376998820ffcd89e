using Brondelix.Content;
using Tavik.UI;

/// Nothing that players read lies under the stick and the buttons for fingers.
public class BesideFingers : StoryTest
{
    public BesideFingers()
    {
        GameOption.TouchControls = true;
        Wait(0.5f);
    }

    static Rect On(Component part) => part.Get<CanvasRect>().WorldBounds is var bounds ? Rect.Around(bounds.Center.Flat(), bounds.Size.Flat()) : default;

    static bool IsFree(Component part) => Scenes.FindAll<TouchControl>() is { Length: > 4 } controls && !Array.Exists(controls, control => On(control).Grown(-4).Overlaps(On(part)));

    static void AssertFree(params Component[] boards) => Assert.Equal("", string.Join(", ", boards.Where(static board => !IsFree(board)).Select(static board => board.Name)));

    [Fact]
    public void SpeechFindsNewsAndTheBossesLifeLieBetweenThem()
    {
        PlayerUI.OnGameFirstLoaded();
        PlayerUI.StartSavingUI();
        Hud.DisplayScrollUnlock();
        Hud.DisplayKeyUnlock();
        Wait(1);
        AssertFree(Hud.scrollUnlockAnimator, Hud.keyUnlockAnimator, Hud.saveIcon.Get<CanvasRect>());
        Wait(4);
        ToastManager.Toast("A line of news");
        Hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        Wait(1);
        AssertFree(ToastManager.singleton.text, Hud.bossLifeBarInfo.colorChange, Hud.bossLifeBarInfo.barsToCome[^1]);
        Hud.ActivateBossLifeBar(false, BossLifeBarInfo.BossLifeBarColorType.Boss);
        DialogManager.singleton.StartDialog(["Soup1"], true, 0, null, false, null);
        Hud.OfferControl(true);
        Wait(1);
        AssertFree(Hud.storyText.Get<Notice>().paper.area, Hud.mobileControlButton.Get<CanvasRect>());
        Assert.False(On(Hud.storyText.Get<Notice>().paper.area).Overlaps(On(Hud.mobileControlButton.Get<CanvasRect>())));
        Hud.mobilePlayableCharacterControlUI.Transform.Find("Place of heavy").Get<CanvasRect>().AnchoredPosition -= new Vector2(260, 0);      // a player has moved a button
        Wait(1);
        AssertFree(Hud.storyText.Get<Notice>().paper.area);
    }

    /// Hints hang at the upper edge, unless they would hide a hero there.
    [Theory, InlineData(Hints.WallJump, true), InlineData(Hints.CallPellwin, false)]
    public void OnlyShortHintsMakeWayForAHeroAbove(string hint, bool isLow)
    {
        Languages.Current = "French";
        Wait(4);
        Hud.ApplyHint(hint, 0);
        for (int frame = 0; frame < 30; frame++)
        {
            Hero.SetPosition(Camera.Main.ScreenToWorld(new(Screen.Width / 2, Screen.Height * 0.8f, -Camera.Main.Transform.Position.Z)).Flat().WithZ(0));
            GameLoop.RunFrames(1);
        }
        Assert.Equal(isLow, On(Hud.hintText.backgroundTransform).Center.Y < Screen.Height / 2);
        AssertFree(Hud.hintText.backgroundTransform);
    }
}
