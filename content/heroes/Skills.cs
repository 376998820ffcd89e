using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// For each hero, keys buy a skill that works by itself, his power, and two upgrades of this power.
public sealed class Skills : ContentPart
{
    const int PassiveKeyCost = 2, PowerKeyCost = 3, FirstUpgradeKeyCost = 5, SecondUpgradeKeyCost = 8;

    public static SkillList AllSkills => new()
    {
        SkillToUnlock =
        [
            Passive(new ScenaryMaskSkill(), SkillType.scenaryMask, PlayerPrefabType.Rasko),
            Power(new() { avatarSpawnCount = 10 }, SkillType.powerUpRasko, PlayerPrefabType.Rasko,
                new() { avatarSpawnCount = 14 }, new() { avatarSpawnCount = 20, avatarDistanceRatio = 1.25f }),

            Passive(new SoulMagnetSkill { soulGrowUpSpeed = 1.5f, skillAdditionalDescription = "Skills/soulMagnet/Hard" }, SkillType.soulMagnet, PlayerPrefabType.Yestin),
            Power(new(), SkillType.powerUpYestin, PlayerPrefabType.Yestin, new(), new()),

            Passive(new CoinMagnetSkill { triggerRadius = 16, attractionForce = 14, attractionCurve = Curve.Line(0, 0.1f, 1, 1), attractionDuration = 0.5f },
                SkillType.coinMagnet, PlayerPrefabType.Borrak),
            Power(new(), SkillType.powerUpBorrak, PlayerPrefabType.Borrak,
                new() { borrakOverrideDamage = 5 }, new() { borrakOverrideDamage = 5, borrakSlashCount = 50, borrakSlashMinMaxScale = new(0.7f, 1.3f) }),

            Passive(new RegenSkill(), SkillType.regeneration, PlayerPrefabType.Pellwin),
            Power(new(), SkillType.powerUpPellwin, PlayerPrefabType.Pellwin, new() { upgradeVFX = MoonCat.Crescent },
                new() { upgradeVFX = MoonCat.LongCrescent }),
        ],
    };

    public override void Add(Pack pack) => pack.AddResource(GlobalParam.SKILL_LIST_NAME, AllSkills);

    static BaseSkill Passive(BaseSkill skill, SkillType type, PlayerPrefabType hero) => WithPrice(skill, type, hero, PassiveKeyCost);

    static BaseSkill Power(PowerUpSkill power, SkillType type, PlayerPrefabType hero, PowerUpUpdateData first, PowerUpUpdateData second)
    {
        (first.updateKeyCost, first.upgradeAdditionalDescription) = (FirstUpgradeKeyCost, $"Skills/{type}/1");
        (second.updateKeyCost, second.upgradeAdditionalDescription) = (SecondUpgradeKeyCost, $"Skills/{type}/2");
        power.updateData = [first, second];
        return WithPrice(power, type, hero, PowerKeyCost);
    }

    static BaseSkill WithPrice(BaseSkill skill, SkillType type, PlayerPrefabType hero, int keys)
    {
        (skill.Name, skill.skillType, skill.playerLinkToSkill, skill.keyCost) = (type.ToString(), type, hero, keys);
        (skill.skillName, skill.skillDescription) = ($"Skills/{type}", $"Skills/{type}/What");
        return skill;
    }
}
