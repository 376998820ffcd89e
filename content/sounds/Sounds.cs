namespace Brondelix.Content.Sounding;

/// All sounds of the game except its music, in one bank: the resource "Sounds".
public sealed class Sounds : ContentPart
{
    public static IEnumerable<Effect> Effects => Subclasses.All<SoundBook>().SelectMany(book => book.Effects);

    // The source files of all sounds, and of the tools that make them. If one changes, all sounds are made again.
    // Tunes aren't among them, because each tune is cached by itself.
    static IEnumerable<string> SourceFiles => Directory.GetFiles(Project.PathOf(""), "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        .Where(file => IsIn("sounds", file) && !IsIn("sounds/tunes", file) || File.ReadAllText(file) is var text
            && (text.Contains(nameof(SoundBook)) || text.Contains(nameof(CreatureVoice))));

    static bool IsIn(string folder, string file) => file.StartsWith(Project.PathOf(folder) + Path.DirectorySeparatorChar, StringComparison.Ordinal);

    public override void Add(Pack pack)
    {
        Effect[] effects = [.. Effects];
        if (effects.CountBy(effect => effect.Name).FirstOrDefault(each => each.Value > 1).Key is { } name)
            throw new ContentException($"Several sounds are called \"{name}\": give each an effect name of its own");
        if (NameChecks.MistakesInCode().ToArray() is [_, ..] mistakes)
            throw new ContentException(string.Join('\n', mistakes.Select(each => $"{each.Field} {each.Problem}")));
        var takes = TakesOf(effects);
        pack.AddResource("Sounds", new SoundLibrary
        {
            groups = [.. effects.Select((effect, i) => GroupOf(effect, takes[i]))],
            events = EventsOf(effects),
        });
    }

    /// The names of all events that play or stop a sound, or change the music.
    public static IEnumerable<string> Events => [.. Effects.SelectMany(effect => effect.StartEvents.Concat(effect.StopEvents)), .. Music.Events.Select(each => each.name)];

    /// The names of all sounds, for playing them without an event.
    public static IEnumerable<string> Groups => Effects.Select(effect => effect.Name);

    static SoundGroup GroupOf(Effect effect, AudioClip[] clips) => new()
    {
        name = effect.Name,
        clips = clips,
        volume = effect.Volume,
        pitchSpread = effect.Loops ? 0 : effect.PitchSpread,
        loops = effect.Loops,
        musicDelay = effect.MusicDelay,
        isHeardEverywhere = effect.IsEverywhere,
    };

    /// Several sounds may play on the same event.
    static SoundEvent[] EventsOf(Effect[] effects)
    {
        var events = Music.Events.ToDictionary(each => each.name);
        foreach (var effect in effects)
        {
            foreach (var name in effect.StartEvents)
            {
                var start = Event(name);
                start.groupsToPlay = [.. start.groupsToPlay, effect.Name];
                if (effect.MusicVolume >= 0) start.musicLevel = effect.MusicVolume;
            }
            foreach (var name in effect.StopEvents)
            {
                var stop = Event(name);
                stop.groupsToStop = [.. stop.groupsToStop, effect.Name];
                stop.fade = effect.Fade;
            }
        }
        return [.. events.Values];

        SoundEvent Event(string name) => events.TryGetValue(name, out var known) ? known : events[name] = new() { name = name };
    }

    /// The variations of each effect, made again only when their code has changed.
    AudioClip[][] TakesOf(Effect[] effects)
    {
        var kept =
            Pack.Cached(Pack.HashOf(["effects 3 " + string.Join(' ', effects.Select(effect => effect.Name + effect.Variations)), Project.SoundPackerSource,
                .. SourceFiles]),
                () =>
        {
            var all = new byte[effects.Length][];
            Parallel.For(0, effects.Length, i => all[i] = Write(effects[i]));
            return [.. all.SelectMany(each => each)];
        });
        using var reader = new BinaryReader(new MemoryStream(kept));
        return Array.ConvertAll(effects, effect => Enumerable.Range(1, effect.Variations).Select(i => Read(reader, effect, i)).ToArray());
    }

    static byte[] Write(Effect effect)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        for (int i = 1; i <= effect.Variations; i++)
        {
            var samples = effect.Make(i).Finish(effect.Channels, effect.Loops).Samples;
            var half = effect.Channels == 1 ? Downsampling.Halved(samples, effect.Loops) : null;
            samples = half ?? samples;
            var blocks = SoundPacker.PackBlocks(samples, effect.Channels);
            writer.Write(half is null ? Take.SampleRate : Take.SampleRate / 2);
            writer.Write(samples.Length / effect.Channels);
            writer.Write(blocks.Length);
            writer.Write(blocks);
        }
        return stream.ToArray();
    }

    static AudioClip Read(BinaryReader reader, Effect effect, int variation) => new()
    {
        Name = $"{effect.Name} {variation}",
        channels = effect.Channels,
        sampleRate = reader.ReadInt32(),
        sampleCount = reader.ReadInt32(),
        blocks = reader.ReadBytes(reader.ReadInt32()),
    };
}
