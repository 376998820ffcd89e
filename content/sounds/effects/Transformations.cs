using static Brondelix.Content.Sounding.MovementSounds;
using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// The sounds of heroes who turn into something else, with their voices: Borrak's is a low drum, Pellwin's a reed.
sealed class Transformations : SoundBook
{
    public const string Breath = "Change_Borrak", PumpkinAppears = "Change_Pumpkin", ShellBursts = "Change_Shell", PumpkinRolls = "PC_PowerUp01_On_Lp",
        PumpkinRests = "PC_PowerUp01_Off_Lp", PumpkinBounces = "Pumpkin_Bounces";
    public const string Knock = "Change_Pellwin", CatAppears = "Change_Cat", CloakComesHome = "Change_Cloak", CatStrike = "Cat_Stroke", HeroTurnsBack = "Change_Last";

    const float Borrak = 115, Pellwin = 165;                    // Hz; the pitch at which they talk

    public override IEnumerable<Effect> Effects =>
    [
        // Borrak takes a deep breath; then he bursts out as a pumpkin, and laughs
        new Effect("BorrakSwells", 1, seed => Rush(seed, 0.5f, 260, 1500)
            .Mix(Take.Tone(0.5f, 70, 260, 0.7f).Tremolo(24, 0.5f).FadeInOut(0.2f, 0.1f), 0, 0.5f).Mix(Leaves(seed, 0.3f, 18), 0.28f, 0.6f))
            .On(Breath).WithVolume(0.5f),
        new Effect("PumpkinOut", 1, seed => Thump(seed, 58, 0.2f).Mix(Material.Skin.Strike(73, seed, 1, 1.4f), 0, 1.2f).Mix(Leaves(seed, 0.5f, 30), 0, 0.7f)
            .Mix(Voices.Say([new(0, 0.11f, 1.1f, 1.3f), new(0.14f, 0.11f, 1.2f, 1.4f), new(0.28f, 0.2f, 1.3f, 1)], Borrak, Throat), 0.1f, 0.7f))
                .On(PumpkinAppears).WithVolume(0.7f),
        new Effect("PumpkinRolls", 1, seed => Take.Noise(1.8f, seed).BandPass(150, 150, 1.1f).Tremolo(2.2222f, 0.8f)
            .Mix(Take.Noise(1.8f, seed + 1).BandPass(900, 900, 0.8f).Tremolo(4.4444f, 0.9f), 0, 0.25f).Loop())
            .Between(PumpkinRolls, PumpkinRests, 0.2f).WithVolume(0.55f),
        new Effect("PumpkinBounces", 2, seed => Thump(seed, 64, 0.22f).Mix(Material.Skin.Strike(98 - 10 * seed, seed, 1, 0.7f), 0, 1.1f)
            .Mix(Leaves(seed, 0.25f, 14), 0.02f, 0.4f))
            .On(PumpkinBounces).WithVolume(0.6f),
        new Effect("ShellBursts", 1, seed => Material.Clay.Strike(150, seed, 1, 0.8f).Mix(Material.Wood.Strike(190, seed + 1, 1), 0.03f)
            .Mix(Thump(seed, 80, 0.4f))
            // and a burp
            .Mix(Take.Tone(0.26f, 92, 58, 1, 0.05f).Tremolo(27, 0.9f).Saturate(3).LowPass(700).FadeInOut(0.02f, 0.12f), 0.32f, 0.9f)).On(ShellBursts).WithVolume(0.65f),

        new Effect("StaffKnocks", 1, seed => Material.Wood.Strike(196, seed, 1)
            .Mix(Notes.Run(Material.Glass, "D5 A5 D6 E6", 0.09f, 0.5f), 0.1f, 0.6f).Mix(Rush(seed, 0.4f, 400, 1600), 0.15f, 0.4f).Reverb(0.5f))
            .On(Knock).WithVolume(0.6f),
        new Effect("CatOut", 1, seed => Rush(seed, 0.35f, 500, 4200).Mix(Notes.Run(Material.Tine, "A5 D6 A6", 0.03f, 0.5f), 0, 0.4f)
            .Mix(Voices.Say([new(0, 0.1f, 2, 3.2f), new(0.1f, 0.28f, 3.2f, 2.2f)], Pellwin, Voices.Reed), 0.08f, 0.5f)).On(CatAppears).WithVolume(0.55f),
        new Effect("CloakComesHome", 1, seed => Rush(seed, 0.4f, 3000, 500).Mix(Notes.Run(Material.Glass, "D6 A5 D5", 0.06f, 0.4f), 0.1f, 0.4f)
            .Mix(Voices.Say([new(0, 0.09f, 1.3f, 1.2f), new(0.12f, 0.14f, 1.1f, 0.9f)], Pellwin, Voices.Reed), 0.35f, 0.4f)).On(CloakComesHome).WithVolume(0.5f),
        new Effect("CatStrikes", 3, seed => Rush(seed, 0.16f, 5200, 1800)
            .Mix(Material.Glass.Strike(1175 + 150 * seed, seed, 0.8f, 0.25f), 0.02f, 0.35f))
            .On(CatStrike).WithVolume(0.45f),

        // a hero turns back into himself
        new Effect("LastDrop", 1, seed => Material.Glass.Strike(880, seed, 0.6f, 0.4f).Mix(Material.Glass.Strike(660, seed, 0.6f, 0.5f), 0.12f))
            .On(HeroTurnsBack).WithVolume(0.4f),
    ];

    static Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1, 0.05f).Tremolo(31, 0.8f).Saturate(3).LowPass(1100);
}
