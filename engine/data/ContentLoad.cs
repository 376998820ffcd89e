namespace Brondelix.Engine;

/// Reads templates, assets or a scene out of bundles, with everything they refer to. First all objects are made,
/// then their members are read, so that circles do no harm.
internal sealed class ContentLoad
{
    sealed class Part(Bundle bundle, BundleEntry entry)
    {
        public readonly Bundle Bundle = bundle;
        public readonly BundleHeader Header = bundle.Header;        // the bundle may get a newer one meanwhile
        public readonly BundleEntry Entry = entry;
        public readonly BundleEntry[] Linked = new BundleEntry[entry.Links.Length];
        public readonly List<EngineObject> Objects = new();
        public DataReader Reader = null!;

        readonly EngineObject?[] targets = new EngineObject?[entry.Links.Length];

        /// All that it refers to has been made. Another thread may need it while the bundles let go of their content.
        public void FindTargets()
        {
            for (int i = 0; i < targets.Length; i++) targets[i] = Linked[i].Content?[Entry.Links[i].Index];
        }

        /// Another thread does what would hold up a frame.
        public bool IsLong => Entry.Length > 1 << 16;

        public void Read() => Reader = new DataReader(Bundle.Read(Entry), Header.Texts, Header.Types, Link);
        public void Fill(int index) => TypeTable.Of(Objects[index].GetType()).ReadMembers(Objects[index], Reader);
        public void FillAsset() => Fill(0);

        EngineObject? Link(int number) => number % 2 == 1 ? Objects[number / 2] : targets[number / 2 - 1];
    }

    readonly List<Part> parts = new();
    readonly List<EngineObject[]> held = new();         // what was there before must stay until somebody refers to it
    readonly Dictionary<string, Bundle> linked = new();     // each file is looked at once
    readonly Scene? scene;
    readonly IEnumerator<float> steps;
    Exception? error;
    bool isUrgent;

    ContentLoad(Scene? scene, Bundle bundle, IEnumerable<BundleEntry> entries)
    {
        this.scene = scene;
        steps = Steps(bundle, entries);
    }

    /// What others are reading already is finished first.
    public static ContentLoad Of(Bundle bundle, IEnumerable<BundleEntry> entries) => new(null, bundle, entries);

    /// The scene gets its roots; nothing in it has woken yet.
    public static ContentLoad Of(Bundle bundle, BundleEntry entry, Scene scene) => new(scene, bundle, [entry]);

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
        isUrgent = true;
        while (Step()) { }
    }

    IEnumerator<float> Steps(Bundle bundle, IEnumerable<BundleEntry> entries)
    {
        bool isComplete = false;
        try
        {
            foreach (var entry in entries) Claim(bundle, entry);
            // What they refer to may still be there or not, as the collector found it: a stepped game takes the same frames either way.
            int sliced = Clock.IsStepped ? parts.Count : int.MaxValue;
            for (int i = 0; i < parts.Count; i++) FindLinked(parts[i]);       // the list grows
            foreach (float pause in TypesAhead.Prepare(parts.Select(static part => part.Header).Distinct().SelectMany(static header => header.Types), () => isUrgent)) yield return pause;
            for (int i = 0; i < parts.Count; i++)
            {
                foreach (float share in Make(parts[i]))
                    if (i < sliced) yield return 0.4f * (i + share) / parts.Count;
                if (parts[i].Entry.Kind != EntryKind.Scene) parts[i].Entry.Content = parts[i].Objects.ToArray();
            }
            for (int i = 0; i < parts.Count; i++)
                foreach (float share in Fill(parts[i]))
                    if (i < sliced) yield return 0.4f + 0.5f * (i + share) / parts.Count;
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

    // From the first step on everything that will be read belongs to this load, so that nobody reads it a second time.
    void Claim(Bundle bundle, BundleEntry entry)
    {
        if (entry.Load == this) return;
        entry.Load?.Finish();
        if (entry.IsLoaded) held.Add(entry.Content!);
        else
        {
            if (entry.Kind != EntryKind.Scene) entry.Load = this;
            parts.Add(new(bundle, entry));
        }
    }

    void FindLinked(Part part)
    {
        for (int i = 0; i < part.Linked.Length; i++)
        {
            var link = part.Entry.Links[i];
            var bundle = part.Bundle;
            if (link.Bundle != bundle.Path && !linked.TryGetValue(link.Bundle, out bundle)) linked[link.Bundle] = bundle = Bundle.Known(link.Bundle);
            part.Linked[i] = bundle.EntryOf(link);
            Claim(bundle, part.Linked[i]);
        }
    }

    IEnumerable<float> Make(Part part)
    {
        if (!part.IsLong) part.Read();
        else
            foreach (float pause in SlicedWork.Aside(part.Read, () => isUrgent)) yield return pause;
        var (reader, objects) = (part.Reader, part.Objects);
        if (part.Entry.Kind == EntryKind.Asset)
        {
            var asset = (Asset)TypeTable.Of(part.Entry.Type).New();
            asset.Name = reader.Text()!;
            objects.Add(asset);
            yield break;
        }
        var home = part.Entry.Kind == EntryKind.Scene ? scene! : Scene.None;        // templates that a scene refers to stay templates
        var made = new SceneObject[reader.Number()];
        for (int i = 0; i < made.Length; i++)
        {
            int parent = reader.Number() - 1;
            var above = parent < 0 ? null : made[parent];
            string name = reader.Text()!, tag = reader.Text()!;
            int layer = reader.Number();
            made[i] = new(name, home, reader.Plain<bool>(), above == null || above.ActiveInHierarchy) { Tag = tag, Layer = layer };
            if (above != null) made[i].Transform.JoinSilently(above.Transform);
            else home.AddRoot(made[i]);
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

    IEnumerable<float> Fill(Part part)
    {
        part.FindTargets();
        for (int i = 0; i < part.Objects.Count; i++)
        {
            if (part.Objects[i] is SceneObject) continue;
            if (!part.IsLong || part.Entry.Kind != EntryKind.Asset) part.Fill(i);
            else
                foreach (float pause in SlicedWork.Aside(part.FillAsset, () => isUrgent)) yield return pause;
            yield return (float)i / part.Objects.Count;
        }
    }

    static void Settle(Part part)
    {
        foreach (var record in part.Reader.Hooked) record.AfterLoading();
        foreach (var each in part.Objects)
        {
            if (each is IStoreHooks hooks) hooks.AfterLoading();
            if (each is Texture { IsPacked: true } texture) texture.Source = new(part.Bundle, part.Header, part.Entry);
            if (each is Asset asset) asset.OnLoaded();
            if (each is SceneObject { Transform.parent: null } root) root.TellAdded();
        }
    }
}
