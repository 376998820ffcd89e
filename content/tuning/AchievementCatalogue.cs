/*
 * Builds the achievements in three groups and packs them as one resource. `Level` makes a
 * condition from a level's name and goes through `OneTimeDeed`, which marks the condition and
 * passes it to `Deed`. Every entry ends in `Deed`, which derives its texts and ids from the enum
 * name.
 */
using static AchievementName;

namespace Brondelix.Content;

/// The achievements, and what each asks for.
public sealed class AchievementCatalogue : ContentPart
{
    /// <summary>
    /// Each read builds a new list with new conditions, so a change to one copy doesn't reach the
    /// next. `FlammingMountainCompleted` and `GameEnding` both name the level `MFBoss`, so they ask
    /// for the same thing.
    /// </summary>
    public static AchievementList AllDeeds => new()
    {
        AllAchievementData = new()
        {
            subDirectories =
            [
                Group("Story", Level(SC1Complete, "Orchard"), Level(SkullCanyonCompleted, "HedgeBoss"), Level(TaoistTempleCompleted, "PotBoss"),
                    Level(UnderworldCompleted, "DigBoss"), Level(FlammingMountainCompleted, "MFBoss"), Level(GameEnding, "MFBoss"),
                    Level(KillLadyWithe, "Bench-2")),
                Group("Counts", Deed(PickUp100Coins, new CoinPickUpAchievement { NumberOfCoinCollected = 100 }),
                    Deed(ThousandCoins, new CoinPickUpAchievement { NumberOfCoinCollected = 1000 }), Deed(AllSkins, new AllSkinUnlockAchievement()),
                    Deed(AllKeys, new KeysAchievement()), Deed(WallJump, new WallJumpAchievement { WallJumpValue = 100 })),
                Group("Feats", OneTimeDeed(MaxGlidingDistance, new MaxGlidingDistanceAchievement { distanceToReach = 200 }),
                    OneTimeDeed(SpeedRun, new SpeedRunAchievement { TimeValue = 160 }), OneTimeDeed(AnyPowerUp, new ActivatePowerAchievement()),
                    OneTimeDeed(ControlFreak, new ControlFreakAchievement()), OneTimeDeed(Combo, new ComboAchievement()), OneTimeDeed(Undying, new UndyingAchievement())),
            ],
        },
    };

    public override void Add(Pack pack) => pack.AddResource(GlobalParam.ACHIEVEMENTS_LIST_NAME, AllDeeds);

    static AchievementGroup Group(string name, params AchievementData[] deeds) => new() { Name = name, achievementGroup = [.. deeds] };

    static AchievementData Level(AchievementName name, string level) => OneTimeDeed(name, new LevelsDoneAchievement { LevelFinish = level });

    /// <summary>
    /// Changes the condition it is given, so each entry needs a condition object of its own.
    /// </summary>
    static AchievementData OneTimeDeed(AchievementName name, Achievement condition)
    {
        condition.isOneShoot = true;
        return Deed(name, condition);
    }

    /// <summary>
    /// The enum name is the single source: `WallJump` gives the unique name `WallJump`, the text
    /// key `Deeds/WallJump` and the same id for the platform. Renaming an enum value therefore
    /// changes all of these, and the text key must follow.
    /// </summary>
    static AchievementData Deed(AchievementName name, Achievement condition) => new()
    {
        achievementName = name,
        uniqueName = condition.Name = name.ToString(),
        description = "Deeds/" + name,
        idPerPlatform = new() { googlePlayID = name.ToString() },
        achievement = condition,
    };
}
