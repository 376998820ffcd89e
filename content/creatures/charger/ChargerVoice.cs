using static Brondelix.Content.Sounding.MovementSounds;

namespace Brondelix.Content.Sounding;

/// The Charger's deep voice, which sounds as if he had a cold, and the sounds of his snorts, hooves and sneezes.
sealed class ChargerVoice() : CreatureVoice("charger", pitch: 92)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 1.25f, from, to, 1, 0.05f).Saturate(7).Tremolo(24, 0.35f)
        .Mix(Take.Noise(seconds, 5).BandPass(from * 3, to * 3, 2), 0, 0.5f).LowPass(1700);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Snort", 2, seed => Rush(seed, 0.22f, 900, 300).Mix(Rush(seed + 7, 0.2f, 1100, 320), 0.24f, 0.8f)).On("Charger_Snort").WithVolume(0.5f),
        new Effect("Hoof", 3, seed => Material.Wood.Strike(120, seed, 0.8f, 0.2f)).On("Charger_Hoof").WithVolume(0.4f),
        new Effect("Thud", 1, seed => Material.Wood.Strike(70, seed, 1.6f, 0.5f).Mix(Material.Stone.Strike(240, seed), 0, 0.5f)).On("Charger_Thud").WithVolume(0.7f),
        new Effect("Sneeze", 1, seed => Rush(seed, 0.12f, 2600, 5200).Mix(Rush(seed + 3, 0.3f, 3600, 700), 0.12f, 1.4f)).On("Charger_Sneeze").WithVolume(0.35f),
    ];
}
