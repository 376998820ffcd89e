using static Brondelix.Content.Sounding.MovementSounds;
using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// The sounds of things that lie, roll and grow in a level.
sealed class Things : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("Coin", 3, seed => Notes.Run(Material.Glass, seed == 1 ? "A6 D7" : seed == 2 ? "B6 E7" : "A6 E7", 0.05f, 0.35f, 0.6f))
            .On("Coin_Pick").WithVolume(0.38f),
        new Effect("Life", 1, seed => Take.Tone(0.3f, 330, 660, 0.15f, 0.02f).FadeInOut(0.05f, 0.15f)
            .Mix(Notes.Run(Material.MarimbaBar, "E5 A5", 0.1f, 0.6f), 0.1f).Reverb())
            .On("Life_Pick").WithVolume(0.6f),
        new Effect("Crate", 3, seed => Scatter(seed, 0.3f, 11, grain => Material.Wood.Strike(180 + grain % 8 * 55, grain, 1.2f, 0.9f))
            .Mix(Thump(seed, 120, 0.1f), 0, 0.8f))
            .On("Crate_Break").WithVolume(0.65f),
        new Effect("CrateLand", 3, seed => Material.Wood.Strike(150 + 12 * seed, seed, 1, 0.9f).Mix(Thump(seed, 90, 0.2f), 0, 0.8f)).On("Crate_Land").WithVolume(0.5f),
        new Effect("AppleLand", 3, seed => Material.Skin.Strike(170 + 15 * seed, seed).Mix(Leaves(seed, 0.1f, 4), 0.01f, 0.3f)).On("Apple_Land").WithVolume(0.45f),
        new Effect("CupClink", 2, seed => Material.Glass.Strike(1760, seed, 1, 0.3f).Mix(Material.Glass.Strike(2090, seed + 1, 1, 0.3f), 0.05f, 0.8f)
            .Mix(Material.Glass.Strike(1870, seed + 2, 1, 0.3f), 0.11f, 0.7f))
            .On("Cup_Clink").WithVolume(0.4f),
        new Effect("ThingStruck", 3, seed => Material.Wood.Strike(440, seed, 1, 0.4f).Mix(Material.Skin.Strike(220, seed), 0, 0.8f))
            .On("Thing_Struck").WithVolume(0.5f),
        new Effect("ToolTake", 1, seed => Notes.Run(Material.Bamboo, "D5 A5", 0.07f).Mix(Leaves(seed, 0.2f, 8), 0, 0.4f)).On("Tool_Take").WithVolume(0.5f),
        new Effect("FanWave", 2, seed => Rush(seed, 0.3f, 300, 1500).Mix(Rush(seed + 7, 0.36f, 350, 1900), 0.26f)
            .Mix(Leaves(seed, 0.5f, 22), 0.1f, 0.4f))
            .On("Fan_Wave").WithVolume(0.5f),
        new Effect("FlytrapSnap", 2, seed => Rush(seed, 0.08f, 900, 3000).Mix(Material.Bamboo.Strike(240, seed), 0.06f)
            .Mix(Thump(seed, 110, 0.3f), 0.06f, 0.7f))
            .On("Flytrap_Snap").WithVolume(0.6f),
        new Effect("TreeShake", 1, seed => Leaves(seed, 0.9f, 70).Mix(Notes.Run(Material.MarimbaBar, "D5 F#5 A5", 0.08f, 0.5f), 0.05f, 0.7f))
            .On("Tree_Shake").WithVolume(0.6f),
        new Effect("TreeWake", 1, seed =>
            Notes.Run(Material.Glass, "D5 G5 A5 B5 D6 E6 G6", 0.13f, 0.9f).Mix(Leaves(seed, 1.2f, 50), 0.2f, 0.4f).Reverb(1))
            .On("Tree_Wake").Everywhere(0.5f),
        new Effect("TreeCrown", 1, seed => Notes.Run(Material.MarimbaBar, "G4 B4 D5 G5 A5 B5 D6 G6", 0.16f, 1.2f)
            .Mix(Notes.Run(Material.Glass, "G5 D6 G6 B6 D7", 0.3f, 1.6f), 1.2f).Mix(Leaves(seed, 2.4f, 140), 0.1f, 0.5f).Reverb(1))
            .On("Tree_Crown").Everywhere(0.7f),
        new Effect("Bluebell", 1, _ => Notes.Run(Material.Glass, "B5 G6 B5 G6", 0.22f, 0.8f).Reverb()).On("Bluebell_Ring").Everywhere(0.5f),
        new Effect("DewBurst", 1, _ => Take.Tone(0.3f, 260, 1200, 0.1f, 0.02f).FadeInOut(0.2f, 0.05f)
            .Mix(Notes.Run(Material.Tine, "G5 B5 D6 G6", 0.06f, 0.6f), 0.3f).Reverb())
            .On("Dew_Burst").Everywhere(0.6f),
        new Effect("Pot", 3, seed => Scatter(seed, 0.4f, 16, grain => Material.Glass.Strike(1300 + grain % 9 * 280, grain, 0.9f, 0.12f))
            .Mix(Material.Stone.Strike(640, seed, 1, 1.5f)))
            .On("Pot_Break").WithVolume(0.55f),
        new Effect("Lever", 2, seed => Material.Wood.Strike(290, seed, 1, 0.5f).Mix(Material.Wood.Strike(390, seed + 1, 1.1f, 0.6f), 0.11f, 1.1f))
            .On("Lever_Switch").WithVolume(0.5f),
        new Effect("Spring", 3, seed => Take.Tone(0.4f, 130, 720, 0.7f, 0.06f).Tremolo(33, 0.5f).FadeInOut(0.005f, 0.3f)
            .Mix(Material.Skin.Strike(140, seed), 0, 0.8f))
            .On("Spring_Bounce").WithVolume(0.5f),
        new Effect("TwigCreak", 3, seed => Creak(seed, 0.55f, 520).Mix(Material.Bamboo.Strike(700, seed, 1.2f, 0.4f))).On("Twig_Creak").WithVolume(0.55f),
        new Effect("TwigBreak", 3, seed => Scatter(seed, 0.22f, 9, grain => Material.Bamboo.Strike(420 + grain % 7 * 120, grain, 1.2f, 0.5f))
            .Mix(Leaves(seed, 0.4f, 14), 0.03f, 0.5f))
            .On("Twig_Break").WithVolume(0.55f),
        new Effect("GrowAgain", 2, seed => Notes.Run(Material.Bamboo, "A4 D5 F#5", 0.06f).Mix(Leaves(seed, 0.35f, 14), 0, 0.4f)).On("Grow_Again").WithVolume(0.35f),
        new Effect("RopeCreak", 3, seed => Creak(seed, 0.7f, 300)).On("Rope_Creak").WithVolume(0.25f),
        new Effect("BoughTip", 1, seed => Creak(seed, 1.6f, 210).Loop()).Between("Bough_Tip", "Bough_Rest", 0.2f).WithVolume(0.35f),
        new Effect("BoughStop", 2, seed => Material.Wood.Strike(120, seed, 0.8f, 1.4f).Mix(Leaves(seed, 0.5f, 20), 0.02f, 0.5f)).On("Bough_Stop").WithVolume(0.5f),
        new Effect("SaddleLit", 1, seed => Notes.Run(Material.MarimbaBar, "D5 A5 D6", 0.06f, 0.5f).Mix(Leaves(seed, 0.2f, 10), 0, 0.4f)).On("Saddle_Lit").WithVolume(0.5f),
        new Effect("SaddleTick", 2, seed => Material.Glass.Strike(seed == 1 ? 1180 : 1050, seed, 0.9f, 0.15f)).On("Saddle_Tick").WithVolume(0.6f),

        new Effect("BallRoll", 1, seed => Roll(seed, 150, 4.4f)).Loop().WithVolume(0.5f),
        new Effect("BallRub", 1, seed => Take.Noise(1.8f, seed).BandPass(1700, 1700, 1.6f).Tremolo(8.9f, 0.4f)
            .Mix(Scatter(seed, 1.7f, 40, grain => Material.Skin.Strike(300 + grain % 5 * 60, grain, 0.5f, 0.3f)), 0, 0.5f).Loop())
            .Loop().WithVolume(0.4f),
        new Effect("BallFall", 1, seed => Take.Noise(1.5f, seed).BandPass(620, 620, 1.4f).Tremolo(2, 0.3f).Loop()).Loop().WithVolume(0.4f),
        new Effect("Pulley", 1, seed => Roll(seed, 260, 4.4f)).Between("Pulley_Run", "Pulley_Stop", 0.2f).WithVolume(0.3f),

        new Effect("RockRollLeft", 1, seed => Roll(seed, 95, 5.1f)).Between("GPE_Rock_Huge_Roll_Start_A", "GPE_Rock_Huge_Roll_Stop_Lp", 0.25f).WithVolume(0.6f),
        new Effect("RockRollRight", 1, seed => Roll(seed + 40, 125, 6.4f).Mix(Take.Noise(2, seed).BandPass(2600, 2600, 3).Tremolo(13, 1), 0, 0.3f))
            .Between("GPE_Rock_Huge_Roll_Start_B", "GPE_Rock_Huge_Roll_Stop_Lp", 0.25f).WithVolume(0.6f),
        new Effect("RockStop", 2, seed => Thump(seed, 84, 0.4f).Mix(Material.Stone.Strike(260, seed, 0.5f, 1.5f), 0, 0.5f))
            .On("GPE_Rock_Huge_Roll_Stop_Lgt").WithVolume(0.5f),
        new Effect("RockStopHeavy", 2, seed => Thump(seed, 46, 0.2f).Mix(Roll(seed, 70, 9).Decay(0.8f), 0.02f, 0.7f))
            .On("GPE_Rock_Huge_Roll_Stop_Hvy").WithVolume(0.8f),
        new Effect("RockHit", 3, seed => Material.Stone.Strike(330, seed, 1, 2).Mix(Thump(seed, 100, 0.3f), 0, 0.8f)).On("GPE_Rock_Huge_Hit_Lgt").WithVolume(0.55f),
        new Effect("RockHitHeavy", 3, seed => Material.Stone.Strike(170, seed, 1.2f, 3).Mix(Thump(seed, 42, 0), 0, 1.6f)
            .Mix(Scatter(seed, 0.7f, 30, grain => Material.Stone.Strike(420 + grain % 9 * 110, grain, 0.5f)), 0.08f, 0.35f))
            .On("GPE_Rock_Huge_Hit_Hvy").WithVolume(0.9f),
        new Effect("ColumnRise", 1, seed => Take.Noise(1.3f, seed).BandPass(90, 420, 1.4f).Tremolo(11, 0.5f).FadeInOut(0.15f, 0.2f)
            .Mix(Material.Stone.Strike(210, seed, 1, 4), 1.15f, 0.8f))
            .On("GPE_LavaToStone_Column_MoveIn").WithVolume(0.7f),
        new Effect("ColumnSink", 1, seed => Take.Noise(1.1f, seed).BandPass(500, 80, 1.4f).Tremolo(8, 0.6f).FadeInOut(0.03f, 0.6f))
            .On("GPE_LavaToStone_Column_MoveOut").WithVolume(0.6f),
        new Effect("Beam", 1, seed => Take.Tone(1.45f, 233, 233, 1).Mix(Take.Tone(1.45f, 235.5f, 235.5f, 1)).Saturate(1.5f)
            .Mix(Take.Noise(1.45f, seed).BandPass(3400, 3400, 2), 0, 0.25f).Loop())
            .Between("GPE_Laser_Lp_Start", "GPE_Laser_Lp_Stop", 0.1f).WithVolume(0.3f),
    ];

    static Take Roll(int seed, float pitch, float turns) =>
        Take.Noise(2.25f, seed).BandPass(pitch, pitch, 1.1f).Tremolo(turns, 0.7f)
            .Mix(Take.Noise(2.25f, seed + 1).BandPass(pitch * 7, pitch * 7, 2).Tremolo(turns * 3, 0.9f), 0, 0.25f).Loop();

    /// Wood or rope under a load: many small slips.
    static Take Creak(int seed, float seconds, float pitch) =>
        Scatter(seed, seconds, (int)(seconds * 46), grain => Material.Wood.Strike(pitch * (1 + grain % 3 * 0.04f), grain, 0.7f, 0.2f));

    /// A sheet that is turned or unrolled.
    public static Take Paper(int seed, float seconds) =>
        Rush(seed, seconds, 2200, 6500)
            .Mix(Scatter(seed, seconds, (int)(seconds * 70), grain => Take.Noise(0.008f, grain).BandPass(5200, 3600, 1.5f).Decay(0.008f)), 0, 0.6f);
}
