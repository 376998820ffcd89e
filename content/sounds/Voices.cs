using Brondelix.Content.Puppets;
using static Brondelix.Content.Sounding.Moves;
using static Brondelix.Content.Sounding.Steps;

namespace Brondelix.Content.Sounding;

/// What creatures say. A cry has the same tune for all, so that a warning is known from anybody; each kind has its own throat.
static class Voices
{
    /// A syllable: when it begins and how long it lasts, and its pitch from and to, as multiples of the voice's own.
    record Syllable(float At, float Seconds, float From, float To);

    static readonly (Cry cry, float volume, Syllable[] tune)[] cries =
    [
        (Cry.Arrival, 0.4f, [new(0, 0.09f, 0.9f, 1.1f), new(0.13f, 0.2f, 1.2f, 1.7f)]),
        (Cry.Jeer, 0.25f, [new(0, 0.09f, 1.5f, 1.4f), new(0.15f, 0.09f, 1.35f, 1.25f), new(0.3f, 0.14f, 1.2f, 1)]),
        (Cry.Warning, 0.5f, [new(0, 0.38f, 0.8f, 1.9f)]),
        (Cry.Effort, 0.5f, [new(0, 0.17f, 1.8f, 1.1f)]),
        (Cry.Ouch, 0.4f, [new(0.02f, 0.05f, 1.4f, 2.1f), new(0.06f, 0.12f, 2.1f, 1.3f)]),
        (Cry.Beaten, 0.5f, [new(0, 0.14f, 2, 1.7f), new(0.17f, 0.14f, 1.6f, 1.35f), new(0.34f, 0.4f, 1.3f, 0.65f)]),
        (Cry.Snore, 0.18f, [new(0, 0.6f, 0.45f, 0.6f), new(1.1f, 0.5f, 1.6f, 1.1f)]),
    ];

    static readonly (string kind, float pitch, Func<float, float, float, Take> throat)[] voices =
    [
        ("beetle", 120, (seconds, from, to) => Take.Tone(seconds, from, to, 1).Warm(4).Quiver(34, 0.8f).Below(1300)),
        ("caller", 330, (seconds, from, to) => Reed(seconds, from, to).Quiver(11, 0.5f)),
        ("fry", 820, (seconds, from, to) => Take.Tone(seconds * 0.7f, from, to, 0.3f, 0.04f)),
        ("guard", 180, (seconds, from, to) => Take.Tone(seconds * 0.85f, from, to, 1).Warm(3).Band(from * 4, to * 3, 1.2f)),
        ("snail", 190, (seconds, from, to) => Take.Tone(seconds * 1.2f, from, to, 0.4f, 0.09f).Quiver(15, 0.7f).Below(900)),
        ("thistle", 440, (seconds, from, to) => Take.Tone(seconds, from, to, 0.7f, 0.07f).With(Take.Noise(seconds, 3).Band(from * 7, to * 7, 2), 0, 1.2f)),
        ("wasp", 290, (seconds, from, to) => Take.Tone(seconds, from, to, 1, 0.04f).Warm(5).Quiver(70, 0.4f).Above(500).Below(3800)),
    ];

    /// Who has lines in dialogs: their pitch, and the seconds from one syllable to the next.
    static readonly (string name, float pitch, float pace)[] talkers =
        [(Speakers.Quince, 390, 0.1f), ("Rasko", 300, 0.08f), ("Yestin", 470, 0.12f), ("Borrak", 115, 0.15f), ("Pellwin", 165, 0.13f)];

