using static Brondelix.Content.Sounding.Moves;
using static Brondelix.Content.Sounding.Steps;

namespace Brondelix.Content.Sounding;

/// Blows given and taken. Each hero hits with something else: a pole, a fan, fists, a staff with a lantern.
sealed class Fights : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("HitPole", 4, seed => Material.Bamboo.Strike(620 + seed * 18, seed, 1.2f).With(Slap(seed, 1800, 0.05f), 0, 0.9f)).On("HitBy_PC_RK").At(0.7f),
        new Effect("HitPoleHeavy", 3, seed => Material.Bamboo.Strike(300, seed, 1.4f, 1.6f).With(Material.Bamboo.Strike(455, seed + 9), 0.03f, 0.7f)
            .With(Thump(seed, 92, 0.2f), 0, 1.3f))
            .On("HitBy_PC_RK_Heavy").At(0.95f),
        new Effect("HitFan", 4, seed => Slap(seed, 3400, 0.09f).With(Scatter(seed, 0.12f, 7, grain => Slap(grain, 4500, 0.012f)), 0, 0.9f))
            .On("HitBy_PC_YS").At(0.7f),
        new Effect("HitFanHeavy", 3, seed => Rush(seed, 0.2f, 5000, 700).With(Slap(seed, 2200, 0.14f), 0.09f, 1.5f)
            .With(Material.Glass.Strike(1568, seed, 0.5f, 0.35f), 0.1f, 0.35f))
            .On("HitBy_PC_YS_Heavy").At(0.95f),
        new Effect("HitStaff", 4, seed => Material.Wood.Strike(440 + seed * 12, seed, 0.9f, 0.7f)
            .With(Material.Glass.Strike(2093, seed, 0.4f, 0.25f), 0.01f, 0.35f))
            .On("HitBy_PC_PW").At(0.7f),
        new Effect("HitStaffHeavy", 3, seed => Material.Wood.Strike(196, seed, 1.2f, 1.8f)
            .With(Notes.Run(Material.Glass, "G6 C7", 0.04f, 0.4f), 0.02f, 0.5f).With(Thump(seed, 78, 0.4f), 0, 0.9f))
            .On("HitBy_PC_PW_Heavy").At(0.95f),
        new Effect("HitFist", 4, seed => Material.Skin.Strike(128 + seed * 5, seed, 0.8f, 0.5f, 0.7f).With(Slap(seed, 900, 0.05f), 0, 0.8f))
            .On("HitBy_PC_BR").At(0.7f),
        new Effect("HitFistHeavy", 3, seed => Material.Skin.Strike(74 + seed * 3, seed, 1, 1.1f, 0.9f)
            .With(Material.Skin.Strike(142, seed + 5, 1, 0.5f, 0.5f), 0.045f, 0.6f).With(Slap(seed, 600, 0.08f), 0, 0.9f))
            .On("HitBy_PC_BR_Heavy").At(0.95f),

        new Effect("HeroHurt", 3, seed => Slap(seed, 1200, 0.07f).With(Take.Tone(0.22f, 680, 300, 0.6f, 0.05f).Swell(0.01f, 0.15f), 0.02f, 0.6f)
            .With(Thump(seed, 110, 0.5f), 0, 0.8f))
            .On("Enemy_Hit_Player").At(0.9f),
        new Effect("BeastHurt", 3, seed => Take.Tone(0.26f, 220 + seed * 12, 130, 1, 0.08f).Quiver(45, 0.6f).Swell(0.01f, 0.15f)
            .With(Slap(seed, 700, 0.06f)))
            .On("Enemy_Hit_Controlled").At(0.65f),
        new Effect("Shield", 3, seed => Material.Stone.Strike(980, seed, 0.7f, 2).With(Material.Wood.Strike(520, seed, 1.2f, 1.2f), 0, 0.7f))
            .On("Enemy_Hit_Defend_IA").At(0.65f),
        new Effect("ShellBurst", 3, seed => Material.Wood.Strike(330, seed, 1.4f)
            .With(Scatter(seed, 0.3f, 14, grain => Material.Bamboo.Strike(900 + grain % 7 * 210, grain, 0.9f, 0.4f)), 0.01f, 0.8f))
            .On("Armour_Break").At(0.75f),
        new Effect("GroundHit", 3, seed => Thump(seed, 50, 0.1f)
            .With(Scatter(seed, 0.45f, 34, grain => Material.Stone.Strike(500 + grain % 9 * 130, grain, 0.6f)), 0.04f, 0.4f))
            .On("Enemy_Hit_Ground").At(0.85f),
        new Effect("ShotHit", 3, seed => Material.Bamboo.Strike(930, seed, 1, 0.5f).With(Take.Tone(0.1f, 1400, 400, 0.5f).Ring(0.09f), 0, 0.8f))
            .On("Projectile_Hit_Player").At(0.6f),

        new Effect("SwingLight", 4, seed => Rush(seed, 0.13f, 1700, 4300)).On("PC_Swing").At(0.3f),
        new Effect("SwingHeavy", 3, seed => Rush(seed, 0.3f, 380, 1900)).On("PC_Swing_Heavy").At(0.45f),
        new Effect("Buzz", 1, _ => Take.Tone(0.95f, 196, 196, 1, 0.03f).Warm(2).Quiver(23, 0.35f).Above(300).Loop()).Loop("Wasp_Buzz")
            .At(0.2f) with { Stops = ["Wasp_Buzz_Stop"] },
        new Effect("Chitter", 3, seed => Scatter(seed, 0.3f, 12, grain => Material.Bamboo.Strike(1500 + grain % 5 * 160, grain, 0.8f, 0.25f)))
            .On("Beetle_Chitter").At(0.3f),
        new Effect("Squelch", 3, seed => Take.Noise(0.24f, seed).Band(350, 1500, 6).Quiver(27, 0.8f).Swell(0.02f, 0.12f)).On("Slug_Squelch").At(0.4f),
        new Effect("CreatureGone", 3, seed => Notes.Run(Material.Bamboo, "E5 C5 A4", 0.05f, 0.8f, 1, seed).With(Leaves(seed, 0.4f, 22), 0.06f, 0.7f))
            .On("Enemy_Death").At(0.55f),
    ];

    static Take Slap(int seed, float pitch, float seconds) => Take.Noise(seconds, seed).Band(pitch * 1.5f, pitch * 0.7f, 0.9f).Ring(seconds);
}
