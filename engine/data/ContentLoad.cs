namespace Brondelix.Engine;

/// Reads templates, assets or a scene from bundles, with everything they refer to. First it makes all objects,
/// then it reads their members, so that objects may refer to each other in circles.
internal sealed class ContentLoad
{
    sealed class Part(Bundle bundle, BundleEntry entry)
    {
        public readonly Bundle Bundle = bundle;
        public readonly BundleHeader Header = bundle.Header;        // kept here, as the bundle may get a newer one meanwhile
        public readonly BundleEntry Entry = entry;
        public readonly BundleEntry[] LinkedEntries = new BundleEntry[entry.Links.Length];
        public readonly List<EngineObject> Objects = new();
        public DataReader Reader = null!;

        readonly EngineObject?[] targets = new EngineObject?[entry.Links.Length];

        /// Collects the objects that this part refers to, once all are made.
        /// They are kept here for other threads, because `Bundle.ReleaseContentDuring` takes the bundles' content away for a moment.
        public void FindTargets()
        {
            for (int i = 0; i < targets.Length; i++) targets[i] = LinkedEntries[i].Content?[Entry.Links[i].Index];
        }

        /// Large entries are read on another thread, so that they don't hold up a frame.
        public bool IsLarge => Entry.Length > 1 << 16;

        public void Read() => Reader = new DataReader(Bundle.Read(Entry), Header.Texts, Header.Types, ObjectOf);
        public void Fill(int index) => TypeTable.Of(Objects[index].GetType()).ReadMembers(Objects[index], Reader);
        public void FillAsset() => Fill(0);

        EngineObject? ObjectOf(int number) => number % 2 == 1 ? Objects[number / 2] : targets[number / 2 - 1];
    }

    readonly List<Part> parts = new();
    readonly List<EngineObject[]> keptAlive = new();    // content that was in memory already; kept alive until something refers to it
    readonly Dictionary<string, Bundle> linked = new(); // remembered, so that each file is checked only once
    readonly Scene? scene;
    readonly IEnumerator<float> steps;
    Exception? error;
    bool isUrgent;

    ContentLoad(Scene? scene, Bundle bundle, IEnumerable<BundleEntry> entries)
    {
        this.scene = scene;
        steps = Steps(bundle, entries);
    }

    /// Starts a load. If another load is already reading one of the entries, that one is finished first.
    public static ContentLoad Start(Bundle bundle, IEnumerable<BundleEntry> entries) => new(null, bundle, entries);

    /// Starts loading a scene. The scene gets its root objects, but nothing in it has woken yet.
    public static ContentLoad Start(Bundle bundle, BundleEntry entry, Scene scene) => new(scene, bundle, [entry]);

    public float Progress => steps.Current;

    /// Makes or reads one object or component. Returns false when everything is done.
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
            foreach (var entry in entries) ClaimForLoad(bundle, entry);
            // If `Clock.IsStepped` is on, a load must take the same number of frames in every run. But how much of the referenced content is still in memory
            // differs from run to run. So only the requested entries may spread their work over several frames.
            int sliced = Clock.IsStepped ? parts.Count : int.MaxValue;
            for (int i = 0; i < parts.Count; i++) FindLinked(parts[i]);       // each call may add more parts to the list
            foreach (float pause in TypeWarmup.Prepare(parts.Select(static part => part.Header).Distinct().SelectMany(static header => header.Types), () => isUrgent)) yield return pause;
            for (int i = 0; i < parts.Count; i++)
            {
                foreach (float share in MakeObjects(parts[i]))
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
        for (int i = parts.Count - 1; i >= 0; i--) NotifyLoaded(parts[i]); // referenced content first, then whatever refers to it
    }

    // All entries are claimed before anything is read, so that no other load reads them a second time.
    void ClaimForLoad(Bundle bundle, BundleEntry entry)
    {
        if (entry.Load == this) return;
        entry.Load?.Finish();
        if (entry.IsLoaded) keptAlive.Add(entry.Content!);
        else
        {
            if (entry.Kind != EntryKind.Scene) entry.Load = this;
            parts.Add(new(bundle, entry));
        }
    }

    void FindLinked(Part part)
    {
        for (int i = 0; i < part.LinkedEntries.Length; i++)
        {
            var link = part.Entry.Links[i];
            var bundle = part.Bundle;
            if (link.Bundle != bundle.Path && !linked.TryGetValue(link.Bundle, out bundle)) linked[link.Bundle] = bundle = Bundle.GetWithoutOpening(link.Bundle);
            part.LinkedEntries[i] = bundle.EntryOf(link);
            ClaimForLoad(bundle, part.LinkedEntries[i]);
        }
    }

    IEnumerable<float> MakeObjects(Part part)
    {
        if (!part.IsLarge) part.Read();
        else
            foreach (float pause in SlicedWork.InBackground(part.Read, () => isUrgent)) yield return pause;
        var (reader, objects) = (part.Reader, part.Objects);
        if (part.Entry.Kind == EntryKind.Asset)
        {
            var asset = (Asset)TypeTable.Of(part.Entry.Type).New();
            asset.Name = reader.Text()!;
            objects.Add(asset);
            yield break;
        }
        var home = part.Entry.Kind == EntryKind.Scene ? scene! : Scene.None;        // templates stay outside the scene that refers to them
        var made = new SceneObject[reader.Number()];
        for (int i = 0; i < made.Length; i++)
        {
            int parent = reader.Number() - 1;
            var above = parent < 0 ? null : made[parent];
            string name = reader.Text()!, tag = reader.Text()!;
            int layer = reader.Number();
            made[i] = new(name, home, reader.Unmanaged<bool>(), above == null || above.ActiveInHierarchy) { Tag = tag, Layer = layer };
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
            if (!part.IsLarge || part.Entry.Kind != EntryKind.Asset) part.Fill(i);
            else
                foreach (float pause in SlicedWork.InBackground(part.FillAsset, () => isUrgent)) yield return pause;
            yield return (float)i / part.Objects.Count;
        }
    }

    static void NotifyLoaded(Part part)
    {
        foreach (var record in part.Reader.RecordsWithHooks) record.AfterLoading();
        foreach (var each in part.Objects)
        {
            if (each is IStoreHooks hooks) hooks.AfterLoading();
            if (each is Texture { IsPacked: true } texture) texture.Source = new(part.Bundle, part.Header, part.Entry);
            if (each is Asset asset) asset.OnLoaded();
            if (each is SceneObject { Transform.parent: null } root) root.NotifyAdded();
        }
    }
}
