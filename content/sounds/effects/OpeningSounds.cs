using static Brondelix.Content.Sounding.MovementSounds;

namespace Brondelix.Content.Sounding;

/// The sounds of the opening, the short story before the first level.
sealed class OpeningSounds : SoundBook
{
    const string ClinkNotes = "E7 D7 B6 A6 F#6 E6 D6 B5 A5 F#5";

    /// Names of the events for lights that go out. Each event has a lower note than the one before.
    public static readonly string[] LightsOut = [.. ClinkNotes.Split(' ').Select(note => "Opening_Light_" + note)];

    public override IEnumerable<Effect> Effects =>
    [
        .. ClinkNotes.Split(' ')
        .Select((note, i) =>
            new Effect("OpeningLight" + note, 1, seed =>
                Notes.Run(Material.Glass, note, 0, 0.3f).Mix(Rush(seed + i, 0.25f, 900, 3200), 0, 0.5f).Reverb())
            .On("Opening_Light_" + note).Everywhere(0.4f)),
        new Effect("OpeningCork", 1, seed => Take.Tone(0.07f, 300, 900, 0.3f).FadeInOut(0.002f, 0.05f)
            .Mix(Material.Wood.Strike(420, seed, 1, 0.5f), 0.05f).Reverb(0.5f))
            .On("Opening_Cork").Everywhere(0.9f),
        new Effect("OpeningWings", 1, seed => Enumerable.Range(0, 5)
            .Aggregate(new Take(0.1f), (all, i) => all.Mix(Rush(seed + i, 0.2f, 350, 1100), i * 0.24f, 1 - 0.15f * i)))
            .On("Opening_Wings").Everywhere(0.5f),
        new Effect("OpeningPaper", 1, seed => Things.Paper(seed, 0.5f).Mix(Things.Paper(seed + 1, 0.5f), 0.4f, 0.8f)
            .Mix(Things.Paper(seed + 2, 0.5f), 0.8f, 0.6f))
            .On("Opening_Paper").Everywhere(0.4f),
        new Effect("OpeningSplash", 1, seed => Rush(seed, 0.35f, 2600, 500).Mix(Take.Tone(0.14f, 190, 620, 0.2f).FadeInOut(0.01f, 0.08f), 0.09f, 0.9f)
            .Mix(Take.Tone(0.09f, 320, 840, 0.2f).FadeInOut(0.01f, 0.05f), 0.24f, 0.6f))
            .On("Opening_Splash").Everywhere(0.7f),
        new Effect("OpeningSpoon", 1, seed => Notes.Run(Material.Tine, "A6 A6 A6 A6 A6", 0.11f, 0.6f, 0.6f, seed)
            .Mix(Rush(seed, 0.4f, 500, 3000), 0, 0.8f))
            .On("Opening_Spoon").Everywhere(0.5f),
    ];
}
