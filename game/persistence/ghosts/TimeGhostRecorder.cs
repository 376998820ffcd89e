using static TimeGhost;

/// Records where the first hero is and what he does, for the ghost of this run.
public class TimeGhostRecorder : Behaviour
{
    public const int ControlledId = 10;         // recorded instead of the hero's id while he steers a creature

    public int maxGhostActionsCount = 6000;     // a quarter of an hour

    List<TimeGhostAction> timeGhostActions = new();
    float lastStep;                             // seconds since the last recorded moment
    int step;

    public bool Started { get; private set; }
    public int MomentCount => step;

    /// Creates all moments in advance, so that nothing is allocated during play.
    public void Initialize()
    {
        (lastStep, step, Started, Enabled) = (0, 0, false, true);
        timeGhostActions = [.. Enumerable.Range(0, maxGhostActionsCount).Select(static _ => new TimeGhostAction())];
    }

    public void StartRecord() => Started = true;

    /// Call it once a frame, with null while there is no hero.
    public void UpdateRecord(Custom2DController controller)
    {
        if (!Started) return;
        if (step >= timeGhostActions.Count)
        {
            Enabled = false;
            return;
        }
        for (; lastStep > TIME_BETWEEN_STEPS && step < timeGhostActions.Count; lastStep -= TIME_BETWEEN_STEPS) RecordMoment(timeGhostActions[step++], controller);
        lastStep += Clock.Delta;
    }

    static void RecordMoment(TimeGhostAction moment, Custom2DController hero)
    {
        if (hero == null)
        {
            moment.currentAnim = HiddenState;
            return;
        }
        var body = hero.Transform;
        (moment.x, moment.y, moment.rot, moment.dir) = (body.Position.X, body.Position.Y, body.Angle, (byte)(body.LocalScale.X > 0 ? 0 : 1));
        if (hero.GetIsControlled()) moment.changePlayerID = ControlledId;
        else
        {
            (moment.currentAnim, moment.animRatio) = (hero.GetCurrentAnimName(), hero.CurrentStateInfo.NormalizedTime);
            moment.changePlayerID = (ushort)TimeGhostManager.GetRealPrefabIdDependingOnPlayerId(hero.GetIdPlayerUI_ID());
        }
        if (hero.customAnimator.Is(out var looks) && !looks.MeshRenderer.Enabled) moment.currentAnim = HiddenState;
    }

    /// Replaces the level's ghost with what has been recorded of this run. The next save writes the new ghost to the file.
    public void SaveData()
    {
        if (!GlobalGameParam.singleton.timeGhost) return;
        var record = SaveManager.GetCurrentlevelGhostData();
        if (record.allGhosts.Count == 0) record.allGhosts.Add(null);
        record.allGhosts[0] = new() { ghostValues = timeGhostActions.GetRange(0, step) };
        SaveManager.SaveCurrentLevelGhostsData();
    }
}
