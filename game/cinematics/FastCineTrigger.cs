/// A tour of the level without a cutscene: the heroes stand still while the camera goes from place to place, and back to them.
public partial class FastCineTrigger : Behaviour, IChecked
{
    public class FastCineTarget
    {
        public Transform target;                                    // the camera's place, including its distance from the level
        public bool teleportCam;                                    // jumps there behind a black screen instead of gliding
        public float offsetTimeStayOnTarget;                        // seconds that the camera stays longer than usual
    }

    public bool triggerOnlyOnce = true, launchOnTriggerEnter = true, playOnEnable;
    public bool atEndTeleportCamToStartPosition;                    // if off, the camera returns to where the heroes are by then
    public bool canSkip = true;
    public FastCineTarget[] allTargets = [];
    public Transform targetAllPlayers;                              // where the heroes go during the tour
    public float speedRatioMovePlayer = 1;                          // share of the speed that a fully pushed stick gives
    public bool teleportInsteadOfWalk;
    public bool resetBehaviorAtEnd = true;
    public float offsetPerPlayer;                                   // units between the heroes when they stand at `targetAllPlayers`
    public float directionAtEnd = 1;                                // the direction in which the heroes look when they have arrived
    public bool canTakeInterpolateTriggerDuringCine;
    public float reactivateInfluenceAfter = 2;                      // seconds after the camera's tour of the level until zones may attract the camera again

    bool hasBeenTriggered, thisCinePlaying;
    Custom2DController controllerThatEntered;                       // the last character that touched the zone

    static PlayerCamera Rig => PlayerCamera.singleton;

    public IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var (i, stop) in allTargets.Index())
            if (stop?.target != null && stop.target.Position.Z >= 0)
                yield return new(nameof(allTargets), $"would move the camera into the level itself at entry {i + 1}: use a CameraMarks.Viewpoint");
    }

    public override void OnEnabled()
    {
        if (currentCineTarget == null) currentCineTarget = new SceneObject("FastCineTarget", Transform).Transform;
        EventManager.AddListener(CustomMessage.StartLoadingAll, OnStartLoadScene);
        EventManager.AddListener(CustomMessage.DisplayEndLevelMenu, OnDisplayEndOfLevel);
        EventManager.AddListener(CustomMessage.CinematicEnd, OnCinematicEnd);
        if (playOnEnable) EffectiveStartCinematic();
    }

    /// If the camera is on its tour of the level, ends the tour properly, or the heroes would never move again.
    public override void OnDisabled()
    {
        OnStartLoadScene(null);
        EventManager.RemoveListener(CustomMessage.StartLoadingAll, OnStartLoadScene);
        EventManager.RemoveListener(CustomMessage.DisplayEndLevelMenu, OnDisplayEndOfLevel);
        EventManager.RemoveListener(CustomMessage.CinematicEnd, OnCinematicEnd);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (launchOnTriggerEnter) LaunchCine(contact.Other.Object);
    }

    public void LaunchCine(SceneObject toucher)
    {
        if (!toucher.GetAbove<Custom2DController>().Is(out var character)) return;
        controllerThatEntered = character;
        if (character.GetIsPlayerOrControlled()) TryLaunchCine();
    }

    public void TryLaunchCine()
    {
        if (!hasBeenTriggered || !triggerOnlyOnce) EffectiveStartCinematic();
    }

    public void EffectiveStartCinematic()
    {
        if (CinematicManager.isInCinematic || thisCinePlaying || Rig == null) return;
        hasBeenTriggered = thisCinePlaying = true;
        CinematicManager.StartFastCinematic(true, canSkip);
        TakeCamera();
        if (targetAllPlayers != null) BringHeroes();
    }

    void BringHeroes()
    {
        if (teleportInsteadOfWalk) GlobalGameplayManager.TeleportAllPlayerTo(targetAllPlayers.Object, false, null, Vector3.Zero, null);
        else if (controllerThatEntered != null)
        {
            HeroRuns.GatherAt(controllerThatEntered);
            HeroRuns.Send(targetAllPlayers.Position.Flat(), offsetPerPlayer, speedRatioMovePlayer, directionAtEnd);
        }
    }

    public void OnStartLoadScene(object unused)
    {
        if (thisCinePlaying) CinematicManager.StopCurrentFastCine();
    }

    /// When the level's results appear, the camera stops where it is.
    public void OnDisplayEndOfLevel(object unused) => cineRoutine.Stop();

    // Cleans up, whatever has ended the cinematic.
    void OnCinematicEnd(object unused)
    {
        if (!thisCinePlaying) return;
        thisCinePlaying = false;
        cineRoutine.Stop();
        firstBlendRoutine.Stop();
        if (Rig != null)
        {
            if (!isCameraBack) GiveCameraBack();
            Rig.canTakeInterpolateTriggerDuringCine = lastCanTakeInterpolate;
        }
        if (!resetBehaviorAtEnd) return;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers.ToArray())
            if (hero != null) hero.ResetBehavior(false, true, false);
    }
}
