using static Brondelix.Content.Sounding.MovementSounds;
using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// What heroes and creatures say, and the signals of a fight.
sealed class Voices : SoundBook
{
    /// A syllable: its start and length in seconds, and the pitches between which it glides, as multiples of the voice's own.
    public record Syllable(float At, float Seconds, float StartPitchFactor, float EndPitchFactor);

    /// The characters who talk in dialogs: their pitch in Hz, and the seconds from one syllable to the next.
    static readonly (string name, float pitch, float pace)[] talkers =
        [(Speakers.Quince, 390, 0.1f), (Speakers.Mash, 140, 0.06f), (Speakers.Snail, 430, 0.05f), (Speakers.Worm, 260, 0.07f), ("Rasko", 300, 0.08f),
            ("Yestin", 470, 0.12f), ("Borrak", 115, 0.15f), ("Pellwin", 165, 0.13f)];

    public override IEnumerable<Effect> Effects =>
    [
        .. talkers.Select(each => new Effect(each.name + "Talks", 3, seed => Say(Chatter(seed, each.pace), each.pitch, MouthTone))
            .On(Speakers.VoiceOf(each.name)).Everywhere(0.45f) with { StopEvents = [Speakers.StopVoicesEvent] }),
        new Effect("Burrow", 2, seed => Thump(seed, 84, 0.5f).Mix(Take.Tone(0.09f, 240, 720).FadeInOut(0.005f, 0.04f), 0.03f, 0.6f)
            .Mix(Leaves(seed, 0.4f, 22), 0.08f, 0.6f))
            .On("Foe_Burrow").WithVolume(0.5f),
        new Effect("Scrape", 2, seed => Take.Noise(0.13f, seed).BandPass(2400, 900, 1.2f).Tremolo(60, 0.6f).FadeInOut(0.02f, 0.06f)).On("Foe_Scrape").WithVolume(0.4f),
        .. Enumerable.Range(1, 3)
        .Select(wave =>
            new Effect("Wave" + wave, 1, _ =>
                Say([new(0, 0.14f, 1, 1), new(0.18f, 0.4f, 1 + wave / 4f, 1 + wave / 4f)], Notes.Pitch("D3"), Reed).Reverb())
            .On("StartWave" + wave).WithVolume(0.5f) with { PitchSpread = 0 }),
        new Effect("WavesEnd", 1,
            _ => Say([new(0, 0.12f, 1, 1), new(0.14f, 0.12f, 1.25f, 1.25f), new(0.28f, 0.12f, 1.5f, 1.5f),
                new(0.42f, 0.6f, 2, 2)], Notes.Pitch("D4"), Reed)
            .Reverb())
            .On("EndWaves").WithVolume(0.5f) with { PitchSpread = 0 },
    ];

    static Syllable[] Chatter(int seed, float pace)
    {
        var chance = new Random(seed);
        float Pitch() => 0.85f + 0.45f * chance.NextSingle();
        return [.. Enumerable.Range(0, (int)(0.9f / pace)).Select(i => new Syllable(i * pace, pace * 0.8f, Pitch(), Pitch()))];
    }

    static Take MouthTone(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.8f, 0.02f).Saturate(2).LowPass(from * 5);

    public static Take Reed(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1, 0.012f).Saturate(2.5f).LowPass(2600);

    public static Take Say(Syllable[] tune, float pitch, Func<float, float, float, Take> throat) =>
        tune.Aggregate(new Take(0),
            (said, next) => said.Mix(throat(next.Seconds, pitch * next.StartPitchFactor, pitch * next.EndPitchFactor).FadeInOut(0.012f, next.Seconds * 0.35f), next.At));
}
