/// A box within a box: its effect grows from nothing at the edge of the outer box to full strength in the inner one.
public abstract class DistanceInterpolate : CameraRatioDependant, IChecked
{
    const float ShortestPause = 0.25f, LongestPause = 0.5f;     // seconds between two checks; picked at random for each zone

    public SceneObject exteriorZoneGo, centerZoneGo;            // by default, its children "ExteriorZone" and "CenterZone"
    public bool setExteriorZoneOnCenter;                        // the effect has full strength everywhere in the outer box

    protected BoxCollider exteriorCollider, centerCollider;

    readonly List<SceneObject> positionsInsideCenterTrigger = new(), positionsInsideExteriorTrigger = new();
    CollidingEnumerator centerTrigger, exteriorTrigger;
    Routine interpolateRun;
    Wait waitForSeconds;
    bool isValid;

    protected abstract void DoSomethingWithCenterTriggerObjects(List<SceneObject> touching);
    protected abstract void DoSomethingWithExteriorTriggerObjects(List<SceneObject> touching);

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (exteriorZoneGo == null && Transform.Find("ExteriorZone") == null) yield return new(nameof(exteriorZoneGo), "is empty: give it a child \"ExteriorZone\" with a BoxCollider");
        if (centerZoneGo == null && Transform.Find("CenterZone") == null) yield return new(nameof(centerZoneGo), "is empty: give it a child \"CenterZone\" with a BoxCollider");
    }

    public override void OnEnabled()
    {
        waitForSeconds = Wait.Seconds(Dice.Shared.Float(ShortestPause, LongestPause));
        isValid = FindZones();
        positionsInsideCenterTrigger.Clear();
        positionsInsideExteriorTrigger.Clear();
    }

    bool FindZones()
    {
        if (exteriorZoneGo == null && Transform.Find("ExteriorZone").Is(out var exterior)) exteriorZoneGo = exterior.Object;
        if (centerZoneGo == null && Transform.Find("CenterZone").Is(out var center)) centerZoneGo = center.Object;
        if (exteriorZoneGo == null || centerZoneGo == null)
        {
            TavikDebug.DebugLogError("missing ExteriorZone or CenterZone GOs on " + Object + " childs. Check naming !");
            return false;
        }
        return FindPart(centerZoneGo, nameof(centerZoneGo), nameof(CollidingEnumerator), out centerTrigger)
            & FindPart(exteriorZoneGo, nameof(exteriorZoneGo), nameof(CollidingEnumerator), out exteriorTrigger)
            & FindPart(centerZoneGo, nameof(centerZoneGo), "BoxCollider2D", out centerCollider)
            & FindPart(exteriorZoneGo, nameof(exteriorZoneGo), "BoxCollider2D", out exteriorCollider);
    }

    bool FindPart<T>(SceneObject zone, string field, string kind, out T part) where T : Component
    {
        if (zone.Get<T>().Is(out part)) return true;
        TavikDebug.DebugLogError($"{field} does not have a {kind} Component,  in DistanceInterpolate on {Object}");
        return false;
    }

    public override void OnStart()
    {
        if (GlobalGameplayManager.singleton.Is(out var manager)) TavikUtility.RunWhenTrue(manager, StartInterpolate, static () => ScenesLoader.LoadingFinished);
    }

    public override void OnDisabled() => StopRoutines();

    public override void OnFrame()
    {
        if (isValid && !interpolateRun.IsRunning && centerTrigger.GetCollidingObjectCount() + exteriorTrigger.GetCollidingObjectCount() > 0) StartInterpolate();
    }

    public void StartInterpolate()
    {
        interpolateRun.Stop();
        if (this != null && isValid && IsOnAndActive) interpolateRun = Run(KeepInterpolating());
    }

    IEnumerator<Wait> KeepInterpolating()
    {
        do
        {
            Interpolate();
            yield return waitForSeconds;
        }
        while (positionsInsideExteriorTrigger.Count > 0 || centerTrigger.GetCollidingObjectCount() > 0
            || PlayerCamera.singleton.Is(out var camera) && exteriorCollider.Contains(camera.GetCameraCompPosition().Flat()));
        ClearEffect();
    }

    protected virtual void ClearEffect() { }

    protected virtual void Interpolate()
    {
        DoSomethingWithCenterTriggerObjects(ReadObjects(centerTrigger, positionsInsideCenterTrigger));
        DoSomethingWithExteriorTriggerObjects(ReadObjects(exteriorTrigger, positionsInsideExteriorTrigger));
    }

    static List<SceneObject> ReadObjects(CollidingEnumerator zone, List<SceneObject> into)
    {
        into.Clear();
        into.AddRange(zone.ObjectsColliding);
        return into;
    }

    /// Returns 1 just outside the inner box, 0 at the edge of the outer one, and NaN inside the inner box or on its border.
    public static float GetRatioCollider(Vector2 position, BoxCollider centerCollider, BoxCollider exteriorCollider)
    {
        Rect inner = centerCollider.Bounds, outer = exteriorCollider.Bounds;
        var nearest = Vector2.Clamp(position, inner.Min, inner.Max);
        var rim = Vector2.Clamp(nearest + Unit(position - nearest) * outer.Size.Length(), outer.Min, outer.Max);
        float distance = Vector2.Distance(position, nearest), whole = Vector2.Distance(nearest, rim);
        return Math.Clamp(1 - distance / (whole == 0 ? distance : whole), 0, 1);
    }
}
