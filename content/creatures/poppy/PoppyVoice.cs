using static Brondelix.Content.Sounding.MovementSounds;

namespace Brondelix.Content.Sounding;

/// It talks through pressed lips, with full cheeks.
sealed class PoppyVoice() : CreatureVoice("poppy", pitch: 240)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.6f, 0.05f).Tremolo(28, 0.6f).Saturate(2).LowPass(1500);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("PoppyFizz", 1, seed => Footsteps.Scatter(seed, 2, 90, grain => Take.Noise(0.02f, grain).BandPass(3000, 6500).Decay(0.015f))
            .Mix(Take.Noise(2, seed).BandPass(3800, 6400, 1.5f).FadeInOut(1.7f, 0.03f), 0, 0.5f))
            .On("Poppy_Fizz").WithVolume(0.3f),
        new Effect("PoppySwell", 3, seed => Take.Tone(0.16f, 190 + 40 * (seed % 3), 420 + 70 * (seed % 3), 0.5f).Saturate(3).FadeInOut(0.03f, 0.05f)
            .Mix(Rush(seed, 0.14f, 500, 1700), 0, 0.5f))
            .On("Poppy_Swell").WithVolume(0.45f),
        new Effect("PoppyBang", 2, seed => Material.Skin.Strike(58, seed, 1.4f, 2.2f, bend: 1.4f)
            .Mix(Take.Noise(0.5f, seed).BandPass(900, 160, 0.7f).Decay(0.4f), 0, 1.2f)
            .Mix(Footsteps.Scatter(seed, 0.7f, 40, grain => Material.Clay.Strike(2200, grain, 0.6f, 0.2f)), 0.12f, 0.35f)).On("Poppy_Bang").WithVolume(0.8f),
        new Effect("PoppySigh", 1, seed => Take.Noise(0.45f, seed).BandPass(5200, 1500, 2).FadeInOut(0.01f, 0.35f)).On("Poppy_Sigh").WithVolume(0.2f),
        new Effect("PoppySniff", 1, seed => Take.Noise(0.12f, seed).BandPass(1200, 2600, 3).FadeInOut(0.08f, 0.02f)
            .Mix(Take.Noise(0.12f, seed + 1).BandPass(1300, 2800, 3).FadeInOut(0.08f, 0.02f), 0.19f))
            .On("Poppy_Sniff").WithVolume(0.2f),
        new Effect("PoppyPuff", 2, seed => Take.Noise(0.2f, seed).BandPass(1800, 500, 2).FadeInOut(0.02f, 0.14f)).On("Poppy_Puff").WithVolume(0.3f),
    ];
}
