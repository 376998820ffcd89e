namespace Brondelix.Content.Sounding;

/// A baritone who has swallowed a reed. Below him march 99 boots, and something bare.
sealed class CentipedeVoice() : CreatureVoice("centipede", pitch: 96)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(1.2f * seconds, from, to, 1).Warm(4).Quiver(26, 0.35f)
        .Below(1900).With(Take.Tone(1.2f * seconds, from * 2, to * 2, 0.4f).Warm(3).Below(2400), 0.01f, 0.4f).Room();

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("March", 3, seed => Enumerable.Range(0, 5)
            .Aggregate(new Take(0), (steps, i) => steps.With(Steps.Thump(seed + i, 90 + 22 * ((seed + i) % 3), 0.12f), 0.11f * i, 0.7f)))
            .On("Centipede_March").At(0.3f),
        new Effect("Snap", 2, seed => Material.Wood.Strike(210, seed, 1.3f, 0.5f).With(Material.Wood.Strike(260, seed + 1), 0.03f)
            .With(Steps.Thump(seed, 62, 0.3f), 0.02f))
            .On("Centipede_Snap").At(0.6f),
        new Effect("Stamp", 2, seed => Steps.Thump(seed, 46, 0.5f).With(Steps.Thump(seed + 1, 58, 0.3f), 0.03f)
            .With(Material.Wood.Strike(120, seed), 0.01f, 0.5f))
            .On("Centipede_Stamp").At(0.75f),
        new Effect("Whistle", 1,
            _ => Voices.Say([new(0, 0.3f, 1, 1.5f), new(0.34f, 0.5f, 1.5f, 1.1f)], 1300,
                (seconds, from, to) => Take.Tone(seconds, from, to, 0.15f, 0.01f).Swell(0.03f, 0.1f)))
            .On("Centipede_Whistle").At(0.4f),
        new Effect("Clap", 2, seed => Material.Wood.Strike(330, seed, 0.8f).With(Material.Wood.Strike(300, seed + 3, 0.8f), 0.14f))
            .On("Centipede_Clap").At(0.4f),
        new Effect("Lash", 2, seed => Moves.Rush(seed, 0.25f, 300, 1500)).On("Centipede_Lash").At(0.6f),
        new Effect("Tangle", 1, seed => Voices.Say([new(0, 0.16f, 1.9f, 1.3f), new(0.2f, 0.3f, 1.5f, 0.8f)], 96, Throat)).On("Centipede_Hurt").At(0.5f),
        new Effect("Leaves", 3, seed => Steps.Leaves(seed, 0.3f, 30)).On("Centipede_Leaves").At(0.5f),
    ];
}
