using static Brondelix.Content.Sounding.MovementSounds;
using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// The sounds of Mr Worm's mishaps, each in time with its clip, and those of shutters and falling bunting.
sealed class Mishaps : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("WormWhirl", 1, seed => Whistle(0.9f, 500, 1300, 0.2f).Mix(Rush(seed, 0.9f, 500, 1600), 0, 0.5f)
            .Mix(Whistle(0.8f, 900, 420, 0.1f), 1.1f, 0.6f))
            .On("Worm_Whirl").WithVolume(0.4f),
        new Effect("WormBite", 1, seed => Notes.Run(Material.Tine, "A5 A5", 0.3f, 0.3f).Mix(Whistle(0.55f, 400, 1500), 0.65f).Mix(Plop(seed), 1.3f))
            .On("Worm_Bite").WithVolume(0.45f),
        new Effect("WormScold", 1, _ => Notes.Run(Material.Wood, "D4 D4 D4 E4 D4 D4 D4 G4", 0.175f, 0.2f)
            .Mix(Whistle(0.3f, 620, 480, 0.3f), 0.05f, 0.5f))
            .On("Worm_Scold").WithVolume(0.5f),
        new Effect("WormFall", 1, seed => Whistle(0.4f, 500, 1100).Mix(Leaves(seed, 0.9f, 30), 0.35f, 0.6f).Mix(Whistle(0.55f, 1500, 350), 1.6f)
            .Mix(Plop(seed), 2.15f))
            .On("Worm_Fall").Everywhere(0.4f),
        new Effect("WormVerdict", 1, _ => Notes.Run(Material.Tine, "D5 A5 D6", 0.08f, 0.5f)
            .Mix(Notes.Run(Material.Bamboo, "A4 G4 E4", 0.2f, 0.4f), 2.3f))
            .On("Worm_Verdict").WithVolume(0.5f),
        new Effect("WormShriek", 1, seed => Whistle(0.5f, 1300, 1900, 0.12f).Mix(Plop(seed), 1)).On("Worm_Shriek").WithVolume(0.4f),
        new Effect("ShuttersOpen", 1, seed => Rush(seed, 0.15f, 400, 1200).Mix(Notes.Run(Material.Wood, "G3 A3", 0.05f, 0.3f), 0.18f))
            .On("Shutters_Open").WithVolume(0.6f),
        new Effect("BuntingFalls", 1, seed => Notes.Run(Material.Glass, "G5 B5", 0.06f, 0.4f).Mix(Whistle(0.35f, 1200, 450), 0.08f)
            .Mix(Leaves(seed, 0.4f, 24), 0.2f).Mix(Plop(seed), 0.42f))
            .On("Bunting_Falls").WithVolume(0.6f),
    ];

    static Take Whistle(float seconds, float from, float to, float vibrato = 0.03f) => Take.Tone(seconds, from, to, 0.12f, vibrato)
        .FadeInOut(0.03f, seconds / 3).WithVolume(0.5f);

    static Take Plop(int seed) => Material.Skin.Strike(150, seed).Mix(Take.Tone(0.1f, 260, 800).FadeInOut(0.004f, 0.06f), 0.02f, 0.6f);
}
