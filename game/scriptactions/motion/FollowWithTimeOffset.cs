namespace ScriptActions;

/// Things follow a leader in a row: each goes where the one ahead of it was a moment ago.
public class FollowWithTimeOffset : ScriptAction
{
    [Needed] public ScriptVariable<SceneObject> target = new();                         // the leader
    public ScriptVariable<List<SceneObject>> followers = new();                         // from first to last
    public ScriptVariable<float> timeOffsetPerObject = 0.2f;                            // seconds behind the one ahead
    public ScriptVariable<float> movementSpeed = 15f;                                   // units a second at most
    public ScriptVariable<float> xOffsetPerFollower = 0.5f, yOffsetPerFollower = 2f;    // units from the one ahead; both are reversed if the leader looks right
    public ScriptVariable<Vector3> globalOffset = new();                                // added for the first follower
    public bool followZ;

    /// Recent places of the leader or of one follower.
    class FollowerData(SceneObject target)
    {
        public record struct TimeAndPos(double time, Vector2 position);

        public readonly SceneObject target = target;
        public readonly List<TimeAndPos> lastTargetPositions = new();           // oldest first
        public float currentTime;                                               // seconds since the first place was recorded

        public void RecordPlace(Vector2 offset, float patience)
        {
            currentTime += Clock.Delta;
            lastTargetPositions.Add(new(currentTime, target.Transform.Position.Flat() + offset));
            if (IsLate(patience)) lastTargetPositions.RemoveAt(0);
        }

        public void CatchUp(float patience)
        {
            while (IsLate(patience)) lastTargetPositions.RemoveAt(0);
        }

        bool IsLate(float patience) => lastTargetPositions is [var oldest, ..] && oldest.time < currentTime - patience;
    }

    readonly List<FollowerData> allFollowerData = new();                        // the leader first
    Custom2DController controller;                                              // of the leader; null if it isn't a character
    SceneObject lastTarget;

    public override void OnEnter()
    {
        allFollowerData.Clear();
        lastTarget = null;
    }

    public override void OnFrame()
    {
        if (PauseManager.IsPaused) return;
        if (target.value.Is(out var leader) && leader != lastTarget) SetLeader(leader);
        RecordPlaces();
        UpdateFollowers();
        for (int i = 1; i < allFollowerData.Count; i++) MoveFollower(allFollowerData[i - 1], allFollowerData[i].target.Transform, isFirst: i == 1);
    }

    void SetLeader(SceneObject leader)
    {
        (lastTarget, controller) = (leader, leader.GetAbove<Custom2DController>());
        allFollowerData.RemoveAll(each => each.target == leader);
        allFollowerData.Insert(0, new(leader));
    }

    void RecordPlaces()
    {
        var offset = new Vector2(xOffsetPerFollower.value, yOffsetPerFollower.value);
        if (controller != null && controller.GetSpriteDirection() >= 0) offset = -offset;
        foreach (var each in allFollowerData)
            if (each.target != null) each.RecordPlace(offset, timeOffsetPerObject.value);
        if (allFollowerData is [_, var only]) only.CatchUp(timeOffsetPerObject.value);
    }

    // New followers join at the end. When one is gone, those behind close the gap.
    void UpdateFollowers()
    {
        if (followers.value is { } all)
            foreach (var each in all)
                if (each != null && !IsFollowing(each)) allFollowerData.Add(new(each));
        for (int i = allFollowerData.Count - 1; i >= 0; i--)
            if (allFollowerData[i].target is var one && (one == null || one != target.value && followers.value?.Contains(one) != true)) allFollowerData.RemoveAt(i);
    }

    bool IsFollowing(SceneObject follower)
    {
        foreach (var each in allFollowerData)
            if (each.target == follower) return true;
        return false;
    }

    void MoveFollower(FollowerData ahead, Transform behind, bool isFirst)
    {
        if (ahead.lastTargetPositions is not [var oldest, ..]) return;
        var goal = oldest.position + (isFirst ? globalOffset.value.Flat() : Vector2.Zero);
        var place = Approach(behind.Position, goal.WithZ(0), Clock.Delta * movementSpeed.value);
        behind.Position = followZ ? place : place with { Z = behind.Position.Z };
    }
}
