using static Brondelix.Content.Sounding.Moves;
using static Brondelix.Content.Sounding.Steps;

namespace Brondelix.Content.Sounding;

/// Things that lie, roll and grow in a level.
sealed class Things : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("Coin", 3, seed => Notes.Run(Material.Glass, seed == 1 ? "A6 D7" : seed == 2 ? "B6 E7" : "A6 E7", 0.05f, 0.35f, 0.6f))
            .On("Coin_Pick").At(0.38f),
        new Effect("Life", 1, seed => Take.Tone(0.3f, 330, 660, 0.15f, 0.02f).Swell(0.05f, 0.15f)
            .With(Notes.Run(Material.Bar, "E5 A5", 0.1f, 0.6f), 0.1f).Room())
            .On("Life_Pick").At(0.6f),
        new Effect("Crack", 3, seed => Scatter(seed, 0.35f, 15, grain => Material.Stone.Strike(900 + grain % 7 * 190, grain, 1, 0.8f))
            .With(Take.Noise(0.05f, seed).Band(2500, 700).Ring(0.05f)))
            .On("Stone_Crack").At(0.5f),
        new Effect("Crate", 3, seed => Scatter(seed, 0.3f, 11, grain => Material.Wood.Strike(180 + grain % 8 * 55, grain, 1.2f, 0.9f))
            .With(Thump(seed, 120, 0.1f), 0, 0.8f))
            .On("Crate_Break").At(0.65f),
        new Effect("CrateLand", 3, seed => Material.Wood.Strike(150 + 12 * seed, seed, 1, 0.9f).With(Thump(seed, 90, 0.2f), 0, 0.8f)).On("Crate_Land").At(0.5f),
        new Effect("AppleLand", 3, seed => Material.Skin.Strike(170 + 15 * seed, seed).With(Leaves(seed, 0.1f, 4), 0.01f, 0.3f)).On("Apple_Land").At(0.45f),
        new Effect("CupClink", 2, seed => Material.Glass.Strike(1760, seed, 1, 0.3f).With(Material.Glass.Strike(2090, seed + 1, 1, 0.3f), 0.05f, 0.8f)
            .With(Material.Glass.Strike(1870, seed + 2, 1, 0.3f), 0.11f, 0.7f))
            .On("Cup_Clink").At(0.4f),
        new Effect("ThingStruck", 3, seed => Material.Wood.Strike(440, seed, 1, 0.4f).With(Material.Skin.Strike(220, seed), 0, 0.8f))
            .On("Thing_Struck").At(0.5f),
        new Effect("ToolTake", 1, seed => Notes.Run(Material.Bamboo, "D5 A5", 0.07f).With(Leaves(seed, 0.2f, 8), 0, 0.4f)).On("Tool_Take").At(0.5f),
        new Effect("FanWave", 2, seed => Rush(seed, 0.3f, 300, 1500).With(Rush(seed + 7, 0.36f, 350, 1900), 0.26f)
            .With(Leaves(seed, 0.5f, 22), 0.1f, 0.4f))
            .On("Fan_Wave").At(0.5f),
        new Effect("FlytrapSnap", 2, seed => Rush(seed, 0.08f, 900, 3000).With(Material.Bamboo.Strike(240, seed), 0.06f)
            .With(Thump(seed, 110, 0.3f), 0.06f, 0.7f))
            .On("Flytrap_Snap").At(0.6f),
        new Effect("TreeShake", 1, seed => Leaves(seed, 0.9f, 70).With(Notes.Run(Material.Bar, "D5 F#5 A5", 0.08f, 0.5f), 0.05f, 0.7f))
            .On("Tree_Shake").At(0.6f),
        new Effect("TreeWake", 1, seed =>
            Notes.Run(Material.Glass, "D5 G5 A5 B5 D6 E6 G6", 0.13f, 0.9f).With(Leaves(seed, 1.2f, 50), 0.2f, 0.4f).Room(1))
            .On("Tree_Wake").OnScreen(0.5f),
        new Effect("TreeCrown", 1, seed => Notes.Run(Material.Bar, "G4 B4 D5 G5 A5 B5 D6 G6", 0.16f, 1.2f)
            .With(Notes.Run(Material.Glass, "G5 D6 G6 B6 D7", 0.3f, 1.6f), 1.2f).With(Leaves(seed, 2.4f, 140), 0.1f, 0.5f).Room(1))
            .On("Tree_Crown").OnScreen(0.7f),
        new Effect("Bluebell", 1, _ => Notes.Run(Material.Glass, "B5 G6 B5 G6", 0.22f, 0.8f).Room()).On("Bluebell_Ring").OnScreen(0.5f),
        new Effect("DewBurst", 1, _ => Take.Tone(0.3f, 260, 1200, 0.1f, 0.02f).Swell(0.2f, 0.05f)
            .With(Notes.Run(Material.Tine, "G5 B5 D6 G6", 0.06f, 0.6f), 0.3f).Room())
            .On("Dew_Burst").OnScreen(0.6f),
        new Effect("Pot", 3, seed => Scatter(seed, 0.4f, 16, grain => Material.Glass.Strike(1300 + grain % 9 * 280, grain, 0.9f, 0.12f))
            .With(Material.Stone.Strike(640, seed, 1, 1.5f)))
            .On("Pot_Break").At(0.55f),
        new Effect("Lever", 2, seed => Material.Wood.Strike(290, seed, 1, 0.5f).With(Material.Wood.Strike(390, seed + 1, 1.1f, 0.6f), 0.11f, 1.1f))
            .On("Lever_Switch").At(0.5f),
        new Effect("Spring", 3, seed => Take.Tone(0.4f, 130, 720, 0.7f, 0.06f).Quiver(33, 0.5f).Swell(0.005f, 0.3f)
            .With(Material.Skin.Strike(140, seed), 0, 0.8f))
            .On("Spring_Bounce").At(0.5f),
        new Effect("TwigCreak", 3, seed => Creak(seed, 0.55f, 520).With(Material.Bamboo.Strike(700, seed, 1.2f, 0.4f))).On("Twig_Creak").At(0.55f),
        new Effect("TwigBreak", 3, seed => Scatter(seed, 0.22f, 9, grain => Material.Bamboo.Strike(420 + grain % 7 * 120, grain, 1.2f, 0.5f))
            .With(Leaves(seed, 0.4f, 14), 0.03f, 0.5f))
            .On("Twig_Break").At(0.55f),
        new Effect("GrowAgain", 2, seed => Notes.Run(Material.Bamboo, "A4 D5 F#5", 0.06f).With(Leaves(seed, 0.35f, 14), 0, 0.4f)).On("Grow_Again").At(0.35f),
        new Effect("RopeCreak", 3, seed => Creak(seed, 0.7f, 300)).On("Rope_Creak").At(0.25f),
        new Effect("BoughTip", 1, seed => Creak(seed, 1.6f, 210).Loop()).Between("Bough_Tip", "Bough_Rest", 0.2f).At(0.35f),
        new Effect("BoughStop", 2, seed => Material.Wood.Strike(120, seed, 0.8f, 1.4f).With(Leaves(seed, 0.5f, 20), 0.02f, 0.5f)).On("Bough_Stop").At(0.5f),
        new Effect("SaddleLit", 1, seed => Notes.Run(Material.Bar, "D5 A5 D6", 0.06f, 0.5f).With(Leaves(seed, 0.2f, 10), 0, 0.4f)).On("Saddle_Lit").At(0.5f),
        new Effect("SaddleTick", 2, seed => Material.Glass.Strike(seed == 1 ? 1180 : 1050, seed, 0.9f, 0.15f)).On("Saddle_Tick").At(0.6f),

        new Effect("BallRoll", 1, seed => Roll(seed, 150, 4.4f)).Loop().At(0.5f),
        new Effect("BallRub", 1, seed => Take.Noise(1.8f, seed).Band(1700, 1700, 1.6f).Quiver(8.9f, 0.4f)
            .With(Scatter(seed, 1.7f, 40, grain => Material.Skin.Strike(300 + grain % 5 * 60, grain, 0.5f, 0.3f)), 0, 0.5f).Loop())
            .Loop().At(0.4f),
        new Effect("BallFall", 1, seed => Take.Noise(1.5f, seed).Band(620, 620, 1.4f).Quiver(2, 0.3f).Loop()).Loop().At(0.4f),
        new Effect("Pulley", 1, seed => Roll(seed, 260, 4.4f)).Between("Pulley_Run", "Pulley_Stop", 0.2f).At(0.3f),

        new Effect("RockRollLeft", 1, seed => Roll(seed, 95, 5.1f)).Between("GPE_Rock_Huge_Roll_Start_A", "GPE_Rock_Huge_Roll_Stop_Lp", 0.25f).At(0.6f),
        new Effect("RockRollRight", 1, seed => Roll(seed + 40, 125, 6.4f).With(Take.Noise(2, seed).Band(2600, 2600, 3).Quiver(13, 1), 0, 0.3f))
            .Between("GPE_Rock_Huge_Roll_Start_B", "GPE_Rock_Huge_Roll_Stop_Lp", 0.25f).At(0.6f),
        new Effect("RockStop", 2, seed => Thump(seed, 84, 0.4f).With(Material.Stone.Strike(260, seed, 0.5f, 1.5f), 0, 0.5f))
            .On("GPE_Rock_Huge_Roll_Stop_Lgt").At(0.5f),
        new Effect("RockStopHeavy", 2, seed => Thump(seed, 46, 0.2f).With(Roll(seed, 70, 9).Ring(0.8f), 0.02f, 0.7f))
            .On("GPE_Rock_Huge_Roll_Stop_Hvy").At(0.8f),
        new Effect("RockHit", 3, seed => Material.Stone.Strike(330, seed, 1, 2).With(Thump(seed, 100, 0.3f), 0, 0.8f)).On("GPE_Rock_Huge_Hit_Lgt").At(0.55f),
        new Effect("RockHitHeavy", 3, seed => Material.Stone.Strike(170, seed, 1.2f, 3).With(Thump(seed, 42, 0), 0, 1.6f)
            .With(Scatter(seed, 0.7f, 30, grain => Material.Stone.Strike(420 + grain % 9 * 110, grain, 0.5f)), 0.08f, 0.35f))
            .On("GPE_Rock_Huge_Hit_Hvy").At(0.9f),
        new Effect("ColumnRise", 1, seed => Take.Noise(1.3f, seed).Band(90, 420, 1.4f).Quiver(11, 0.5f).Swell(0.15f, 0.2f)
            .With(Material.Stone.Strike(210, seed, 1, 4), 1.15f, 0.8f))
            .On("GPE_LavaToStone_Column_MoveIn").At(0.7f),
        new Effect("ColumnSink", 1, seed => Take.Noise(1.1f, seed).Band(500, 80, 1.4f).Quiver(8, 0.6f).Swell(0.03f, 0.6f))
            .On("GPE_LavaToStone_Column_MoveOut").At(0.6f),
        new Effect("Beam", 1, seed => Take.Tone(1.45f, 233, 233, 1).With(Take.Tone(1.45f, 235.5f, 235.5f, 1)).Warm(1.5f)
            .With(Take.Noise(1.45f, seed).Band(3400, 3400, 2), 0, 0.25f).Loop())
            .Between("GPE_Laser_Lp_Start", "GPE_Laser_Lp_Stop", 0.1f).At(0.3f),
    ];

    static Take Roll(int seed, float pitch, float turns) =>
        Take.Noise(2.25f, seed).Band(pitch, pitch, 1.1f).Quiver(turns, 0.7f)
            .With(Take.Noise(2.25f, seed + 1).Band(pitch * 7, pitch * 7, 2).Quiver(turns * 3, 0.9f), 0, 0.25f).Loop();

    /// Wood or rope under a load: many small slips.
    static Take Creak(int seed, float seconds, float pitch) =>
        Scatter(seed, seconds, (int)(seconds * 46), grain => Material.Wood.Strike(pitch * (1 + grain % 3 * 0.04f), grain, 0.7f, 0.2f));

    /// A sheet that is turned or unrolled.
    public static Take Paper(int seed, float seconds) =>
        Rush(seed, seconds, 2200, 6500)
            .With(Scatter(seed, seconds, (int)(seconds * 70), grain => Take.Noise(0.008f, grain).Band(5200, 3600, 1.5f).Ring(0.008f)), 0, 0.6f);
}
