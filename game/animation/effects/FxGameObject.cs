/// An effect of the catalogue: where its template lies, and how many of it are kept ready.
public class FxGameObject
{
    public string Name = "", path = "";
    public BundleReference bundle = new();
    public int prewarmNumber = 1;
    public bool alwaysLoaded;

    [Runtime] public SceneObject template;                        // once it is loaded, and until its level goes
}

/// A page of the catalogue.
public class FxTab
{
    public string Name = "";
    public FxGameObject[] fxTab = [];
}

public class SerializableStringFxGameObject : SerializedDictionary<string, FxGameObject>;
