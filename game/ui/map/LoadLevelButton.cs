/// A button that loads a scene.
public class LoadLevelButton : Behaviour
{
    public string toLoad = "";
    public SceneObject menuToDisable;

    public void OnClick()
    {
        menuToDisable.SetActive(false);
        Transform.Parent.Object.Active = false;
        CustomSceneManager.StartLoadingScene(toLoad, true);
    }
}
