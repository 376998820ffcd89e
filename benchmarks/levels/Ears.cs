using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Brondelix.Content.Sounding;
using Brondelix.Desktop;
using static Thumbs;

/// What the game sounds like while bots play it: how loud each level and each kind of sound is. It fails when something happens on screen without a sound.
/// `BRONDELIX_LEVELS` picks levels, as for `WholeGame`. `BRONDELIX_TAPES=FOLDER` keeps the sound of each level there, as 32-bit floats, left and right in turn,
/// and beside it a list of which sound began when, and how loud.
public static class Ears
{
    const float FilmEndTime = 100;           // seconds after the start

    /// The title, and the film that players see if they wait there.
    public static void Title() => Record(() =>
    {
        Playthrough.Open();
        GameLoop.RunFor(FilmEndTime, Bot.Frame);
    });

    /// Makes the hero dash to and fro, on the ground and in the air.
    /// The bots dash only in the fight against the Old Digger, so in all other levels the sound of a dash would be missing.
    static Steps Dashes => [.. Dash(Buttons.Right), .. Dash(Buttons.Left), .. Bot.Hold(Buttons.Jump, 10), .. Dash(Buttons.Right), .. Bot.Hold(Buttons.Jump, 10), .. Dash(Buttons.Left)];

    static Steps Dash(Buttons toward) => [.. Bot.Hold(toward | Buttons.Dash, 4), .. Bot.Hold(Buttons.None, 60)];

    public static void Alone() => Record(WholeGame.Alone);
    public static void FourPlayers() => Record(WholeGame.FourPlayers);

    static void Record(Action play)
    {
        var tape = new LoudnessRecorder();
        Audio.Output = tape;
        Audio.EventFired += tape.NoteEvent;
        WholeGame.FirstSteps = Dashes;
        var console = Console.Out;
        Console.SetOut(TextWriter.Null);            // hides the results of `WholeGame`, which is a benchmark of its own
        play();
        Console.SetOut(console);
        tape.PrintReport();
    }
}

/// Mixes the sound as the sound card does, and then again separately for music, background and effects.
sealed class LoudnessRecorder : SoundOutput
{
    const float NearDistance = 30;           // units from the ears; anything nearer happens on screen
    const float FaintLoudness = -40;         // LUFS; softer sounds are lost under the music
    const int ListedCount = 40;

    static readonly string[] parts = ["all", "music", "bed", "effects"];
    static readonly Voice silence = new();

    /// Kinds of sounds by the names of their groups; the first kind that fits counts.
    static readonly (string Kind, Regex Groups)[] kinds =
    [
        ("warnings", new("Warning$")),
        ("blows that land", new("^(Hit|HeroHurt|BeastHurt|ShotHit|Shield|GroundHit|ShellBurst|ThingStruck)")),
        ("foes' other cries", new("(Arrival|Jeer|Effort|Ouch|Beaten)$")),
        ("finds", new("^(Pip|Coin|Key|Playbill|Life|Oil|PowerPick)")),
        ("jumps, dashes, slides", new("^(Jump|Dash|Slide|GrabCorner)")),
        ("swings", new("^(Swing|(Rasko|Yestin|Borrak|Pellwin)(?!Talks|Glide))")),
        ("steps, landings", new("^(Step|Land(Grass|Wood|Stone|Heavy))")),
    ];

    readonly Dictionary<string, string[]> groupsByEvent = Sounds.Effects.SelectMany(effect => effect.StartEvents.Select(name => (name, effect.Name)))
        .GroupBy(each => each.name, each => each.Name).ToDictionary(each => each.Key, each => each.ToArray());
    readonly Dictionary<AudioClip, double> loudness = new();
    readonly Dictionary<string, List<double>> loudnessByKind = new(), loudnessByGroup = new();
    readonly Dictionary<string, double> loopSeconds = new();         // seconds for which each loop was heard
    readonly SortedDictionary<string, (int Silent, int All, string Where)> events = new();
    readonly List<(string Name, Transform Place)> firedEvents = new();
    readonly List<(string Place, Loudness[] Parts)> visits = new();
    readonly SoundMix[] mixes = [.. parts.Select(_ => new SoundMix())];
    readonly VisibleEvents visibleEvents = new();
    readonly int[] playbackVersions = new int[64];
    float[] frame = [];
    double left;                             // part of a sample that is left over from earlier frames
    FileStream tape;
    StreamWriter cues;

