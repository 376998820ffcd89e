namespace Brondelix.Content.Sounding;

/// The whole score, and when it is heard. Each piece has the name of its tune.
public sealed class Music : ContentPart
{
    /// Events that begin and end a fight. They also turn up and down the drums and basses that a fight adds to a level's tune.
    public const string FightBegins = "StartWave1", FightWon = "_Evt_Fight_Jingle_End";

    const float Volume = 0.7f, AmbienceVolume = 0.6f;
    const int ParallelCount = 2;                 // tunes that are made at the same time; each takes up to 150 MB meanwhile

    [KeepOnReset]
    static readonly Lazy<Task<Dictionary<string, AudioClip>>> clips = new(static () =>
    {
        Recording[] heard = [.. Playlists.SelectMany(each => TunesOf(each.Tune).Append(each.Bed)).OfType<Recording>().DistinctBy(recording => recording.Name)];
        return Task.Run(() => heard.AsParallel().WithDegreeOfParallelism(ParallelCount).Select(recording => recording.MakeClip()).ToDictionary(clip => clip.Name));
    });

    /// All tunes, in the order in which players hear them.
    /// Each tune is followed by its layers. They start together with the tune, and the game only turns them up and down.
    public static Dictionary<string, Tune[]> Score => new()
    {
        ["Lanterns"] = [new Lanterns()],
        ["FirstNight"] = [new FirstNight()],
        ["GardenMap"] = [new GardenMap()],

        ["Orchard"] = [new Orchard(), new OrchardFight(new Orchard())],
        ["Meadow"] = [new Meadow(), new OrchardFight(new Meadow())],
        ["Bough"] = [new Bough(), new OrchardFight(new Bough())],
        ["Hedge"] = [new Hedge(1), new Hedge(2), new Hedge(3)],

        ["Bench"] = [new Bench(), new GlasshouseFight(new Bench())],
        ["LongFingers"] = [new LongFingers(), new GlasshouseFight(new LongFingers())],
        ["Panes"] = [new Panes(), new GlasshouseFight(new Panes())],
        ["Potman"] = [new Potman(1), new Potman(2), new Potman(3)],

        ["Lights"] = [new Lights(), new RootsFight(new Lights())],
        ["Supper"] = [new Supper(), new RootsFight(new Supper())],
        ["Digger"] = [new Digger(1), new Digger(2), new Digger(3)],

        ["Clay"] = [new Clay(), new EmbersFight(new Clay())],
        ["Kiln"] = [new Kiln(), new EmbersFight(new Kiln())],
        ["Backstage"] = [new Backstage()],
        ["Moth"] = [new Moth(1), new Moth(2), new Moth(3)],
        ["Curtain"] = [new Curtain()],

        ["Harvest"] = [new Harvest()],
        ["Credits"] = [new Credits()],
    };

    /// All playlists; a level's has the name of its scene. Tunes in no playlist aren't built, because each takes seconds to make and megabytes to keep.
    /// `Bed` is the background sound under the tune, `Fade` the seconds in which the playlist fades in and out.
    public static (string Playlist, string Tune, Recording Bed, float Fade)[] Playlists =>
    [
        ("Lanterns", "Lanterns", null, 1),
        ("FirstNight", "FirstNight", Dusk.UnderTrees, 0.1f),
        .. Levels.All.Select(level => (level.Scene, level.Card.Music, level.Card.AmbientSound, 1f)),
        .. Subclasses.All<BossArena>().Select(arena => (arena.Scene, arena.Music, arena.AmbientSound, 1f)),
        ("Curtain", "Curtain", new BehindTheScenery(), 1),
        ("Harvest", "Harvest", null, 2),
        ("GardenMap", "GardenMap", null, 1),
        ("Credits", "Credits", null, 1),
    ];

    /// Events that change the music without a sound of their own.
    public static SoundEvent[] Events =>
    [
        new() { name = "Game_Menu_Music", playlist = "GardenMap" },
        new() { name = "Opening_Music", playlist = "FirstNight" },
        new() { name = "Menu_Main_Music_Mix_Off", musicLevel = 0 },
        new() { name = "Menu_Main_Music_Mix_On", musicLevel = 1 },
        new() { name = "Menu_Main_Music_Stop", stopsMusic = true, fade = 1 },
        new() { name = "Title_Music", playlist = "Lanterns" },
        new() { name = "Menu_Credits_Music_On", playlist = "Credits" },
        new() { name = "Menu_Credits_Music_Off", playlist = "Lanterns" },
        new() { name = "Game_Map_Loading", stopsMusic = true, fade = 1 },
        new() { name = "Music_Harvest", playlist = "Harvest" },
        new() { name = "Music_Moth", playlist = "BossYard-Moth" },
        new() { name = "Music_Moth_Beaten", stopsMusic = true, fade = 0.5f },
        new() { name = "Music_Curtain", playlist = "Curtain" },
        .. LayerEvents(1, 0.5f, "Music_Fight_On", FightBegins),
        .. LayerEvents(0, 4, "Music_Fight_Off", "EndWaves", FightWon),
        .. Enumerable.Range(0, 3).SelectMany(layers => LayerEvents(layers, 1, $"Music_Boss_{layers + 1}")),
    ];

    static IEnumerable<SoundEvent> LayerEvents(int heard, float seconds, params string[] events) =>
        events.Select(name => new SoundEvent { name = name, layers = heard, fade = seconds });

    public static IEnumerable<Recording> Recordings =>
        [.. Score.Values.SelectMany(tunes => tunes), .. Playlists.Select(each => each.Bed).OfType<Recording>().DistinctBy(bed => bed.Name)];

    /// Starts to make all tunes in the background. This takes as long as painting all drawings, so both are done at the same time.
    public static void StartMakingTunes() => _ = clips.Value;

    public override void Add(Pack pack)
    {
        var clips = Music.clips.Value.Result;
        foreach (var (name, tune, bed, fade) in Playlists)
        {
            var tunes = Array.ConvertAll(TunesOf(tune), each => clips[each.Name]);
            pack.AddResource(Playlist.ResourceOf(name), new Playlist
            {
                songs = tunes[..1],
                layers = tunes[1..],
                ambience = bed is null ? null : clips[bed.Name],
                volume = Volume,
                ambienceVolume = AmbienceVolume,
                fade = fade,
            });
        }
    }

    static Tune[] TunesOf(string tune) => Score.GetValueOrDefault(tune)
        ?? throw new ContentException($"There is no tune \"{tune}\": the score has {string.Join(", ", Score.Keys)}");
}
