namespace Brondelix.Engine;

// Loads built scenes by name, ignoring case.
public static partial class Scenes
{
    internal const string Folder = "allscenes/";

    public static bool Exists(string name) => name != "" && Bundle.Exists(Folder + name);

    /// Loads a scene in place of all others, or on top of them. Throws a `BundleException` when there is no such scene.
    public static Scene Load(string name, bool onTop = false)
    {
        var (scene, load) = StartLoad(name);
        load.Finish();
        Enter(scene, onTop);
        return scene;
    }

    /// Progress stops at 0.9 until the operation may finish. A missing scene throws at once.
    public static Operation<Scene> LoadOverFrames(string name, bool onTop = false)
    {
        var (scene, load) = StartLoad(name);
        var operation = new Operation<Scene>();
        return SlicedWork.Start(Steps(), operation);

        IEnumerator<float> Steps()
        {
            while (load.Step()) yield return load.Progress;
            operation.Result = scene;
            yield return Operation.HeldProgress;
            Enter(scene, onTop);
        }
    }

    /// Despite the name, the whole scene is unloaded at once, at the end of the frame.
    public static Operation UnloadOverFrames(Scene scene)
    {
        return SlicedWork.Start(Steps(), new Operation());

        IEnumerator<float> Steps()
        {
            Unload(scene);
            yield break;
        }
    }

    static (Scene, ContentLoad) StartLoad(string name)
    {
        var bundle = Bundle.GetWithoutOpening(Folder + name.ToLowerInvariant());
        var scene = new Scene(bundle.SceneName, false);
        return (scene, ContentLoad.Start(bundle, bundle.Header.Entries.Find(entry => entry.Kind == EntryKind.Scene)!, scene));
    }

    static void Enter(Scene scene, bool onTop)
    {
        if (!onTop)
            while (all.FindLast(static each => !each.IsLeaving) is { } old) Unload(old);
        scene.RunsHooks = true;
        AddScene(scene);
        Life.Begin(scene);
    }
}
