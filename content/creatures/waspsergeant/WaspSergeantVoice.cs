/*
 * Makes the wasp sergeant's sounds: Throat shapes his calls from a tone, and Noises gives recipes
 * that turn a seed into a take, each tied by On to a sound name.
 */
using static Brondelix.Content.Sounding.MovementSounds;

namespace Brondelix.Content.Sounding;

/// All he can say is a rolled r.
sealed class WaspSergeantVoice() : CreatureVoice("wasp-sergeant", pitch: 200)
{
    /// <summary>
    /// The fast tremolo chops the tone into the roll. The filters come after Saturate, so that they
    /// also trim the overtones it adds.
    /// </summary>
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1, 0.02f).Saturate(4).Tremolo(31, 0.75f).HighPass(300)
        .LowPass(3000);

    /// <summary>
    /// The seed varies a recipe: the tine in the swish is struck at 1900 for seed 0 and at 2080 for
    /// seed 3.
    /// </summary>
    public override IEnumerable<Effect> Noises =>
    [
        new Effect("SergeantSwish", 4, seed => Rush(seed, 0.1f, 3000, 6800)
            .Mix(Material.Tine.Strike(1900 + seed * 60, seed, 0.3f, 0.12f), 0.03f, 0.2f))
            .On("Sergeant_Swish").WithVolume(0.25f),
        new Effect("SergeantSneeze", 1, seed => Take.Noise(0.16f, seed).BandPass(2600, 1200, 1.5f).FadeInOut(0.01f, 0.1f)
            .Mix(Take.Tone(0.2f, 420, 240, 0.8f).Saturate(3).FadeInOut(0.01f, 0.12f), 0, 0.8f))
            .On("Sergeant_Sneeze").WithVolume(0.35f),
        new Effect("SergeantPant", 1, seed => Take.Noise(0.2f, seed).BandPass(900, 1700, 2.5f).FadeInOut(0.1f, 0.08f)
            .Mix(Take.Noise(0.2f, seed + 3).BandPass(800, 1500, 2.5f).FadeInOut(0.1f, 0.08f), 0.32f))
            .On("Sergeant_Pant").WithVolume(0.25f),
    ];
}
