/// While the middle of the heroes is in this zone, a place attracts the camera: a little, strongly, or so that nothing else counts.
public class InfluenceCameraTrigger : CameraRatioDependant, IChecked
{
    public enum InfluenceType { small = 0, medium = 1, infinite = 2 }

    public enum InfiniteInfluenceTransitionInSpeed { fast = 0, Slow = 1, VerySlow = 2, VeryVerySlow = 3 }

    const float PauseAfterStop = 1;                 // seconds for which a zone does nothing after it was stopped
    const float WeakestShare = 0.3f;                // share of the pull that is left at the zone's rim

    public Transform target;                        // the place that attracts the camera; by default, the zone itself
    public Collider myCol;
    public InfluenceType influenceType = InfluenceType.medium;
    public InfiniteInfluenceTransitionInSpeed infiniteInfluenceTransitionInSpeed;
    public bool influenceDependOnDistanceToCenter;
    public bool cineResetBehavior = true;           // when a cutscene begins, the zone stops attracting the camera at once
    public bool infiniteWeight;

    static readonly List<InfluenceCameraTrigger> currentMapInfluences = new();

    PlayerCamera.InfluenceTarget influenceTarget;
    Transform influenceTransform;
    Routine influence;                              // fades the pull of a zone that was switched off
    bool influenceOn, wasActive = true, lastFrameWasActive;
    float nextUpdate, timeSinceActive, timeSinceInactive, influenceOnStop;
    float influenceWeight = 10, toInfluenceTime = 1, backToNormalTime = 1, baseFullMoveSpeed = 0.05f;

    static PlayerCamera Rig => PlayerCamera.singleton;
    static bool IsCameraBusy => CinematicManager.isInCinematic || PlayerCamera.FilmMode;

    /// Whether the camera is released at once instead of gently: no hero is left, or the camera was just put elsewhere.
    public static bool IsReturnInstant => PlayerNetSpawner.SpawnedPlayers.Count == 0 || PlayerNetSpawner.nextOutIsInstant;

    public float BackToNormalTime => IsReturnInstant ? 0 : backToNormalTime;

    public IEnumerable<Mistake> SetupMistakes() => myCol != null ? [] : this.Needs<Collider>();

    public override void OnStart()
    {
        if (target == null) target = Transform;
        if (myCol == null) myCol = Get<Collider>();
        if (myCol == null) TavikDebug.DebugLogError("No Collider2D in InfluenceCameraTrigger " + Name);
        if (influenceTransform == null) influenceTransform = Transform.Find("FollowRailTarget");
        if (influenceTransform == null) influenceTransform = new SceneObject("FollowInfluenceTarget", Transform).Transform;
        influenceTransform.Position = target.Position;
        influenceTarget = new() { influenceTarget = influenceTransform };
        currentMapInfluences.AddUniqueList(this);
        ApplyInfluenceType();
    }

    void ApplyInfluenceType()
    {
        infiniteWeight |= influenceType == InfluenceType.infinite;
        if (!infiniteWeight) (influenceWeight, toInfluenceTime, backToNormalTime) = influenceType == InfluenceType.small ? (1, 1.75f, 2f) : (5, 2f, 1.5f);
        else (toInfluenceTime, backToNormalTime, baseFullMoveSpeed) = infiniteInfluenceTransitionInSpeed switch
        {
            InfiniteInfluenceTransitionInSpeed.Slow => (10, 6.65f, 0.03f),
            InfiniteInfluenceTransitionInSpeed.VerySlow => (20, 9.95f, 0.02f),
            InfiniteInfluenceTransitionInSpeed.VeryVerySlow => (50, 19.85f, 0),
            _ => (5, 5, 0.05f),
        };
    }

    public override void OnEnabled() => influence.Stop();

    public override void OnDisabled()
    {
        if (influenceOn && Rig != null && !influence.IsRunning) influence = Rig.Run(FadeOut());
    }

    public override void OnDestroyed()
    {
        if (influenceOn) StopInfluence();
        currentMapInfluences.Remove(this);
    }

