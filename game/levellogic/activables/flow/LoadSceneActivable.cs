/// Leads to another level.
// later: checkpoints and the end of a level.
public class LoadSceneActivable : Activable
{
    public string sceneToLoad = "";

    public override void Activate() => CustomSceneManager.StartLoadingScene(sceneToLoad, false);
}
