using static Brondelix.Content.Sounding.Moves;

namespace Brondelix.Content.Sounding;

/// She talks through pressed lips, with full cheeks.
sealed class PoppyVoice() : CreatureVoice("poppy", pitch: 240)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.6f, 0.05f).Quiver(28, 0.6f).Warm(2).Below(1500);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("PoppyFizz", 1, seed => Steps.Scatter(seed, 2, 90, grain => Take.Noise(0.02f, grain).Band(3000, 6500).Ring(0.015f))
            .With(Take.Noise(2, seed).Band(3800, 6400, 1.5f).Swell(1.7f, 0.03f), 0, 0.5f))
            .On("Poppy_Fizz").At(0.3f),
        new Effect("PoppySwell", 3, seed => Take.Tone(0.16f, 190 + 40 * (seed % 3), 420 + 70 * (seed % 3), 0.5f).Warm(3).Swell(0.03f, 0.05f)
            .With(Rush(seed, 0.14f, 500, 1700), 0, 0.5f))
            .On("Poppy_Swell").At(0.45f),
        new Effect("PoppyBang", 2, seed => Material.Skin.Strike(58, seed, 1.4f, 2.2f, bend: 1.4f)
            .With(Take.Noise(0.5f, seed).Band(900, 160, 0.7f).Ring(0.4f), 0, 1.2f)
            .With(Steps.Scatter(seed, 0.7f, 40, grain => Material.Clay.Strike(2200, grain, 0.6f, 0.2f)), 0.12f, 0.35f)).On("Poppy_Bang").At(0.8f),
        new Effect("PoppySigh", 1, seed => Take.Noise(0.45f, seed).Band(5200, 1500, 2).Swell(0.01f, 0.35f)).On("Poppy_Sigh").At(0.2f),
        new Effect("PoppySniff", 1, seed => Take.Noise(0.12f, seed).Band(1200, 2600, 3).Swell(0.08f, 0.02f)
            .With(Take.Noise(0.12f, seed + 1).Band(1300, 2800, 3).Swell(0.08f, 0.02f), 0.19f))
            .On("Poppy_Sniff").At(0.2f),
        new Effect("PoppyPuff", 2, seed => Take.Noise(0.2f, seed).Band(1800, 500, 2).Swell(0.02f, 0.14f)).On("Poppy_Puff").At(0.3f),
    ];
}
