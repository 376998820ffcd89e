namespace Brondelix.Content;

/// Takes what the content parts make and writes it into bundle files.
public sealed class Pack
{
    /// A scene, "Orchard": the action makes its objects with `Place` or `new SceneObject`.
    public void Scene(string name, Action make) => throw new NotImplementedException();

    /// A bundle of templates or assets, "gpes/loosestone", that the game opens by this path.
    public void Bundle(string path, params EngineObject[] content) => throw new NotImplementedException();

    /// Something that code loads by its name and type from anywhere: a parameter asset, a template, a text.
    public void Resource(string name, EngineObject content) => throw new NotImplementedException();

    public void Text(string name, string text) => Resource(name, new TextAsset { Text = text });

    /// The result of slow work (a drawing, a bake, a sound), kept between builds until its input changes.
    public static byte[] Cached(string inputHash, Func<byte[]> produce) => throw new NotImplementedException();

    /// The hash of everything that a slow result depends on: files by their path, values by their text.
    public static string HashOf(params object[] input) => throw new NotImplementedException();
}
