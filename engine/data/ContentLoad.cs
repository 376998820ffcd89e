namespace Brondelix.Engine;

/// Reads templates, assets or a scene out of bundles, with everything they refer to. First all objects are made,
/// then their members are read, so that circles do no harm.
internal sealed class ContentLoad
{
    sealed class Part(BundleEntry entry, DataReader reader)
    {
        public readonly BundleEntry Entry = entry;
        public readonly DataReader Reader = reader;
        public readonly List<EngineObject> Objects = new();
    }

    readonly List<Part> parts = new();
    readonly Scene? scene;
    readonly IEnumerator<float> steps;
    Exception? error;

    ContentLoad(Scene? scene, List<(Bundle, BundleEntry)> wanted)
    {
        this.scene = scene;
        steps = Steps(wanted);
    }

    /// What others are reading already is finished first.
    public static ContentLoad Of(Bundle bundle, IEnumerable<BundleEntry> entries) => new(null, entries.Select(entry => (bundle, entry)).ToList());

    /// The scene gets its roots; nothing in it has woken yet.
    public static ContentLoad Of(Bundle bundle, BundleEntry entry, Scene scene) => new(scene, [(bundle, entry)]);

    public float Progress => steps.Current;

    /// One object or component; false when all is read.
    public bool Step()
    {
        if (error is not null) throw error;
        try { return steps.MoveNext(); }
        catch (Exception caught)
        {
            error = caught;
            throw;
        }
    }

    public void Finish()
    {
        while (Step()) { }
    }

    IEnumerator<float> Steps(List<(Bundle, BundleEntry)> wanted)
    {
        bool isComplete = false;
        try
        {
            for (int i = 0; i < wanted.Count; i++)
            {
                var (bundle, entry) = wanted[i];
                if (entry.Kind != EntryKind.Scene)
                {
                    if (entry.Load is { } other && other != this) other.Finish();
                    if (entry.IsLoaded || entry.Load == this) continue;
                    entry.Load = this;
                }
                var part = Open(bundle, entry, wanted);
                parts.Add(part);
                foreach (float share in Make(part)) yield return 0.4f * (i + share) / wanted.Count;
                if (entry.Kind != EntryKind.Scene) entry.Content = part.Objects.ToArray();
            }
            for (int i = 0; i < parts.Count; i++)
                foreach (float share in Fill(parts[i])) yield return 0.4f + 0.5f * (i + share) / parts.Count;
            isComplete = true;
        }
        finally
        {
            foreach (var part in parts)
            {
                part.Entry.Load = null;
                if (!isComplete) part.Entry.Content = null;
            }
        }
        for (int i = parts.Count - 1; i >= 0; i--) Settle(parts[i]);      // what is referred to comes before who refers to it
    }

    Part Open(Bundle bundle, BundleEntry entry, List<(Bundle, BundleEntry)> wanted)
    {
        var linked = new BundleEntry[entry.Links.Length];
        for (int i = 0; i < linked.Length; i++)
        {
            var target = entry.Links[i].Bundle == bundle.Path ? bundle : Bundle.Known(entry.Links[i].Bundle);
            linked[i] = target.EntryOf(entry.Links[i]);
            wanted.Add((target, linked[i]));
        }
        Part? part = null;
        var reader = new DataReader(bundle.Read(entry), bundle.Header.Texts, bundle.Header.Types,
            number => number % 2 == 1 ? part!.Objects[number / 2] : linked[number / 2 - 1].Content![entry.Links[number / 2 - 1].Index]);
        return part = new(entry, reader);
    }

    IEnumerable<float> Make(Part part)
    {
        var (reader, objects) = (part.Reader, part.Objects);
        if (part.Entry.Kind == EntryKind.Asset)
        {
            var asset = (Asset)TypeTable.Of(part.Entry.Type).New();
            asset.Name = reader.Text()!;
            objects.Add(asset);
            yield break;
        }
        var made = new SceneObject[reader.Number()];
        for (int i = 0; i < made.Length; i++)
        {
            int parent = reader.Number() - 1;
            var above = parent < 0 ? null : made[parent];
            string name = reader.Text()!, tag = reader.Text()!;
            int layer = reader.Number();
            made[i] = new(name, scene is null ? Scene.None : scene, reader.Plain<bool>(), above == null || above.ActiveInHierarchy) { Tag = tag, Layer = layer };
            if (above != null) made[i].Transform.JoinSilently(above.Transform);
            else if (scene is not null) scene.AddRoot(made[i]);
            objects.Add(made[i]);
            objects.Add(made[i].Transform);
            for (int count = reader.Number(); count > 0; count--)
            {
                var component = (Component)TypeTable.Of(reader.Type()!).New();
                made[i].AddSilently(component);
                objects.Add(component);
            }
            yield return (float)i / made.Length;
        }
    }

    static IEnumerable<float> Fill(Part part)
    {
        for (int i = 0; i < part.Objects.Count; i++)
        {
            if (part.Objects[i] is SceneObject) continue;
            TypeTable.Of(part.Objects[i].GetType()).ReadMembers(part.Objects[i], part.Reader);
            yield return (float)i / part.Objects.Count;
        }
    }

    static void Settle(Part part)
    {
        foreach (var record in part.Reader.Hooked) record.AfterLoading();
        foreach (var each in part.Objects)
        {
            if (each is IStoreHooks hooks) hooks.AfterLoading();
            if (each is Asset asset) asset.OnLoaded();
            if (each is SceneObject { Transform.parent: null } root) root.TellAdded();
        }
    }
}
