/// The catalogue of all effects, by name.
public class FxList : Asset
{
    public FxTab[] AllFx = [];
    public GlobalFxReferences fxReferences = new();

    /// Called with the old and the new name of an effect.
    public event Action<string, string> RenameEvent;

    [NotStored] public bool init;
    readonly Dictionary<string, FxGameObject> effectsByName = new();
    readonly List<FxGameObject> alwaysLoaded = new();

    public Dictionary<string, FxGameObject> fxDictionary
    {
        get
        {
            if (!init) FillDictionary();
            return effectsByName;
        }
    }

    public List<FxGameObject> AlwaysLoadedFx
    {
        get
        {
            if (!init) FillDictionary();
            return alwaysLoaded;
        }
    }

    /// Returns the first effect with this name, or null.
    public FxGameObject this[string name]
    {
        get
        {
            foreach (var tab in AllFx)
                foreach (var fx in tab.fxTab)
                    if (fx.Name == name) return fx;
            return null;
        }
    }

    // If two effects share a name, the first one is renamed as a copy.
    void FillDictionary()
    {
        foreach (var tab in AllFx)
            foreach (var fx in tab.fxTab)
            {
                if (AllFx.Any(other => other.fxTab.Any(same => same != fx && same.Name == fx.Name))) fx.Name += "_Copy";
                effectsByName[fx.Name] = fx;
                if (fx.alwaysLoaded) alwaysLoaded.Add(fx);
            }
        init = true;
    }

    public int GetPrewarmNumber(string name) => Find(name)?.prewarmNumber ?? -1;
    public BundleReference GetBundleReference(string name) => Find(name)?.bundle;

    FxGameObject Find(string name)
    {
        if (string.IsNullOrEmpty(name)) return null;
        if (fxDictionary.TryGetValue(name, out var fx)) return fx;
        TavikDebug.LogFXWarning(name + " is missing from fxDictionary");
        return null;
    }

    public bool Rename(string oldName, string newName)
    {
        RenameEvent?.Invoke(oldName, newName);
        return true;
    }
}
