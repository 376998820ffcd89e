/// Puts a copy of a template that the game knows by name into the scene.
public class LoadAndInstantiateResourcesFile : Behaviour
{
    public string path;

    public override void OnStart() => LoadObject();

    /// Each call makes another copy.
    public void LoadObject() => Run(Load());

    IEnumerator<Wait> Load()
    {
        var loading = Resources.LoadOverFrames<SceneObject>(path);
        yield return Wait.For(loading);
        if (loading.Result != null) Copy(loading.Result);
    }
}
