namespace Brondelix.Content.Sounding;

/// Long Fingers' voice: he hums while he tidies up.
sealed class LongFingersVoice() : CreatureVoice("thief", pitch: 210)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.7f, 0.04f).Saturate(2).BandPass(from * 3, to * 4, 1.1f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("FingersSnip", 2, seed => Material.Tine.Strike(1500, seed, 0.8f, 0.15f)
            .Mix(Material.Tine.Strike(1900, seed + 2, 0.8f, 0.12f), 0.05f))
            .On("Fingers_Snip").WithVolume(0.35f),
        new Effect("FingersSnap", 2, seed => Material.Wood.Strike(170, seed, 1.3f, 1.4f).Mix(Material.Tine.Strike(900, seed, 1, 0.2f), 0, 0.6f))
            .On("Fingers_Snap").WithVolume(0.6f),
        new Effect("FingersCreak", 1, seed => Take.Tone(0.3f, 190, 260, 1, 0.02f).Tremolo(34, 0.8f).BandPass(600, 900, 1.4f).FadeInOut(0.05f, 0.12f))
            .On("Fingers_Creak").WithVolume(0.3f),
        new Effect("FingersLash", 2, seed => Take.Noise(0.25f, seed).BandPass(500, 1800, 1.1f).FadeInOut(0.08f, 0.12f)).On("Fingers_Lash").WithVolume(0.4f),
    ];
}
