// A hero who keeps hitting without a break builds a combo. It unlocks longer series of attacks, and turns into power when it ends.
public partial class GlobalGameplayManager
{
    /// The combo of one panel of the HUD.
    public class ComboInfo
    {
        public int unlockedComboThresholdCount;
        public int comboValue;                          // attacks that hit
        public float timeSinceLastHit;                  // seconds
        public PlayerPrefabType playerType;             // the hero who hit last
    }

    const int AchievementCombo = 20;
    const float TimeUntilMana = 0.5f;                   // seconds from the end of a combo until it is turned into power

    public int[] comboStepsThreshold = [5, 10, 20];
    public float maxTimeWithoutHitComboMeter = 2.5f;    // seconds
    public float raskoComboTimeRatio = 1, yestinComboTimeRatio = 1, borrakComboTimeRatio = 1, pellwinComboTimeRatio = 1;

    ComboInfo[] comboInfos = [];
    bool comboInitDone;

    public ComboInfo[] GetComboInfo() => comboInfos;

    /// Seconds that this hero's combo lasts without a hit.
    public float GetMaxTimeCombo(PlayerPrefabType type) => maxTimeWithoutHitComboMeter * type switch
    {
        PlayerPrefabType.Yestin => yestinComboTimeRatio,
        PlayerPrefabType.Borrak => borrakComboTimeRatio,
        PlayerPrefabType.Pellwin => pellwinComboTimeRatio,
        _ => raskoComboTimeRatio,
    };

    /// 1 at a hit, 0 when the combo is over.
    public float GetComboTimeLeftRatio(int panel) =>
        HasCombo(panel) && comboInfos[panel] is { comboValue: > 0 } combo ? 1 - combo.timeSinceLastHit / GetMaxTimeCombo(combo.playerType) : 0;

    /// Returns how many thresholds the panel's combo has reached. For characters without a panel, everything is unlocked.
    public int GetUnlockedComboThresholdCount(int playerPrefabIndex) =>
        HasCombo(playerPrefabIndex) ? comboInfos[playerPrefabIndex].unlockedComboThresholdCount : int.MaxValue;

    bool HasCombo(int panel) => (uint)panel < comboInfos.Length;

    /// Creates one combo for each panel, as soon as the HUD exists.
    public void InitComboInfos()
    {
        if (comboInitDone || PlayerUI.Current == null) return;
        comboInitDone = true;
        comboInfos = new ComboInfo[PlayerUI.Current.playerUIData.Length];
        for (int i = 0; i < comboInfos.Length; i++) comboInfos[i] = new();
    }

    // An attack counts once, however many it hits.
    void OnPlayerHitEnemy(object hit)
    {
        InitComboInfos();
        if (hit is not FightComponent.HitInfo { attacker: var attacker } || attacker == null) return;
        var character = attacker.Get<Custom2DController>();
        if (character == null || character.isTransformation || SpecialRules.IsRuleActive(SpecialRules.RuleType.PlayerSubtype)) return;
        int panel = character.GetIdPlayerUI_ID();
        if (!HasCombo(panel)) return;
        var combo = comboInfos[panel];
        combo.timeSinceLastHit = 0;
        if (character.Fight == null || !character.Fight.HitSomethingThisAttack) IncreaseCombo(combo, character);
        Show(panel, combo.comboValue, false, true);
    }

    void IncreaseCombo(ComboInfo combo, Custom2DController character)
    {
        combo.playerType = character.GetPlayerPrefabType();
        combo.comboValue++;
        combo.unlockedComboThresholdCount = CountThresholds(combo.comboValue);
        if (combo.comboValue >= AchievementCombo && AchievementManager.singleton.Is(out var achievements))
            achievements.CheckAchievementsStatusByName(AchievementName.Combo, character);
    }

    int CountThresholds(int combo)
    {
        int count = 0;
        while (count < comboStepsThreshold.Length && combo >= comboStepsThreshold[count]) count++;
        return count;
    }

    void CountDownCombos()
    {
        for (int i = 0; i < comboInfos.Length; i++)
        {
            var combo = comboInfos[i];
            if (combo.comboValue < 1) continue;
            combo.timeSinceLastHit += Clock.Delta;
            if (combo.timeSinceLastHit > GetMaxTimeCombo(combo.playerType)) EndCombo(i, true);
        }
    }

    /// Ends the combo without turning it into power.
    public void ResetCombo(int playerPrefabIndex)
    {
        if (HasCombo(playerPrefabIndex)) EndCombo(playerPrefabIndex, false);
    }

    void EndCombo(int panel, bool getMana)
    {
        var combo = comboInfos[panel];
        if (getMana)
        {
            int points = (int)(GlobalGameParam.singleton.comboMeterManaPerCombo * combo.comboValue);
            TavikUtility.RunAfter(() => AddMana(panel, points), TimeUntilMana);
        }
        (combo.comboValue, combo.timeSinceLastHit, combo.unlockedComboThresholdCount) = (0, 0, 0);
        Show(panel, 0, getMana, false);
    }

    static void Show(int panel, int combo, bool getMana, bool hitAnim)
    {
        if (PlayerUI.Current != null) PlayerUI.Current.UpdateComboMeterValue(panel, combo, getMana, hitAnim);
    }

    public static void AddMana(int index, int comboValue)
    {
        var hero = PlayerNetSpawner.SpawnedPlayers.Find(each => each != null && each.GetIdPlayerUI_ID() == index);
        if (hero != null && hero.GetIsPlayer() && hero.FightP != null) hero.FightP.AddPowerUpPoint(comboValue);
    }
}
