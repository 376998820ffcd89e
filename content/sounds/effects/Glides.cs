using static Brondelix.Content.Sounding.MovementSounds;

namespace Brondelix.Content.Sounding;

/// Heroes glide: something catches the air, and the wind goes by for as long as it carries them.
/// Rasko's scarf flutters, Yestin's fan whispers, Borrak's cheeks leak, Pellwin's cloak billows.
sealed class Glides : SoundBook
{
    public const string Stop = "PC_Glide_Stop";

    const float Seconds = 2.25f;             // 2 seconds for a loop, and 0.25 to fade its end into its beginning. A tremolo must fit into the 2 seconds a whole number of times, or the loop has a seam

    public static string StartOf(string hero) => $"PC_{hero}_Glide";

    public override IEnumerable<Effect> Effects =>
    [
        .. Glide("Rasko", seed => Flap(seed, 1500, 0.09f), seed => Wind(seed, 900).Mix(Cloth(seed, 1900, 17), 0, 0.9f)),
        .. Glide("Yestin", seed => Things.Paper(seed, 0.16f), seed => Wind(seed, 1700).Mix(Cloth(seed, 4800, 31), 0, 0.35f)
            .Mix(Take.Noise(Seconds, seed + 2).BandPass(2349, 2349, 30), 0, 1.5f)),
        .. Glide("Borrak", seed => Rush(seed, 0.14f, 300, 900).Mix(Material.Skin.Strike(147, seed, 0.5f, 0.4f, -0.3f), 0.1f, 0.3f),
            seed => Wind(seed, 480).Mix(Take.Tone(Seconds, 110, 110, 1).Saturate(3).Tremolo(23, 0.8f).Tremolo(1.5f, 0.5f).BandPass(500, 500), 0, 0.12f)),
        .. Glide("Pellwin", seed => Flap(seed, 520, 0.2f), seed => Wind(seed, 650).Mix(Cloth(seed, 420, 5.5f), 0, 2)
            .Mix(Take.Noise(Seconds, seed + 2).BandPass(587, 587, 25), 0, 2)),
    ];

    static Effect[] Glide(string hero, Func<int, Take> opens, Func<int, Take> carries) =>
    [
        new Effect(hero + "GlideOpens", 2, opens).On(StartOf(hero)).WithVolume(0.3f),
        new Effect(hero + "Glide", 1, seed => carries(seed).Loop()).Between(StartOf(hero), Stop, 0.2f).WithVolume(0.2f),
    ];

    static Take Wind(int seed, float pitch) => Take.Noise(Seconds, seed).BandPass(pitch, pitch, 1.2f).Tremolo(0.5f, 0.3f);

    // Cloth that flaps `beats` times a second, by turns louder and softer.
    static Take Cloth(int seed, float pitch, float beats) => Take.Noise(Seconds, seed + 1).BandPass(pitch, pitch, 0.9f).Tremolo(beats, 1).Tremolo(beats, 1)
        .Tremolo(1.5f, 0.45f);

    static Take Flap(int seed, float pitch, float seconds) =>
        Rush(seed, seconds, pitch * 0.5f, pitch).Mix(Take.Noise(0.12f, seed + 1).BandPass(pitch, pitch * 0.4f, 0.8f).Decay(0.12f), seconds * 0.7f, 2);
}
