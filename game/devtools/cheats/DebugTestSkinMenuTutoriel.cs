/// The page with the hats explains itself once more.
public class DebugTestSkinMenuTutoriel : Behaviour
{
    public void EnableDebug() => SaveManager.GetSavedData().savedGameValues.needToDisplaySkinTutorial = true;
}