    public override void OnFrame()
    {
        if (influenceTarget is null || Rig == null) return;
        if (!IsCameraBusy && Rig.influenceCooldown <= 0) UpdateInfluence(isOn: true);
        else
        {
            if (influenceOn && !infiniteWeight && cineResetBehavior) EndInfluence();
            wasActive = false;
        }
    }

    IEnumerator<Wait> FadeOut()
    {
        while (influenceOn && this != null)
        {
            if (IsCameraBusy) (wasActive, timeSinceActive) = (false, 0);
            else UpdateInfluence(isOn: false);
            yield return Wait.NextFrame;
        }
    }

    void UpdateInfluence(bool isOn)
    {
        if (!wasActive && (cineResetBehavior || !isOn)) timeSinceActive = timeSinceInactive = 0;
        wasActive = true;
        if (nextUpdate > 0) nextUpdate -= Clock.Delta;
        else if (myCol != null && target != null)
        {
            influenceTransform.Position = target.Position with { Z = 0 };
            var heroes = PlayerCamera.FindCurrentPlayersCenterPoint(true, false).Flat();
            bool isInside = isOn && PlayerNetSpawner.SpawnedPlayers.Count > 0 && myCol.Contains(heroes);
            if (isInside && !influenceOn) BeginInfluence();
            else if (isInside) PullCamera(heroes);
            else if (influenceOn) FadeInfluence();
        }
    }

    void BeginInfluence()
    {
        (influenceOn, lastFrameWasActive, timeSinceActive, influenceOnStop) = (true, true, 0, 0);
        if (infiniteWeight) LeadCamera(true, baseFullMoveSpeed, toInfluenceTime);
    }

    void LeadCamera(bool leads, float firstSpeed, float seconds)
    {
        Rig.GetCamTargetInUpdate = !leads;
        Rig.SetCamTarget(target.Position);
        PlayerCamera.ChangeAllMovementMultiplier(firstSpeed, 1, seconds, PlayerCamera.AllMov.both, true);
    }

    void PullCamera(Vector2 heroes)
    {
        if (!lastFrameWasActive) (lastFrameWasActive, timeSinceActive, influenceOnStop) = (true, 0, influenceTarget.influence);
        if (Rig.InfluencesCount() <= 1) timeSinceActive += Clock.Delta;         // the pull doesn't grow while another zone pulls too
        if (infiniteWeight)
        {
            Rig.SetCamTarget(target.Position);
            return;
        }
        float grown = MathF.Min(timeSinceActive / toInfluenceTime, 1);
        influenceTarget.influence = MathF.Max(influenceOnStop, influenceWeight * (influenceDependOnDistanceToCenter ? grown * Nearness(heroes) : Eased(grown)));
        Rig.AddInfluence(influenceTarget);
    }

    float Nearness(Vector2 heroes) => Math.Clamp(1 - Vector2.DistanceSquared(heroes, myCol.GetCenter()) / float.Pow(myCol.GetRange(), 2), WeakestShare, 1);

    static float Eased(float share) => CameraBlends.EaseBy(GlobalGameParam.singleton.influenceCamOutCurveInfluence, share);

    void FadeInfluence()
    {
        if (infiniteWeight) LeadCamera(false, 0, BackToNormalTime);
        if (lastFrameWasActive) (lastFrameWasActive, timeSinceActive, timeSinceInactive, influenceOnStop) = (false, 0, 0, influenceTarget.influence);
        timeSinceInactive += Clock.Delta;
        float left = IsReturnInstant || infiniteWeight ? 0 : 1 - timeSinceInactive / backToNormalTime;
        if (left > 0) influenceTarget.influence = influenceOnStop * Eased(left);
        else EndInfluence();
    }

    void EndInfluence()
    {
        (influenceOn, timeSinceActive, influenceTarget.influence) = (false, 0, 0);
        if (Rig != null) Rig.RemoveInfluence(influenceTarget);
    }

    public void StopInfluence()
    {
        nextUpdate = PauseAfterStop;
        influence.Stop();
        if (influenceTarget is not null) EndInfluence();
        if (infiniteWeight && Rig != null) Rig.GetCamTargetInUpdate = true;
    }

    public static void StopInfluenceAll()
    {
        currentMapInfluences.RemoveAll(static zone => zone == null);
        foreach (var zone in currentMapInfluences) zone.StopInfluence();
    }
}
