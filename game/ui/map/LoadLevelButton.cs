/// A plain button that leads into a scene.
public class LoadLevelButton : Behaviour
{
    [SceneName] public string toLoad = "";
    public SceneObject menuToDisable;

    public void OnClick()
    {
        menuToDisable.SetActive(false);
        Transform.Parent.Object.Active = false;
        CustomSceneManager.StartLoadingScene(toLoad, true);
    }
}
