/// Holds while the `PlayersReference` beside it stands for so many heroes.
public class PlayerCountSwitchCondition : SwitchCondition, IChecked
{
    public int valueNeeded;
    public TavikMath.FloatConditionType conditionType;
    public bool onlyCheckFistTime;                  // it holds for good from the first time
    public bool friendsToo;                         // heroes whom the computer plays count as well
    public bool wholeParty;                         // all who play count, also the beaten and whoever steers a beast

    PlayersReference playersRef;
    bool alreadyDone;
    int counted;                                    // the roster's changes at the last count

    public IEnumerable<Mistake> Mistakes() => this.Needs<PlayersReference>();

    public override void OnWake() => playersRef = Get<PlayersReference>();

    public override void OnEnabled() => counted = -1;

    public override void OnFrame()
    {
        if (alreadyDone || playersRef == null || counted == PlayerNetSpawner.RosterChanges && !playersRef.HasZone) return;
        counted = PlayerNetSpawner.RosterChanges;
        bool holds = TavikMath.CompareValues(wholeParty ? PlayerNetSpawner.ActiveHardwareCount : Count(playersRef.References), valueNeeded, conditionType);
        alreadyDone = holds && onlyCheckFistTime;
        OnConditionChanged(holds, false);
    }

    int Count(IReadOnlyList<EngineObject> heroes)
    {
        int count = 0;
        for (int i = 0; i < heroes.Count; i++)
            if (friendsToo || !PlayerNetSpawner.IsFriend(((SceneObject)heroes[i]).Get<Custom2DController>())) count++;
        return count;
    }
}
