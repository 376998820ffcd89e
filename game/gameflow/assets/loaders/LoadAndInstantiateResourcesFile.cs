/// Puts a copy of a template into the scene. The template is found by its path.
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
