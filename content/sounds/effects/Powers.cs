using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// Sounds of the heroes' powers: little Raskos pop out and away, a hero hums, and cross creatures freeze and thaw.
sealed class Powers : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("AvatarOut", 4, seed => Material.Wood.Strike(520 + 70 * seed, seed, 0.8f)
            .Mix(Take.Tone(0.1f, 420 + 60 * seed, 900, 0.3f).FadeInOut(0.01f, 0.06f), 0, 0.5f))
            .On("Avatar_Out").WithVolume(0.35f),
        new Effect("AvatarGone", 3, seed => Leaves(seed, 0.18f, 7).Mix(Take.Tone(0.07f, 700, 320, 0.2f).FadeInOut(0.005f, 0.05f), 0, 0.5f))
            .On("Avatar_Gone").WithVolume(0.25f),
        new Effect("Hum", 1, _ => Hummed(294, 0.4f).Mix(Hummed(370, 0.4f), 0.3f).Mix(Hummed(440, 1.1f), 0.6f).Reverb(0.8f)).On("Power_Hum").WithVolume(0.45f),
        new Effect("Freeze", 1, _ => Notes.Run(Material.Glass, "E7 B6 G6", 0.035f, 0.4f)).On("Power_Freeze").WithVolume(0.35f),
        new Effect("Thaw", 2, seed => Material.Glass.Strike(2100, seed, 1, 0.2f).Mix(MovementSounds.Rush(seed, 0.15f, 5000, 2500), 0, 0.6f)).On("Power_Thaw").WithVolume(0.35f),
    ];

    static Take Hummed(float pitch, float seconds) => Take.Tone(seconds, pitch, pitch, 0.35f, 0.012f).LowPass(900).FadeInOut(0.08f, 0.2f);
}
