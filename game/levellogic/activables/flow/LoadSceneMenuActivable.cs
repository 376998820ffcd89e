/// Tells menus which scene to load. They play their closing animation first.
public class LoadSceneMenuActivable : ReferenceActivable
{
    [Needed] public LoadSceneActivable toLoad;

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(LoadSceneMenu)];

    public override void OnEnabled()
    {
        ActsOnComponent<LoadSceneMenu>(ActivateLoadSceneMenuActivable);
        base.OnEnabled();
    }

    public void ActivateLoadSceneMenuActivable(bool activated, LoadSceneMenu menu)
    {
        if (!activated) return;
        menu.destination = toLoad;
        menu.LaunchGame();
    }
}
