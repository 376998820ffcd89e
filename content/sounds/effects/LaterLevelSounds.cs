using static Brondelix.Content.Sounding.MovementSounds;
using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// The sounds of things in the embers, the glasshouse and the roots.
sealed class LaterLevelSounds : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("ClayFreeze", 2, seed => Notes.Run(Material.Glass, seed == 1 ? "E7 B6 G6" : "D7 A6 F#6", 0.05f, 0.5f)
            .Mix(Take.Noise(0.5f, seed).BandPass(6500, 2400, 1.6f).FadeInOut(0.02f, 0.4f), 0, 0.5f))
            .On("Clay_Freeze").WithVolume(0.45f),
        new Effect("ClayBreak", 3, seed => Scatter(seed, 0.45f, 18, grain => Material.Glass.Strike(900 + grain % 9 * 210, grain, 0.8f, 0.14f))
            .Mix(Material.Clay.Strike(210, seed, 1.2f, 1.4f)).Mix(Thump(seed, 70, 0.2f), 0, 0.8f))
            .On("Clay_Break").WithVolume(0.6f),
        new Effect("IceThaw", 2, seed => Scatter(seed, 0.35f, 8, grain => Material.Glass.Strike(1500 + grain % 7 * 300, grain, 0.6f, 0.1f)))
            .On("Ice_Thaw").WithVolume(0.35f),
        new Effect("MintWave", 2, seed => Rush(seed, 0.4f, 500, 3800)
            .Mix(Notes.Run(Material.Glass, seed == 1 ? "B6 E7 G7" : "A6 D7 F#7", 0.06f, 0.5f), 0.08f, 0.4f))
            .On("Mint_Wave").WithVolume(0.5f),
        new Effect("DrawerRun", 1, seed => Take.Noise(0.5f, seed).BandPass(260, 420, 1.2f).Tremolo(24, 0.6f).FadeInOut(0.02f, 0.15f)).On("Drawer_Run").WithVolume(0.4f),
        new Effect("DrawerStop", 2, seed => Material.Wood.Strike(170, seed, 1, 0.9f).Mix(Material.Wood.Strike(310, seed + 1), 0.05f, 0.5f))
            .On("Drawer_Stop").WithVolume(0.45f),
        new Effect("TubeSwallow", 2, seed => Take.Tone(0.25f, 180, 620, 0.4f, 0.05f).FadeInOut(0.02f, 0.05f)
            .Mix(Rush(seed, 0.5f, 400, 2600), 0.12f, 0.9f))
            .On("Tube_Swallow").WithVolume(0.55f),
        new Effect("TubeSpit", 2, seed => Material.Skin.Strike(260, seed, 1, 0.6f).Mix(Take.Tone(0.18f, 700, 260, 0.3f, 0.03f), 0, 0.7f))
            .On("Tube_Spit").WithVolume(0.55f),
        new Effect("CarpThrow", 2, seed => Rush(seed, 0.5f, 1800, 500).Mix(Take.Tone(0.25f, 140, 420, 0.5f, 0.04f).FadeInOut(0.02f, 0.1f), 0.05f, 0.8f)
            .Mix(Rush(seed + 3, 0.4f, 3200, 900), 0.1f, 0.5f))
            .On("Carp_Throw").WithVolume(0.5f),
        new Effect("StamperHit", 2, seed => Thump(seed, 76, 0.15f).Mix(Material.Wood.Strike(150, seed, 1.1f, 1.2f), 0, 0.8f)
            .Mix(Material.Skin.Strike(320, seed), 0.02f, 0.4f))
            .On("Stamper_Hit").WithVolume(0.5f),
        new Effect("BinBurp", 2, seed => Take.Tone(0.5f, 150 - 20 * seed, 64, 0.5f).Tremolo(26, 0.7f).FadeInOut(0.05f, 0.2f).Reverb(0.5f, 0.3f)
            .Mix(Material.Skin.Strike(120, seed), 0, 0.4f))
            .On("Bin_Burp").WithVolume(0.5f),
        new Effect("MoonTurn", 2, seed => Rush(seed, 0.7f, 300, 1600)
            .Mix(Notes.Run(Material.Glass, seed == 1 ? "D5 A5" : "A5 D5", 0.3f, 0.6f), 0.1f, 0.3f))
            .On("Moon_Turn").Everywhere(0.35f),
        new Effect("PostStamp", 2, seed => Thump(seed, 110, 0.1f).Mix(Material.Wood.Strike(240, seed, 1, 0.5f))).On("Post_Stamp").WithVolume(0.6f),
    ];
}
