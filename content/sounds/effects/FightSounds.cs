using static Brondelix.Content.Sounding.MovementSounds;
using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// Blows given and taken. Each hero hits with something else: a pole, a fan, fists, a staff with a lantern.
sealed class FightSounds : SoundBook
{
    public override IEnumerable<Effect> Effects =>
    [
        new Effect("HitPole", 4, seed => Material.Bamboo.Strike(620 + seed * 18, seed, 1.2f).Mix(Slap(seed, 1800, 0.05f), 0, 0.9f)).On("HitBy_PC_RK").WithVolume(0.7f),
        new Effect("HitPoleHeavy", 3, seed => Material.Bamboo.Strike(300, seed, 1.4f, 1.6f).Mix(Material.Bamboo.Strike(455, seed + 9), 0.03f, 0.7f)
            .Mix(Thump(seed, 92, 0.2f), 0, 1.3f))
            .On("HitBy_PC_RK_Heavy").WithVolume(0.95f),
        new Effect("HitFan", 4, seed => Slap(seed, 3400, 0.09f).Mix(Scatter(seed, 0.12f, 7, grain => Slap(grain, 4500, 0.012f)), 0, 0.9f))
            .On("HitBy_PC_YS").WithVolume(0.7f),
        new Effect("HitFanHeavy", 3, seed => Rush(seed, 0.2f, 5000, 700).Mix(Slap(seed, 2200, 0.14f), 0.09f, 1.5f)
            .Mix(Material.Glass.Strike(1568, seed, 0.5f, 0.35f), 0.1f, 0.35f))
            .On("HitBy_PC_YS_Heavy").WithVolume(0.95f),
        new Effect("HitStaff", 4, seed => Material.Wood.Strike(440 + seed * 12, seed, 0.9f, 0.7f)
            .Mix(Material.Glass.Strike(2093, seed, 0.4f, 0.25f), 0.01f, 0.35f))
            .On("HitBy_PC_PW").WithVolume(0.7f),
        new Effect("HitStaffHeavy", 3, seed => Material.Wood.Strike(196, seed, 1.2f, 1.8f)
            .Mix(Notes.Run(Material.Glass, "G6 C7", 0.04f, 0.4f), 0.02f, 0.5f).Mix(Thump(seed, 78, 0.4f), 0, 0.9f))
            .On("HitBy_PC_PW_Heavy").WithVolume(0.95f),
        new Effect("HitFist", 4, seed => Material.Skin.Strike(128 + seed * 5, seed, 0.8f, 0.5f, 0.7f).Mix(Slap(seed, 900, 0.05f), 0, 0.8f))
            .On("HitBy_PC_BR").WithVolume(0.7f),
        new Effect("HitFistHeavy", 3, seed => Material.Skin.Strike(74 + seed * 3, seed, 1, 1.1f, 0.9f)
            .Mix(Material.Skin.Strike(142, seed + 5, 1, 0.5f, 0.5f), 0.045f, 0.6f).Mix(Slap(seed, 600, 0.08f), 0, 0.9f))
            .On("HitBy_PC_BR_Heavy").WithVolume(0.95f),

        new Effect("HeroHurt", 3, seed => Slap(seed, 1200, 0.07f).Mix(Take.Tone(0.22f, 680, 300, 0.6f, 0.05f).FadeInOut(0.01f, 0.15f), 0.02f, 0.6f)
            .Mix(Thump(seed, 110, 0.5f), 0, 0.8f))
            .On("Enemy_Hit_Player").WithVolume(0.9f),
        new Effect("BeastHurt", 3, seed => Take.Tone(0.26f, 220 + seed * 12, 130, 1, 0.08f).Tremolo(45, 0.6f).FadeInOut(0.01f, 0.15f)
            .Mix(Slap(seed, 700, 0.06f)))
            .On("Enemy_Hit_Controlled").WithVolume(0.65f),
        new Effect("Shield", 3, seed => Material.Stone.Strike(980, seed, 0.7f, 2).Mix(Material.Wood.Strike(520, seed, 1.2f, 1.2f), 0, 0.7f))
            .On("Enemy_Hit_Defend_IA").WithVolume(0.65f),
        new Effect("ShellBurst", 3, seed => Material.Wood.Strike(330, seed, 1.4f)
            .Mix(Scatter(seed, 0.3f, 14, grain => Material.Bamboo.Strike(900 + grain % 7 * 210, grain, 0.9f, 0.4f)), 0.01f, 0.8f))
            .On("Armour_Break").WithVolume(0.75f),
        new Effect("GroundHit", 3, seed => Thump(seed, 50, 0.1f)
            .Mix(Scatter(seed, 0.45f, 34, grain => Material.Stone.Strike(500 + grain % 9 * 130, grain, 0.6f)), 0.04f, 0.4f))
            .On("Enemy_Hit_Ground").WithVolume(0.85f),
        new Effect("ShotHit", 3, seed => Material.Bamboo.Strike(930, seed, 1, 0.5f).Mix(Take.Tone(0.1f, 1400, 400, 0.5f).Decay(0.09f), 0, 0.8f))
            .On("Projectile_Hit_Player").WithVolume(0.6f),

        new Effect("Chitter", 3, seed => Scatter(seed, 0.3f, 12, grain => Material.Bamboo.Strike(1500 + grain % 5 * 160, grain, 0.8f, 0.25f)))
            .On("Beetle_Chitter").WithVolume(0.3f),
        new Effect("Squelch", 3, seed => Take.Noise(0.24f, seed).BandPass(350, 1500, 6).Tremolo(27, 0.8f).FadeInOut(0.02f, 0.12f)).On("Slug_Squelch").WithVolume(0.4f),
        new Effect("CreatureGone", 3, seed => Notes.Run(Material.Bamboo, "E5 C5 A4", 0.05f, 0.8f, 1, seed).Mix(Leaves(seed, 0.4f, 22), 0.06f, 0.7f))
            .On("Enemy_Death").WithVolume(0.55f),
    ];

    static Take Slap(int seed, float pitch, float seconds) => Take.Noise(seconds, seed).BandPass(pitch * 1.5f, pitch * 0.7f, 0.9f).Decay(seconds);
}
