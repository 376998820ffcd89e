namespace Brondelix.Content.Sounding;

/// A beaten hero's light grumbles, chimes ever higher while a friend stays, and wakes.
sealed class Souls : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("SoulGrumble", 3, seed => Mutter(230 + 25 * seed, 0.11f).Mix(Mutter(200 + 20 * seed, 0.09f), 0.15f)
            .Mix(Mutter(165, 0.22f), 0.28f))
            .On("Soul_Grumble").WithVolume(0.4f),
        new Effect("SoulNear", 1, _ => Notes.Run(Material.Glass, "G4 A4 B4 D5 E5 G5 A5 B5 D6 E6 G6 A6", 0.233f, 0.5f)
            .Reverb(0.6f)) { StopEvents = ["Soul_Left"], PitchSpread = 0 }.On("Soul_Near")
            .WithVolume(0.35f),
        new Effect("SoulRevived", 1, seed => Notes.Run(Material.MarimbaBar, "G5 B5 D6 G6", 0.05f, 0.9f).Mix(Material.Glass.Strike(1976, seed), 0.2f, 0.6f)
            .Reverb(0.8f))
            .On("Soul_Revived").Everywhere(0.55f),
    ];

    static Take Mutter(float pitch, float seconds) => Take.Tone(seconds, pitch, pitch * 0.85f, 0.7f).Tremolo(28, 0.6f).LowPass(1100).FadeInOut(0.015f, 0.04f);
}
