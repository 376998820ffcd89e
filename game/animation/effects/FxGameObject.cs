/// An effect in the catalogue: where its template is stored, and how many copies are kept ready.
public class FxGameObject
{
    public string Name = "", path = "";
    public BundleReference bundle = new();
    public int prewarmNumber = 1;
    public bool alwaysLoaded;

    [NotStored] public SceneObject template;                      // set once it is loaded, until its level is unloaded
}

/// A page of the catalogue.
public class FxTab
{
    public string Name = "";
    public FxGameObject[] fxTab = [];
}

public class SerializableStringFxGameObject : SerializedDictionary<string, FxGameObject>;