    public static IEnumerable<Effect> All =>
    [
        .. voices.SelectMany(voice => cries.Select(each => new Effect(voice.kind + each.cry, 1, _ => Say(each.tune, voice.pitch, voice.throat))
            .On(Creature.SoundOf(voice.kind, each.cry)).At(each.volume) with { PitchSpread = 0.1f })),
        .. talkers.Select(each => new Effect(each.name + "Talks", 3, seed => Say(Chatter(seed, each.pace), each.pitch, Mouth))
            .On(Speakers.VoiceOf(each.name)).OnScreen(0.3f) with { Stops = [Speakers.Hush] }),
        new Effect("Whirr", 1, _ => Take.Tone(0.8f, 90, 170, 1).Warm(3).Quiver(45, 0.7f).Below(1600).Swell(0.2f, 0.02f)).On("Beetle_Whirr").At(0.2f),
        new Effect("Breath", 1, seed => Take.Noise(0.75f, seed).Band(700, 2400, 2.5f).Swell(0.55f, 0.05f)).On("Caller_Breath").At(0.35f),
        new Effect("Squeak", 1, _ => Reed(0.16f, 700, 1250).Swell(0.01f, 0.04f)).On("Caller_Squeak").At(0.3f),
        new Effect("Horn", 1, _ => Say([new(0, 0.17f, 0.97f, 1), new(0.3f, 0.17f, 1.3f, 1.335f), new(0.6f, 0.4f, 1.96f, 2)], Notes.Pitch("A3"), Reed).Room()).On("Caller_Horn").At(0.6f) with { PitchSpread = 0 },
        new Effect("Bonk", 2, seed => Material.Tine.Strike(470, seed, 1.5f, 0.2f).With(Material.Stone.Strike(1100, seed), 0, 0.6f)).On("Guard_Bonk").At(0.3f),
        new Effect("Dart", 3, seed => Rush(seed, 0.14f, 5200, 2200)).On("Thistle_Throw").At(0.35f),
        new Effect("Cup", 1, seed => Material.Glass.Strike(2637, seed, 0.6f, 0.2f).With(Material.Glass.Strike(2794, seed, 0.5f, 0.2f), 0.07f, 0.6f)).On("Wasp_Cup").At(0.15f),
        new Effect("Sip", 1, seed => Take.Noise(0.4f, seed).Band(1200, 3200, 5).Quiver(24, 0.8f).Swell(0.05f, 0.08f)).On("Wasp_Sip").At(0.15f),
        new Effect("Burrow", 2, seed => Thump(seed, 84, 0.5f).With(Take.Tone(0.09f, 240, 720).Swell(0.005f, 0.04f), 0.03f, 0.6f).With(Leaves(seed, 0.4f, 22), 0.08f, 0.6f)).On("Foe_Burrow").At(0.5f),
        new Effect("Scrape", 2, seed => Take.Noise(0.13f, seed).Band(2400, 900, 1.2f).Quiver(60, 0.6f).Swell(0.02f, 0.06f)).On("Foe_Scrape").At(0.4f),
        .. Enumerable.Range(1, 3).Select(wave => new Effect("Wave" + wave, 1, _ => Say([new(0, 0.14f, 1, 1), new(0.18f, 0.4f, 1 + wave / 4f, 1 + wave / 4f)], Notes.Pitch("D3"), Reed).Room())
            .On("StartWave" + wave).At(0.5f) with { PitchSpread = 0 }),
        new Effect("WavesEnd", 1, _ => Say([new(0, 0.12f, 1, 1), new(0.14f, 0.12f, 1.25f, 1.25f), new(0.28f, 0.12f, 1.5f, 1.5f), new(0.42f, 0.6f, 2, 2)], Notes.Pitch("D4"), Reed).Room())
            .On("EndWaves").At(0.5f) with { PitchSpread = 0 },
    ];

    static Syllable[] Chatter(int seed, float pace)
    {
        var chance = new Random(seed);
        float Pitch() => 0.85f + 0.45f * chance.NextSingle();
        return [.. Enumerable.Range(0, (int)(0.9f / pace)).Select(i => new Syllable(i * pace, pace * 0.8f, Pitch(), Pitch()))];
    }

    static Take Mouth(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.8f, 0.02f).Warm(2).Below(from * 5);

    static Take Reed(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1, 0.012f).Warm(2.5f).Below(2600);

    static Take Say(Syllable[] tune, float pitch, Func<float, float, float, Take> throat) =>
        tune.Aggregate(new Take(0), (said, next) => said.With(throat(next.Seconds, pitch * next.From, pitch * next.To).Swell(0.012f, next.Seconds * 0.35f), next.At));
}
