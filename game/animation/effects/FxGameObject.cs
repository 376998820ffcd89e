/// An effect in the catalogue: where its template is stored, and how many copies are kept ready.
public class FxGameObject
{
    public string Name = "", path = "";
    public BundleReference bundle = new();
    public int prewarmNumber = 1;
    public bool alwaysLoaded;

    [NotStored] public SceneObject template;                      // null while the template isn't loaded
}

/// One page of `FxList`, the catalogue of effects.
public class FxTab
{
    public string Name = "";
    public FxGameObject[] fxTab = [];
}

public class SerializableStringFxGameObject : SerializedDictionary<string, FxGameObject>;
