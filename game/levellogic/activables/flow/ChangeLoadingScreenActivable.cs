/// Gives the next loading screen another look, after a delay that nothing calls off.
public class ChangeLoadingScreenActivable : Activable
{
    public LoadingScreen.ChangeLoadingScreenParam newParams = new();
    public float delay = 3;                         // seconds

    public override void Activate() => TavikUtility.RunAfter(Effective, delay);

    public void Effective()
    {
        PlayerUI.ChangeLoadingScreen(newParams);
        PlayerUI.OverrideNextLoading();
    }
}
