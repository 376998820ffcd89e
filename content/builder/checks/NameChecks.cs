namespace Brondelix.Content;

/// Checks that the names in fields lead to something that exists.
internal sealed class NameChecks : Check
{
    /// The names that are allowed in strings with a certain C# attribute. With `[HintName]`, for example, these are the names of all hints.
    sealed class Names(string what, Func<IEnumerable<string>> list)
    {
        readonly Lazy<HashSet<string>> known = new(() => [.. list()]);

        public IEnumerable<Mistake> UnknownNames(string field, string name)
        {
            if (name != "" && !known.Value.Contains(name))
                yield return new(field, $"is \"{name}\", but there is no such {what}{Spelling.Hint(name, known.Value)}");
        }
    }

    [KeepOnReset]
    static readonly Dictionary<Type, Names> all = new()
    {
        [typeof(AudioEventAttribute)] = new("sound", () => Sounding.Sounds.Events),
        [typeof(SoundGroupAttribute)] = new("sound effect", () => Sounding.Sounds.Groups),
        [typeof(FxNameAttribute)] = new("effect", () => GameTuning.Game.fxList.fxDictionary.Keys.Append("None")),
        [typeof(CreatureNameAttribute)] = new("creature", () => Puppets.Cast.Creatures.Select(name => name.ToLowerInvariant())),
        [typeof(HintNameAttribute)] = new("hint", () => Hints.Names),
        [typeof(VideoNameAttribute)] = new("film", () => Films.Names),
        [typeof(DialogNameAttribute)] = new("line of a dialog", () => Dialogs.Lines),
        [typeof(RaskoToTavikLib.StateName)] = new("state", () => [.. StateNames.AllNames, PlayerState_Pushed.Tag, "None"]),
        [typeof(I2TermAttribute)] = new("term in a Glossary", () => Words.Terms),
        [typeof(SceneNameAttribute)] = new("scene", () => Subclasses.All<LevelPart>().Select(part => part.Scene).Append(CustomSceneManager.c_MainMenuSceneName)),
    };

    protected override IEnumerable<Mistake> MistakesOf(Component component, Unit unit) => component switch
    {
        PlaylistController music => Unplayable(music),
        CutsceneSound heard => all[typeof(AudioEventAttribute)].UnknownNames(nameof(heard.sound), heard.sound),     // checked by hand, because classes of the engine can't have the game's attributes
        LocalizedText said => all[typeof(I2TermAttribute)].UnknownNames(nameof(said.Term), said.Term),
        AnimationEventsHandler character => UnknownNames(character).Concat(UnknownSoundsOfMotions(character)),
        Dropdown { optionsAreTerms: true } choice => choice.options.SelectMany(static (term, place) => all[typeof(I2TermAttribute)].UnknownNames($"{nameof(choice.options)}[{place}]", term)),
        _ => UnknownNames(component),
    };

    protected override IEnumerable<Mistake> MistakesOf(Asset asset) => asset.GetType().Assembly == typeof(GlobalGameParam).Assembly ? UnknownNames(asset) : [];

    /// Wrong names in the game's code itself: in constants and static properties.
    public static IEnumerable<Mistake> MistakesInCode() => UnknownNames(MarkedTexts.InCode(typeof(GlobalGameParam).Assembly));

    static IEnumerable<Mistake> UnknownNames(EngineObject within) => UnknownNames(MarkedTexts.Of(within));

    static IEnumerable<Mistake> UnknownNames(IEnumerable<MarkedTexts.MarkedText> texts) =>
        texts.SelectMany(each => all.TryGetValue(each.Mark, out var names) ? names.UnknownNames(each.Field, each.Text) : []);

    static IEnumerable<Mistake> UnknownSoundsOfMotions(AnimationEventsHandler character) =>
        (from animator in character.Object.GetAll<Animator>()
         where animator.graph != null
         from state in animator.graph.layers.SelectMany(layer => layer.states)
         from motion in state.clips.Select(mixed => mixed.clip)
         from call in motion.events
         where call.name is nameof(character.Sound) or nameof(character.SoundAndExit) or nameof(character.DialogSound)
         from mistake in all[typeof(AudioEventAttribute)].UnknownNames($"{call.name} in the motion \"{motion.Name}\"", call.text)
         select mistake).Distinct();               // several states may play the same motion

    static IEnumerable<Mistake> Unplayable(PlaylistController music)
    {
        foreach (var (field, playlist) in new[] { (nameof(music.playlist), music.playlist), (nameof(music.laterPlaylist), music.laterPlaylist) })
            if (playlist != "" && !Sounding.Music.Playlists.Any(each => each.Playlist == playlist))
                yield return new(field, $"is \"{playlist}\", which isn't built: a level's playlist is named after its scene, and the others are listed in Music.Playlists");
    }
}
