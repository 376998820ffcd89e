using static SpecialRules;

/// All heroes take another form, such as that of a child. The rule's value says which: it is a `PlayerSubType`.
public class PlayerSubtypeRule : SpecialRule
{
    public override void OnApplyRule(SpecialRuleParameters parameters)
    {
        if (parameters.floatValues is [var form, ..]) SetForm((PlayerSubType)(int)form);
        PlayerNetSpawner.RespawnAllAlivePlayers();
        PlayerNetSpawner.UpdateAllPlayerPortraits();
    }

    public override void OnDisableRule(SpecialRuleParameters parameters)
    {
        SetForm(PlayerSubType.Normal);
        if (!CustomSceneManager.InPreSceneLoading) PlayerNetSpawner.RespawnAllAlivePlayers();
        PlayerNetSpawner.UpdateAllPlayerPortraits();
    }

    static void SetForm(PlayerSubType form)
    {
        foreach (var hero in PlayerNetSpawner.MyInstance.currentPlayersPrefabs) hero.overridePlayerSubTypeIndex = hero.AvailableFormFor(form);
    }
}
