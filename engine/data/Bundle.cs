namespace Brondelix.Engine;

/// A file with a scene, a set of templates or a set of assets. Known by its path, "allfxs/dust", and open only once.
public sealed class Bundle
{
    /// All that are open now.
    public static IReadOnlyList<Bundle> Opened => throw new NotImplementedException();

    /// Opens it at once; one that is open already, or still on its way, is given back. Fails with a `BundleException`.
    public static Bundle Load(string path) => throw new NotImplementedException();

    /// The same over several frames.
    public static Operation<Bundle> LoadOverFrames(string path) => throw new NotImplementedException();

    public static bool Exists(string path) => throw new NotImplementedException();

    /// Type folder and lower-case name.
    public string Path => throw new NotImplementedException();

    /// The scene it holds, as its author wrote the name; empty for a set of templates or assets.
    public string SceneName => throw new NotImplementedException();

    public bool IsOpen => throw new NotImplementedException();

    /// A template or an asset by name; null when there is none of that type.
    public T? Get<T>(string name) where T : EngineObject => throw new NotImplementedException();

    /// Every template or asset of a type, in the order in which they were put in.
    public T[] GetAll<T>() where T : EngineObject => throw new NotImplementedException();

    public Operation<T> GetOverFrames<T>(string name) where T : EngineObject => throw new NotImplementedException();
    public Operation<T[]> GetAllOverFrames<T>() where T : EngineObject => throw new NotImplementedException();

    /// What was read from it stays, unless its assets shall go too.
    public void Close(bool withAssets = false) => throw new NotImplementedException();
}

/// A bundle is missing, damaged or built for other code. The message says what to do.
public sealed class BundleException(string message) : Exception(message);
