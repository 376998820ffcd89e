namespace Brondelix.Engine;

// Built scenes by name, without regard to case.
public static partial class Scenes
{
    public static bool Exists(string name) => throw new NotImplementedException();

    /// In place of all others, or on top of them. Throws a `BundleException` when there is no such scene.
    public static Scene Load(string name, bool onTop = false) => throw new NotImplementedException();

    /// Held back, it stops at progress 0.9 until it may finish. A missing scene throws at once.
    public static Operation<Scene> LoadOverFrames(string name, bool onTop = false) => throw new NotImplementedException();

    /// The objects go at the end of the frame.
    public static Operation UnloadOverFrames(Scene scene) => throw new NotImplementedException();
}
