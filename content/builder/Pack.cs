namespace Brondelix.Content;

/// Takes what the content parts make and writes it into bundle files.
public sealed partial class Pack(string folder)
{
    public const string SharedFile = "shared";     // the file for content that several other files refer to

    /// The folder for large images with many drawings, when the game is built in pieces. Pieces that show the same image write the same file.
    internal const string PagesFolder = "pages";

    readonly Dictionary<string, Draft> drafts = new();
    readonly Dictionary<EngineObject, Unit> units = new();
    readonly Queue<Unit> incomplete = new();

    /// If set, only this scene is built, with those that it leads to: "Yard" leads to "Yard-Pond". An empty name builds no scene.
    public string OnlyScene { get; init; }

    /// Leaves out what only developers open: showgrounds and their panel.
    public bool IsForPlayers { get; init; }

    /// If set, this is only one piece of the game. It gets copies of what it shares with other pieces, except for large images with drawings.
    public string BatchName { get; init; }

    /// If set, the content that all scenes share is built elsewhere, see `SharedContent`. `Write` calls this to wait for that content, then copies it.
    public Action AwaitSharedContent { get; init; }

    /// Lists places that heroes played by the computer can't reach. Says nothing unless a single scene is built, because only its designer can use the list.
    public void ReportUnreachable(string scene, Vector2[] places)
    {
        if (OnlyScene is not null && places.Length > 0)
            Console.WriteLine($"{scene}: heroes played by the computer can't reach {string.Join(" ", places.Select(at => $"({at.X:0}, {at.Y:0})"))}");
    }

    static readonly string[] playersScenes =
        ["Boot", SplashScreen.LoaderScene, CustomSceneManager.c_MainMenuSceneName, CustomSceneManager.c_LevelSelectorSceneName,
            CustomSceneManager.EmptySceneName, NewGame.OpeningScene, NewGame.SupperTableScene,.. Garden.Stages.Select(stage => stage.Scene)];

    /// Whether players get this scene. They don't get showgrounds.
    public static bool IsForPlayersToSee(string scene) => playersScenes.Contains(scene, StringComparer.OrdinalIgnoreCase);

    /// Adds a scene, such as "Orchard": the action makes its objects with `Place` or `new SceneObject`.
    public void Scene(string name, Action make)
    {
        if (IsForPlayers && !IsForPlayersToSee(name)) return;
        if (OnlyScene is not null && !name.Equals(OnlyScene, StringComparison.OrdinalIgnoreCase)
            && !name.StartsWith(OnlyScene + "-", StringComparison.OrdinalIgnoreCase))
            return;
        var draft = DraftAt(Scenes.Folder + name);
        if (draft.Units.Count > 0) throw new ContentException($"There are two scenes \"{name}\"");
        var scene = new Scene(name, false);
        RunInScene(scene, make);
        var unit = Unit.Of(scene, draft);
        draft.Units.Add(unit);
        incomplete.Enqueue(unit);
    }

    /// Adds a bundle of templates or assets that the game opens by this path, such as "gpes/loosestone".
    public void Bundle(string path, params EngineObject[] content)
    {
        foreach (var each in content) Add(path, each.Name, each);
    }

    /// Adds something that any code can load by its name and type, such as a parameter asset, a template or a text.
    public void AddResource(string name, EngineObject content) => Add(Resources.Folder + name, name, content);

    public void Text(string name, string text) => AddResource(name, new TextAsset { Text = text });

    void Add(string path, string name, EngineObject content)
    {
        if (content == null) throw new ContentException($"\"{path}\" was given nothing, or something that was destroyed");
        if (content is Component or SceneObject { IsTemplate: false })
            throw new ContentException($"{content} is no template, and can't be put into \"{path}\"");
        if (RootOf(content) != content) throw new ContentException($"{content} is only a part of a template: put the whole template into \"{path}\"");
        if (units.TryGetValue(content, out var other))
            throw new ContentException($"{content} is put into \"{path}\", but stands in \"{other.TargetFile.Path}\" already: choose one of them");
        if (content.Name == "") content.Name = name[(name.LastIndexOf('/') + 1)..];
        var draft = DraftAt(path);
        if (draft.Units.Exists(unit => unit.Name == name && unit.Type == content.GetType())) throw new ContentException($"\"{path}\" has two things called {content}");
        var added = Unit.Of(content, draft, name);
        draft.Units.Add(added);
        units.Add(content, added);
        incomplete.Enqueue(added);
    }

