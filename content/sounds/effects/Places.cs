using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// The sounds of cans of beans, barrels, paper swallows, torches and sparks.
sealed class Places : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("BeanGrow", 1, seed => Take.Tone(0.5f, 140, 620, 0.4f, 0.03f).Tremolo(24, 0.4f).FadeInOut(0.02f, 0.1f)
            .Mix(Leaves(seed, 0.5f, 36), 0.05f, 0.8f).Mix(Notes.Run(Material.Bamboo, "D4 G4 B4 D5 G5", 0.08f), 0.03f, 0.7f))
            .On("Bean_Grow").WithVolume(0.5f),
        new Effect("BeanFall", 2, seed => Material.Bamboo.Strike(150, seed, 1, 1.4f).Mix(Thump(seed, 74, 0.4f))
            .Mix(Leaves(seed, 0.5f, 26), 0.03f, 0.7f))
            .On("Bean_Fall").WithVolume(0.6f),
        new Effect("CanSnap", 1, seed => Material.Tine.Strike(620, seed, 1, 0.6f).Mix(Material.Tine.Strike(930, seed + 1, 0.9f, 0.5f), 0.05f)
            .Mix(Notes.Run(Material.Glass, "D6 A6", 0.08f), 0.1f, 0.6f))
            .On("Can_Snap").WithVolume(0.55f),
        new Effect("CanLand", 3, seed => Material.Tine.Strike(300 + 40 * seed, seed, 0.7f, 0.4f).Mix(Thump(seed, 120, 0.3f), 0, 0.5f)).On("Can_Land").WithVolume(0.4f),
        new Effect("BarrelGulp", 3, seed => Take.Tone(0.16f, 190 + 20 * seed, 420 + 40 * seed, 0.4f, 0.02f).LowPass(1400).FadeInOut(0.02f, 0.07f)
            .Mix(Scatter(seed, 0.2f, 9, grain => Take.Tone(0.03f, 900 + grain % 7 * 210, 1500, 0.2f).FadeInOut(0.004f, 0.02f)), 0.05f, 0.35f))
            .On("Barrel_Gulp").WithVolume(0.5f),
        new Effect("SwallowThrow", 2, seed => Things.Paper(seed, 0.16f).Mix(MovementSounds.Rush(seed, 0.5f, 1800, 4200), 0.05f, 0.7f)
            .Mix(Notes.Run(Material.Glass, "A6 D7", 0.06f), 0.04f, 0.3f))
            .On("Swallow_Throw").WithVolume(0.5f),
        new Effect("SwallowLand", 2, seed => Things.Paper(seed, 0.12f).Mix(Material.Skin.Strike(420, seed, 0.6f, 0.3f))).On("Swallow_Land").WithVolume(0.4f),
        new Effect("TorchFlare", 2, seed => Material.Tine.Strike(440, seed, 1, 1.4f).Mix(MovementSounds.Rush(seed, 0.9f, 500, 3200), 0.02f, 0.5f)
            .Mix(Notes.Run(Material.Glass, "D6 G6 B6 D7", 0.07f, 0.7f), 0.08f, 0.5f).Reverb())
            .On("Torch_Flare").WithVolume(0.5f),
        new Effect("SparkPop", 3, seed => Take.Tone(0.09f, 500 + 80 * seed, 1400, 0.3f).FadeInOut(0.005f, 0.05f)
            .Mix(Scatter(seed, 0.5f, 22, grain => Material.Glass.Strike(3200 + grain % 9 * 380, grain, 0.5f, 0.1f)), 0.04f, 0.4f))
            .On("Spark_Pop").WithVolume(0.4f),
        new Effect("SparkOut", 2, seed => MovementSounds.Rush(seed, 0.28f, 5200, 1400)
            .Mix(Scatter(seed, 0.2f, 12, grain => Material.Glass.Strike(2400 + grain % 7 * 300, grain, 0.5f, 0.1f)), 0, 0.5f))
            .On("Spark_Out").WithVolume(0.4f),
    ];
}
