/*
 * Makes the winged beetle's calls and the two sounds of his horn, whose names in On must match
 * those that his Joke and Stuck clips call.
 */
namespace Brondelix.Content.Sounding;

/// A tenor among beetles, and he knows it.
sealed class WingedBeetleVoice() : CreatureVoice("winged-beetle", pitch: 175)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.8f, 0.05f).Saturate(3).Tremolo(9, 0.35f).LowPass(1900);

    /// <summary>
    /// The grain picks one of four pitches for each knock on wood: grain 6 gives 6 % 4 * 60 = 120,
    /// and so 820.
    /// </summary>
    public override IEnumerable<Effect> Noises =>
    [
        new Effect("GimletTurn", 1, seed => Footsteps.Scatter(seed, 0.55f, 16, grain => Material.Wood.Strike(700 + grain % 4 * 60, grain, 0.4f, 0.2f))
            .Mix(Take.Tone(0.55f, 320, 420, 0.8f).Tremolo(16, 0.7f).FadeInOut(0.1f, 0.1f), 0, 0.4f))
            .On("Gimlet_Turn").WithVolume(0.25f),
        new Effect("GimletOut", 1, seed => Material.Skin.Strike(420, seed, 0.8f, 0.3f, bend: -0.5f)
            .Mix(Material.Wood.Strike(900, seed, 0.5f, 0.3f), 0, 0.5f))
            .On("Gimlet_Out").WithVolume(0.4f),
    ];
}
