/// Is on while the `PlayersReference` on the same object contains the right number of heroes.
public class PlayerCountSwitchCondition : SwitchCondition, IChecked
{
    public int valueNeeded;
    public TavikMath.FloatConditionType conditionType;
    public bool onlyCheckFistTime;                  // stays on after the first time
    public bool friendsToo;                         // computer-played heroes count too
    public bool wholeParty;                         // everybody who plays counts, even beaten heroes and those who ride a beast

    PlayersReference playersRef;
    bool alreadyDone;
    int countedVersion;                             // the `RosterVersion` for which the heroes were last counted

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<PlayersReference>();

    public override void OnWake() => playersRef = Get<PlayersReference>();

    public override void OnEnabled() => countedVersion = -1;

    public override void OnFrame()
    {
        if (alreadyDone || playersRef == null || countedVersion == PlayerNetSpawner.RosterVersion && !playersRef.HasZone) return;
        countedVersion = PlayerNetSpawner.RosterVersion;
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
