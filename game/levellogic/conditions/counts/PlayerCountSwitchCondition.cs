/// Holds while the `PlayersReference` beside it stands for so many heroes.
public class PlayerCountSwitchCondition : SwitchCondition, IChecked
{
    public int valueNeeded;
    public TavikMath.FloatConditionType conditionType;
    public bool onlyCheckFistTime;                  // it holds for good from the first time

    PlayersReference playersRef;
    bool alreadyDone;

    public IEnumerable<Mistake> Mistakes() => this.Needs<PlayersReference>();

    public override void OnWake() => playersRef = Get<PlayersReference>();

    public override void OnFrame()
    {
        if (alreadyDone || playersRef == null) return;
        bool holds = TavikMath.CompareValues(playersRef.References.Count, valueNeeded, conditionType);
        alreadyDone = holds && onlyCheckFistTime;
        OnConditionChanged(holds, false);
    }
}
