/// Changes the look of the next loading screen after a delay. Nothing can cancel it.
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