    Draft DraftAt(string path)
    {
        path = path.ToLowerInvariant();
        if (!drafts.TryGetValue(path, out var draft)) drafts.Add(path, draft = new(path));
        return draft;
    }

    // New objects join the scene and count as active in it, but none of their hooks run.
    static void RunInScene(Scene scene, Action action)
    {
        Scenes.AddScene(scene);
        Scenes.Active = scene;
        try { action(); }
        finally { Scenes.RemoveScene(scene); }
    }

    internal static EngineObject RootOf(EngineObject target) => target switch
    {
        Component component => component.Transform.Root.Object,
        SceneObject o => o.Transform.Root.Object,
        _ => target,
    };

    // An object that nobody put into a bundle by name is stored with the objects that refer to it.
    Unit UnitOf(EngineObject target)
    {
        var root = RootOf(target);
        if (units.TryGetValue(root, out var unit)) return unit;
        units.Add(root, unit = Unit.Of(root));
        incomplete.Enqueue(unit);
        return unit;
    }

    /// Finishes and checks all added content, then writes the files that changed. Returns how many files changed.
    public int Write()
    {
        if (OnlyScene is not (null or "") && !drafts.ContainsKey(Scenes.Folder + OnlyScene.ToLowerInvariant()))
            throw new ContentException($"There is no scene \"{OnlyScene}\"");
        if (IsForPlayers && playersScenes.FirstOrDefault(scene => !drafts.ContainsKey(Scenes.Folder + scene.ToLowerInvariant())) is { } missing)
            throw new ContentException($"Players need the scene \"{missing}\", and there is none");
        while (incomplete.TryDequeue(out var unit))
        {
            var completion = new UnitPreparation(unit, UnitOf);
            if (unit.Scene is null) completion.Run();
            else RunInScene(unit.Scene, completion.Run);
        }
        AssignUnitsToDrafts();

        var written = drafts.Values.Select(FileOf).ToHashSet();
        int changed = drafts.Values.Reverse().AsParallel().Count(draft => WriteIfChanged(FileOf(draft), draft.ToBytes(target => units[RootOf(target)])));
        if (AwaitSharedContent is not null)
        {
            AwaitSharedContent();
            changed += Content.SharedContent.CopyTo(folder, written);
        }
        foreach (var old in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            if (!written.Contains(old)) File.Delete(old);
        return changed;

        string FileOf(Draft draft) => Path.Combine(folder, draft.Path);
    }

    void AssignUnitsToDrafts()
    {
        var users = new Dictionary<Unit, HashSet<Draft>>();
        foreach (var draft in drafts.Values.ToList())
            foreach (var unit in draft.Units) CollectUsers(unit, draft, users);
        foreach (var (unit, by) in users)
        {
            unit.TargetFile = BatchName is null ? by.Count == 1 ? by.First() : DraftAt(SharedFile)
                : Drawings.IsAtlasPage(unit.Objects[0]) ? DraftAt($"{PagesFolder}/{unit.Name}")
                : by.Count == 1 ? by.First() : DraftAt($"{SharedFile}-by-{BatchName}");
            unit.TargetFile.Units.Add(unit);
        }
        foreach (var draft in drafts.Values)
            for (int i = 0; i < draft.Units.Count; i++) draft.Units[i].IndexInFile = i;
    }

    static void CollectUsers(Unit from, Draft draft, Dictionary<Unit, HashSet<Draft>> users)
    {
        foreach (var unit in from.ReferredUnits)
        {
            if (unit.TargetFile is not null) continue;
            if (!users.TryGetValue(unit, out var by)) users.Add(unit, by = new());
            if (by.Add(draft)) CollectUsers(unit, draft, users);
        }
    }

    // Writes a new file first, because the game may be reading the old one.
    static bool WriteIfChanged(string file, ReadOnlyMemory<byte> content)
    {
        if (File.Exists(file) && HasContent(file, content.Span)) return false;
        Directory.CreateDirectory(Path.GetDirectoryName(file));
        File.WriteAllBytes(file + ".new", content.Span);
        File.Move(file + ".new", file, true);
        return true;
    }

    static bool HasContent(string file, ReadOnlySpan<byte> content)
    {
        using var old = File.OpenHandle(file);
        if (RandomAccess.GetLength(old) != content.Length) return false;
        var part = new byte[Math.Min(content.Length, 1 << 16)];
        for (int at = 0; at < content.Length;)
        {
            int read = RandomAccess.Read(old, part, at);
            if (read == 0 || !content.Slice(at, read).SequenceEqual(part.AsSpan(0, read))) return false;
            at += read;
        }
        return true;
    }
}
