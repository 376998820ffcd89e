/// Starts a cutscene: when a hero enters its zone, when a switch says so, or with the level. It can also send the heroes to a place.
public class CinematicZoneTrigger : Activable, IChecked
{
    const float MIN_CINE_TRANS_IN = 1.5f, MAX_CINE_TRANS_OUT = 1.5f;            // seconds that the camera must take at least to move in, and to move out (despite the name), or it would jolt

    [Needed] public Cutscene cinematicToLaunch;
    [Needed] public Camera cinematicCameraStart;
    public bool cutTransitionsIn, cutTransitionsOut;
    public float transitionInTime = 2, transitionOutTime = 4;                   // seconds
    public Curve transitionCurveIn, transitionCurveOut;
    public CinematicManager.EndOfCineAdditionalParameters endOfCineAdditionalParameters = new();
    public bool triggerOnlyOnce = true, launchOnTriggerEnter = true, playAtStart;
    public bool useMainCamera = true, canSkip = true;
    public bool makePlayersInvisible = true;                                    // to enemies; players still see them
    public Transform playersGoToThisTarget;                                     // where the heroes run once the cutscene has started
    public float offsetPerPlayer;                                               // units between the heroes at that target

    bool canTrigger, hasBeenTriggered;
    Custom2DController controllerThatEntered;                                   // the last character that touched the zone

    bool IsLevelReady => ScenesLoader.GetIsLoaded() && (canTrigger || PlayerNetSpawner.MyInstance.Is(out var roster) && roster.firstPlayersAlreadySpawned);

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (transitionInTime is > 0 and < MIN_CINE_TRANS_IN) yield return TooQuick(nameof(transitionInTime), MIN_CINE_TRANS_IN);
        if (transitionOutTime is > 0 and < MAX_CINE_TRANS_OUT) yield return TooQuick(nameof(transitionOutTime), MAX_CINE_TRANS_OUT);
    }

    static Mistake TooQuick(string field, float least) => new(field, $"lets the camera rush: give it {least} s at least, or 0 for a cut");

    public override void OnWake()
    {
        if (cinematicToLaunch != null) cinematicToLaunch.Prepare();
        if (cutTransitionsOut) (transitionOutTime, transitionCurveOut) = (0, Curve.Constant(1));
    }

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.MoveCameraToGoodPlaceDone, AllowStart);

    public override void OnDisabled()
    {
        canTrigger = false;
        EventManager.RemoveListener(CustomMessage.MoveCameraToGoodPlaceDone, AllowStart);
    }

    void AllowStart(object unused) => canTrigger = true;

    public override void OnStart()
    {
        if (cinematicCameraStart == null) TavikDebug.DebugLog("CinematicZoneTrigger " + Name + " has no CinematicCamera linked");
        if (cinematicToLaunch == null) TavikDebug.DebugLog("CinematicZoneTrigger " + Name + " has no cinematic linked");
        if (playAtStart) TavikUtility.RunAfterWithCoroutine(this, EffectiveStartCinematic, GlobalGameParam.singleton.loadingFadeTime);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (launchOnTriggerEnter) LaunchCine(contact.Other.Object);
    }

    public void LaunchCine(SceneObject toucher)
    {
        if (!toucher.GetAbove<Custom2DController>().Is(out var character)) return;
        controllerThatEntered = character;
        if (character.GetIsPlayerOrControlled() && !CinematicManager.isInCinematic) TryLaunchCine();        // heroes who are led through the zone by a cinematic don't start another one
    }

    public override void Activate() => TryLaunchCine();

    public void TryLaunchCine()
    {
        if (!hasBeenTriggered || !triggerOnlyOnce) TavikUtility.RunAfterOneFixedFrame(EffectiveStartCinematic);
    }

    public void EffectiveStartCinematic()
    {
        if (this == null || cinematicCameraStart == null || cinematicToLaunch == null) return;
        hasBeenTriggered = true;
        TavikUtility.RunWhenTrue(this, StartAndGatherHeroes, () => IsLevelReady);
    }

    void StartAndGatherHeroes()
    {
        CinematicManager.StartCinematic(cinematicToLaunch, cinematicCameraStart, cutTransitionsIn, cutTransitionsOut, transitionInTime, transitionOutTime,
            transitionCurveIn, transitionCurveOut, useMainCamera, makePlayersInvisible, endOfCineAdditionalParameters, canSkip);
        if (playersGoToThisTarget == null || controllerThatEntered == null) return;
        HeroRuns.GatherAt(controllerThatEntered);
        TavikUtility.RunWhenTrue(this, () => HeroRuns.Send(playersGoToThisTarget.Position.Flat(), offsetPerPlayer), CanStartMovingPlayers);
    }

    /// Whether no hero is transformed.
    public static bool CanStartMovingPlayers() => !PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && hero.isTransformation);
}
