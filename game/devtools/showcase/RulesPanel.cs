/// Shows the rules that apply now: how fast time runs, the mode and its time, the first hero's combo.
public class RulesPanel : Behaviour
{
    const float UpdateInterval = 0.1f;          // real seconds

    public override void OnStart()
    {
        GlobalGameplayManager.singleton.InitGameMode();
        GlobalGameplayManager.singleton.InitComboInfos();
        Run(WriteRules());
    }

    IEnumerator<Wait> WriteRules()
    {
        var rules = GlobalGameplayManager.singleton;
        var text = Get<Text>();
        while (true)
        {
            int combo = rules.GetComboInfo() is { Length: > 0 } combos ? combos[0].comboValue : 0;
            text.text = $"{rules.GetCurrentGameMode()}   {rules.adventureBehavior.GetElapsedTime():0.0} s   speed {TimeManager.CurrentTimeScale:0.00}   combo {combo}";
            yield return Wait.RealSeconds(UpdateInterval);
        }
    }
}
