namespace Brondelix.Engine;

/// Texts, templates and assets that code asks for by name and type, wherever it runs.
public static class Resources
{
    /// Null when there is none of that name and type.
    public static T? Load<T>(string name) where T : EngineObject => throw new NotImplementedException();

    public static Operation<T> LoadOverFrames<T>(string name) where T : EngineObject => throw new NotImplementedException();

    /// Frees the assets that nothing refers to any more, whatever they came from.
    public static void FreeUnused() => throw new NotImplementedException();
}