    public override void Prepare(AudioClip clip) => SongCodec.Unpack(clip);

    /// Events may be fired on a helper object of a character, which lies elsewhere: then the character's own place counts.
    public void NoteEvent(string name, SceneObject on, string origin)
    {
        if (on == null || AudioListener.Current == null || !groupsByEvent.ContainsKey(name) && Audio.Exists(name)) return;
        var place = Characters.Where(who => who.RelatedGameObjectOnly == on).Select(who => who.Transform).FirstOrDefault(on.Transform);
        if (DistanceFromEars(place) >= NearDistance) return;
        firedEvents.Add((name, place));
        if (name == GlobalGameParam.singleton.enemy_Hit_Defend_IA_Sound) visibleEvents.NoteSight("blocks", on.Get<Custom2DController>());
    }

    static float DistanceFromEars(Transform place) => Vector2.Distance(place.Position.Flat(), AudioListener.Current.Transform.Position.Flat());

    static IEnumerable<CustomBehavior> Characters =>
        PlayerNetSpawner.SpawnedPlayers.Concat(EnemiesManager.MyInstance == null ? [] : EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<Custom2DController>())).Where(who => who != null);

    public override void Play(Voice[] voices, double seconds)
    {
        string place = Scenes.Active?.Name + (Array.Exists(voices, voice => voice.Source != null && voice.Source.Get<FilmPlayer>() != null) ? ", a film" : "");
        if (visits.Count == 0 || visits[^1].Place != place) Enter(place);
        foreach (var (i, voice) in voices.Index())
        {
            if (voice.Clip == null || voice.Group == null) continue;
            if (voice.Loops && LoudnessOf(voice) > FaintLoudness) CountLoop(voice.Group.name, seconds);
            if (voice.PlaybackVersion == playbackVersions[i]) continue;
            playbackVersions[i] = voice.PlaybackVersion;
            Count(voice);
        }
        foreach (var (name, at) in firedEvents)
        {
            bool isHeard = groupsByEvent.TryGetValue(name, out var groups) && Array.Exists(voices, voice => voice.Clip != null && voice.Group != null && groups.Contains(voice.Group.name) && LoudnessOf(voice) > FaintLoudness);
            var (silent, all, where) = events.GetValueOrDefault(name);
            events[name] = (silent + (isHeard ? 0 : 1), all + 1, isHeard ? where : at == null ? $"{place}, by somebody who is gone" : $"{place} at {at.Position.X:0}, {at.Position.Y:0}, {DistanceFromEars(at):0} from the ears");
        }
        firedEvents.Clear();
        if (AudioListener.Current != null) visibleEvents.NoteEventsOf(Characters.OfType<Custom2DController>().Where(who => DistanceFromEars(who.Transform) < NearDistance));
        Mix(voices, seconds);
    }

    void CountLoop(string loop, double seconds)
    {
        loopSeconds[loop] = loopSeconds.GetValueOrDefault(loop) + seconds;
        visibleEvents.NoteSound(loop);
    }

    void Enter(string place)
    {
        visits.Add((place, [.. parts.Select(_ => new Loudness())]));
        tape?.Dispose();
        cues?.Dispose();
        if (Environment.GetEnvironmentVariable("BRONDELIX_TAPES") is not { } folder) return;
        string name = Path.Combine(folder, $"{visits.Count:00}-{place}");
        (tape, cues) = (File.Create(name + ".raw"), File.CreateText(name + ".txt"));
    }

    void Count(Voice voice)
    {
        double loud = LoudnessOf(voice);
        if (loud < FaintLoudness) return;
        cues?.WriteLine($"{visits[^1].Parts[0].Duration:0.0} s {loud:0} {voice.Group.name}");
        visibleEvents.NoteSound(voice.Group.name);
        Add(loudnessByGroup, voice.Group.name);
        Add(loudnessByKind, kinds.FirstOrDefault(each => each.Groups.IsMatch(voice.Group.name)).Kind ?? "all else");

        void Add(Dictionary<string, List<double>> to, string name)
        {
            if (!to.TryGetValue(name, out var all)) to[name] = all = new();
            all.Add(loud);
        }
    }

    /// Returns how loud the loudest tenth of a second of the voice is, at the volume that the voice has now.
    double LoudnessOf(Voice voice)
    {
        if (!loudness.TryGetValue(voice.Clip, out double clip))
        {
            var (samples, meter) = (new ClipReader(), new Loudness());
            samples.Open(voice.Clip);
            float step = (float)voice.Clip.sampleRate / SoundMix.SampleRate;
            for (float at = 0; at < Math.Min(voice.Clip.sampleCount - 1, 5 * SoundMix.SampleRate); at += step)
            {
                var sample = Vector2.Lerp(samples[(int)at], samples[(int)at + 1], at % 1);
                meter.Add([sample.X, sample.Y]);
            }
            loudness[voice.Clip] = clip = meter.Loudest;
        }
        return clip + 20 * Math.Log10(Math.Max(voice.Left, voice.Right) + 1e-6);
    }

    void Mix(Voice[] voices, double seconds)
    {
        left += seconds * SoundMix.SampleRate;
        int count = (int)left;
        left -= count;
        if (frame.Length != count * 2) frame = new float[count * 2];
        for (int part = 0; part < parts.Length; part++)
        {
            mixes[part].Follow(Array.ConvertAll(voices, voice => part == 0 || part == PartOf(voice) ? voice : silence));
            mixes[part].Render(frame);
            visits[^1].Parts[part].Add(frame);
            if (part == 0) tape?.Write(MemoryMarshal.AsBytes(frame.AsSpan()));
        }
    }

    static int PartOf(Voice voice) => voice.Source == null ? 3 : voice.Source.bus == "Music" ? 1 : 2;

    public void PrintReport()
    {
        cues?.Dispose();
        Console.WriteLine($"  {"LUFS",-38} {"s",5} {"all",6} {"most",6} {"peak",6} {"music",6} {"bed",6} {"effects",8}   effects 6 dB over music");
        foreach (var (place, all) in visits.Where(visit => visit.Parts[0].Duration > 10))
            Console.WriteLine($"  {place,-38} {all[0].Duration,5:0} {all[0].Average,6:0.0} {all[0].Loudest,6:0.0} {all[0].Peak,6:0.0} {all[1].Average,6:0.0} {all[2].Average,6:0.0} {all[3].Average,8:0.0}   {all[3].ShareLouderThan(all[1], 6),4:0%}");
        Console.WriteLine("  How loud each kind of sound is where it happens, in its loudest tenth of a second; half of them lie between");
        foreach (var (kind, all) in loudnessByKind.OrderByDescending(each => Percentile(each.Value, 0.5)))
            Console.WriteLine($"  {kind,-24} {Percentile(all, 0.25),6:0.0} {Percentile(all, 0.75),6:0.0}  {all.Count,6} times");
        Console.WriteLine($"  The loudest: {string.Join(", ", loudnessByGroup.OrderByDescending(each => each.Value.Max()).Take(ListedCount).Select(each => $"{each.Key} {each.Value.Max():0}"))}");
        Console.WriteLine($"  Seconds for which lasting sounds played: {string.Join(", ", loopSeconds.OrderByDescending(each => each.Value).Select(each => $"{each.Key} {each.Value:0}"))}");
        foreach (var (name, (silent, all, where)) in events.Where(each => each.Value.Silent > 0)) Console.WriteLine($"  Seen, not heard: {name}, {silent} of {all}, last in {where}");
        Console.WriteLine($"  Seen: {visibleEvents}");
        foreach (string sight in visibleEvents.Unheard) Console.WriteLine($"  Seen, not heard: {sight}");
        int unheard = visibleEvents.Unheard.Count + events.Values.Sum(each => each.Silent);
        if (unheard > 0) throw new InvalidOperationException($"{unheard} things happened on screen without a sound");
    }

    static double Percentile(List<double> of, double share) => of.Order().ElementAt((int)((of.Count - 1) * share));
}
