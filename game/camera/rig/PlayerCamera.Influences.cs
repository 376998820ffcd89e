// Places that attract the camera, and how closely it follows the heroes on each axis.
public partial class PlayerCamera
{
    const float normalFollowXValue = 1, normalFollowYValue = 1;

    /// A place that pulls the camera's aim towards itself.
    public class InfluenceTarget
    {
        public Transform influenceTarget;
        public float influence;             // its weight; the heroes' own is 1
        public AllMov type;                 // the axis that it pulls on
    }

    readonly List<InfluenceTarget> allInfluences = new();
    float followX = 1, followY = 1;
    bool startedLerpFollowX, startedLerpFollowY;
    /// <summary>
    /// These hold meaningful values only while the flag of their axis is set.
    /// </summary>
    float timeSinceStartedLerpFollowX, totalTimeLerpFollowX, followXValueWhenLerpStarted,
        timeSinceStartedLerpFollowY, totalTimeLerpFollowY, followYValueWhenLerpStarted;

    public void AddInfluence(InfluenceTarget influence)
    {
        // A target listed twice would pull with double its weight.
        if (!allInfluences.Contains(influence)) allInfluences.Add(influence);
    }

    public void RemoveInfluence(InfluenceTarget influence) => allInfluences.Remove(influence);
    public void ClearAllInfluences() => allInfluences.Clear();
    public int InfluencesCount() => allInfluences.Count;

    /// Changes the target's `influence` to `targetValue` over `time` seconds.
    public Routine FadeInfluence(InfluenceTarget target, float targetValue, float time, bool removeAtEnd, Curve curve) =>
        target is null ? default : Run(Fade(target, targetValue, time, removeAtEnd, curve));

    /// <summary>
    /// Works on the target itself, whether or not it is in the list; only listed targets move the
    /// aim.
    /// </summary>
    IEnumerator<Wait> Fade(InfluenceTarget target, float targetValue, float time, bool removeAtEnd, Curve curve)
    {
        float from = target.influence;
        // With a time of 0 the loop is skipped, so nothing is divided by zero and the final value
        // applies at once.
        for (float elapsed = 0; elapsed < time; elapsed += Clock.Delta)
        {
            float share = elapsed / time;
            target.influence = Blend(from, targetValue, curve is null ? share : curve.At(share));
            yield return Wait.NextFrame;
        }
        // The loop ends before the share reaches 1, so the exact final value is set here.
        target.influence = targetValue;
        if (removeAtEnd) RemoveInfluence(target);
    }

    /// <summary>
    /// Moves the aim to the weighted mean of itself and the targets. With the aim at x = 0 and one
    /// target at x = 30 of influence 2, the result is (0 + 60) / 3 = 20.
    /// </summary>
    void ApplyInfluences()
    {
        if (allInfluences.Count == 0) return;
        float weights = 1;
        var from = cameraPosTarget.Flat();
        var sum = from;
        for (int i = 0; i < allInfluences.Count; i++)
        {
            var pull = allInfluences[i];
            // Skipped before its weight is added, or a missing place would still dilute the other
            // pulls. The entry stays in the list.
            if (pull.influenceTarget == null) continue;
            var place = pull.influenceTarget.Position.Flat();
            // On the other axis the target counts as being at the aim itself. It doesn't shift
            // that axis, but its weight still dampens what other targets do there.
            if (pull.type == AllMov.x) place.Y = from.Y;
            else if (pull.type == AllMov.y) place.X = from.X;
            sum += place * pull.influence;
            weights += pull.influence;
        }
        SetCamTarget((sum / weights).WithZ(0));
    }

    /// How closely the camera follows the heroes on this axis: 0 is not at all, 1 is fully.
    public float FollowX
    {
        get => followX;
        // Setting a value also ends a running return to full, which would otherwise overwrite it
        // at the next update.
        set => (followX, startedLerpFollowX) = (value, false);
    }

    public float FollowY
    {
        get => followY;
        set => (followY, startedLerpFollowY) = (value, false);
    }

    /// Goes back to following fully, over this many seconds.
    public void LerpFollowXToFull(float time) =>
        (startedLerpFollowX, followXValueWhenLerpStarted, timeSinceStartedLerpFollowX, totalTimeLerpFollowX) = (true, followX, 0, MathF.Max(time, float.Epsilon));

    /// <summary>
    /// The lower limit keeps the total above 0, because `Follow` divides by it. With a time of 0,
    /// the first update still gives the old value, and full following comes once time has passed.
    /// </summary>
    public void LerpFollowYToFull(float time) =>
        (startedLerpFollowY, followYValueWhenLerpStarted, timeSinceStartedLerpFollowY, totalTimeLerpFollowY) = (true, followY, 0, MathF.Max(time, float.Epsilon));

    void UpdateFollowing()
    {
        // Without the check, a value set through `FollowX` would be replaced by the end value of
        // an earlier return.
        if (startedLerpFollowX) followX = Follow(ref startedLerpFollowX, followXValueWhenLerpStarted, normalFollowXValue, ref timeSinceStartedLerpFollowX, totalTimeLerpFollowX);
        if (startedLerpFollowY) followY = Follow(ref startedLerpFollowY, followYValueWhenLerpStarted, normalFollowYValue, ref timeSinceStartedLerpFollowY, totalTimeLerpFollowY);
    }

    /// <summary>
    /// The share is taken before time is added, so the first call returns `from`. Once the share
    /// reaches 1, it clears the caller's flag and returns exactly `to`.
    /// </summary>
    static float Follow(ref bool started, float from, float to, ref float elapsed, float total)
    {
        float share = elapsed / total;
        elapsed += TimeManager.SpecialDeltaTime;
        if (share < 1) return Blend(from, to, share);
        started = false;
        return to;
    }
}
