namespace Brondelix.Content.Sounding;

/// Feet on grass, wood and stone. All other ground sounds like grass.
sealed class Footsteps : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("StepRunGrass", 5, seed => Grass(seed, 0.07f, 0.5f)).On("FootStep_Run_Default", "FootStep_Run_Grass").WithVolume(0.2f),
        new Effect("StepWalkGrass", 5, seed => Grass(seed, 0.13f, 0.15f).LowPass(3500)).On("FootStep_Walk_Default", "FootStep_Walk_Grass").WithVolume(0.14f),
        new Effect("LandGrass", 3, seed => Grass(seed, 0.16f, 1.2f).Mix(Leaves(seed, 0.22f, 9), 0.02f, 0.5f))
            .On("FootStep_Land_Lgt_Default", "FootStep_Land_Lgt_Grass").WithVolume(0.28f),
        new Effect("LandHeavyGrass", 3, seed => Thump(seed, 62, 0.5f).Mix(Leaves(seed, 0.5f, 26), 0.03f, 0.6f))
            .On("FootStep_Land_Hvy_Default", "FootStep_Land_Hvy_Grass").WithVolume(0.5f),

        new Effect("StepRunWood", 5, seed => Board(seed, 255, 0.9f, 0.5f)).On("FootStep_Run_Wood").WithVolume(0.2f),
        new Effect("StepWalkWood", 5, seed => Board(seed, 205, 0.3f, 0.6f).LowPass(1800)).On("FootStep_Walk_Wood").WithVolume(0.14f),
        new Effect("LandWood", 3, seed => Board(seed, 150, 0.8f, 1.1f).Mix(Board(seed + 3, 233, 0.6f, 0.5f), 0.035f, 0.5f))
            .On("FootStep_Land_Lgt_Wood").WithVolume(0.28f),
        new Effect("LandHeavyWood", 3, seed => Thump(seed, 74, 0.4f).Mix(Board(seed, 98, 1, 2)).Mix(Board(seed + 5, 310, 1, 0.6f), 0.07f, 0.35f))
            .On("FootStep_Land_Hvy_Wood").WithVolume(0.5f),

        new Effect("StepRunStone", 5, seed => Slab(seed, 760, 0.9f)).On("FootStep_Run_Stone").WithVolume(0.2f),
        new Effect("StepWalkStone", 5, seed => Slab(seed, 560, 0.35f)).On("FootStep_Walk_Stone").WithVolume(0.14f),
        new Effect("LandStone", 3, seed => Slab(seed, 420, 1).Mix(Grit(seed, 0.12f), 0.02f, 0.5f)).On("FootStep_Land_Lgt_Stone").WithVolume(0.28f),
        new Effect("LandHeavyStone", 3, seed => Thump(seed, 88, 0.25f).Mix(Slab(seed, 250, 1.2f), 0, 1.2f).Mix(Grit(seed, 0.4f), 0.03f, 0.6f))
            .On("FootStep_Land_Hvy_Stone").WithVolume(0.5f),
    ];

    static Take Grass(int seed, float seconds, float weight) =>
        Take.Noise(seconds, seed).BandPass(5200, 1500, 0.7f).FadeInOut(0.008f, seconds * 0.8f)
            .Mix(Take.Tone(0.06f, 150, 70).Decay(0.06f), 0, weight * 0.5f);

    static Take Board(int seed, float pitch, float hard, float longer) =>
        Material.Wood.Strike(pitch * PitchFactor(seed), seed, hard, longer).Mix(Take.Noise(0.025f, seed).BandPass(900, 500).Decay(0.03f), 0, hard);

    static Take Slab(int seed, float pitch, float hard) =>
        Material.Stone.Strike(pitch * PitchFactor(seed), seed, hard).Mix(Grit(seed, 0.05f), 0.004f, 0.25f * hard);

    static Take Grit(int seed, float seconds) =>
        Scatter(seed, seconds, (int)(seconds * 160), grain => Take.Noise(0.006f, grain).BandPass(6500, 4200, 2).Decay(0.006f));

    /// Leaves that brush against each other.
    public static Take Leaves(int seed, float seconds, int count) =>
        Scatter(seed, seconds, count, grain => Take.Noise(0.035f, grain).BandPass(3000 + grain % 7 * 700, 2400, 2.5f).FadeInOut(0.004f, 0.03f));

    /// Something heavy hits the ground.
    public static Take Thump(int seed, float pitch, float soft) =>
        Take.Tone(0.3f, pitch * 1.8f, pitch * 0.8f * PitchFactor(seed), 0.3f).Decay(0.28f)
            .Mix(Take.Noise(0.08f, seed).BandPass(700, 180, 0.8f).Decay(0.08f), 0, 1 - soft);

    /// Many small sounds at chance moments, thinning out.
    public static Take Scatter(int seed, float seconds, int count, Func<int, Take> grain)
    {
        var dice = new Dice(seed);
        var all = new Take(0.01f);
        for (int i = 0; i < count; i++)
        {
            float when = dice.Float() * dice.Float();
            all.Mix(grain(seed * 100 + i), when * seconds, dice.Float(0.3f, 1) * (1 - when * 0.7f));
        }
        return all;
    }

    static float PitchFactor(int seed) => 1 + (seed * 37 % 11 - 5) * 0.012f;
}
