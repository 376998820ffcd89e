/// How hard the game is, and the numbers that change with it.
public static class DifficultyMode
{
    public enum Difficulty { Easy = 0, Normal = 1, Hard = 2 }

    const string Key = "Difficulty";
    const float MinDamageRatio = 0.1f, MaxDamageRatio = 10;

    public static Difficulty CurrentDifficulty { get; private set; }

    public static bool IsEasy => CurrentDifficulty == Difficulty.Easy;
    static bool IsHard => CurrentDifficulty == Difficulty.Hard;
    static GlobalGameParam Param => GlobalGameParam.singleton;

    public static void ChangeDifficulty(Difficulty newDiff) => CurrentDifficulty = newDiff;

    /// The difficulty that players chose last, or the initial one if they never chose.
    public static Difficulty Saved => (Difficulty)StoredSettings.GetNumber(Key, -1) is var kept && Enum.IsDefined(kept) ? kept : Param.initialDifficulty;

    /// Sets the difficulty and saves it for the next time the game is started.
    public static void Save(Difficulty chosen)
    {
        ChangeDifficulty(chosen);
        StoredSettings.Set(Key, (int)chosen);
        StoredSettings.Save();
    }

    static T Choose<T>(T easy, T normal, T hard) => IsEasy ? easy : IsHard ? hard : normal;
    static float ClampDamageRatio(float ratio) => Math.Clamp(ratio, MinDamageRatio, MaxDamageRatio);

    /// Factor for the damage that heroes receive. It also applies to enemies that heroes steer.
    public static float GetCurrentDamageRatio() =>
        Choose(ClampDamageRatio(Param.damageReceivedRatioEasyMode), 1, ClampDamageRatio(Param.damageReceivedRatioHardMode));

    /// Factor for the damage that enemies receive, unless heroes steer them.
    public static float GetCurrentDamageReceivedByEnemiesRatio()
    {
        float help = HelpAgainstBossRatio;
        return SpecialRules.IsRuleActive(SpecialRules.RuleType.DeadSoulBreakSpecialRule)
            ? Choose(ClampDamageRatio(help * Param.damageReceivedByBossRatioEasyMode), help, ClampDamageRatio(help * Param.damageReceivedByBossRatioHardMode))
            : Choose(ClampDamageRatio(help * Param.damageReceivedByEnemiesRatioEasyMode), help, ClampDamageRatio(help * Param.damageReceivedByEnemiesRatioHardMode));
    }

    static float HelpAgainstBossRatio =>
        GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null && manager.adventureBehavior.BossHelpEnable
            && GlobalParam.SkipDialogsDatas.Is(out var help) ? 1 + help.bossLifeMalusRatio : 1;

    public static float GetCurrentAdditionalStunLimit() =>
        Choose(Param.additionalStunLimitEnemyEasyMode, 0, Param.additionalStunLimitEnemyHardMode);

    /// Share of heroes' blows that `Armour` doesn't stop, so that players who just keep hitting win in the end.
    public static float GetArmourPierceChance() => IsEasy ? Param.armourPierceChanceEasyMode : 0;

    public static int GetMaxCheckPointBonus() => IsEasy ? Param.maxCheckpointBonusEasyMode : Param.maxCheckpointBonus;
    public static float GetLifeRatioOnResurrected() => IsEasy ? Param.lifeRatioOnResurectionEasyMode : Param.lifeRatioOnResurection;
    public static float GetDeadSoulScaleTimeRatio() => IsEasy ? Param.deadSoulTimeToScaleRatioEasyMode : 1;

    // Rules for the souls of beaten heroes.
    public static bool HiddenDeadSouls() => IsHard;
    public static bool ResurectSoulsNearPlayerTriggers() => IsHard || !Param.soulResurectOnStatuesOnlyhard;
    public static bool CanSoulBeBroken() => false;
}
