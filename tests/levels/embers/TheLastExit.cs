/// Behind the last door the credits roll, and only then anybody counts.
public class TheLastExit : LevelEndTest
{
    [Fact]
    public void CreditsComeFirstAndTheLevelIsDone()
    {
        Boot();
        Visit("MFBoss");
        var exit = Scenes.FindAll<TransitionPoint>(inactiveToo: true)[0];
        exit.Object.Active = true;
        exit.transitionDelay = 0;
        exit.ForceTransition();
        Assert.True(GameLoop.RunUntil(static () => PlayerUI.GetCurrentAdditionalMenu is CreditsMenuUI, 15));
        GameLoop.RunFor(2);
        (PlayerUI.GetCurrentAdditionalMenu as CreditsMenuUI).CancelButtonDown();
        AwaitScreen();
        GameLoop.RunFor(2);
        Assert.True(Save.GetLevelIsDone("MFBoss"));
    }
}
