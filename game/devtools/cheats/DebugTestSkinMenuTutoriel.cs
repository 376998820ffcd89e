/// Makes the hats page show its tutorial again.
public class DebugTestSkinMenuTutoriel : Behaviour
{
    public void EnableDebug() => SaveManager.GetSavedData().savedGameValues.needToDisplaySkinTutorial = true;
}
