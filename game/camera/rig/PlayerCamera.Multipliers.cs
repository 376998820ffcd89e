// How other code slows the camera down on an axis, or holds it for a while, and lets it go gently.
public partial class PlayerCamera
{
    const float MaxStuckMultiplier = 0.1f, RecoveryTime = 2; // a multiplier this low counts as stuck; seconds in which it then recovers

    Routine changeAllMovementX, changeAllMovementY, changeEnabledMovement;

    /// Whether an important change of speed is running. Less important changes are ignored until it ends.
    public bool lastChangeWasHighPrio { get; private set; }

    public void SetAllMovementMultiplier(float t) => SetAllMovementMultiplier(t, t);
    public void SetAllMovementMultiplier(float tx, float ty) => allMovementMultiplier = new(tx, ty);

    public Vector2 GetAllMovementMultiplier() => allMovementMultiplier;
    public float GetMaxAllMovementMultiplier() => MathF.Max(allMovementMultiplier.X, allMovementMultiplier.Y);

    public float GetAllMovementMultiplier(AllMov axis) => axis switch
    {
        AllMov.x => allMovementMultiplier.X,
        AllMov.y => allMovementMultiplier.Y,
        AllMov.None => 1,
        _ => GetMaxAllMovementMultiplier(),
    };

    /// Changes the camera's speed gradually from `firstVal` to `neededVal`: 0 is standing still, 1 the usual speed.
    public static void ChangeAllMovementMultiplier(float firstVal, float neededVal, float duration, AllMov type, bool highPrio)
    {
        var camera = singleton;
        if (camera == null || camera.lastChangeWasHighPrio && !highPrio) return;
        camera.lastChangeWasHighPrio = highPrio;
        if (type != AllMov.y) camera.ChangeMovementMultiplier(ref camera.changeAllMovementX, 0, firstVal, neededVal, duration);
        if (type != AllMov.x) camera.ChangeMovementMultiplier(ref camera.changeAllMovementY, 1, firstVal, neededVal, duration);
    }

    void ChangeMovementMultiplier(ref Routine running, int axis, float from, float to, float duration)
    {
        running.Stop();
        running = Run(BlendMovementMultiplier(axis, from, to, duration));
    }

    IEnumerator<Wait> BlendMovementMultiplier(int axis, float from, float to, float duration)
    {
        allMovementMultiplier[axis] = from;
        for (float elapsed = 0; elapsed < duration;)
        {
            elapsed += Clock.Step;
            allMovementMultiplier[axis] = Blend(from, to, elapsed / duration);
            yield return Wait.NextStep;
        }
        allMovementMultiplier[axis] = to;
        lastChangeWasHighPrio = false;
    }

    /// Frees the camera if the code that slowed it down may be gone.
    void FreeStuckMovement()
    {
        if (allMovementMultiplier.X > MaxStuckMultiplier && allMovementMultiplier.Y > MaxStuckMultiplier || CinematicManager.isInCinematic) return;
        if (PlayerNetSpawner.MyInstanceOnlyGet is var roster && (roster == null || !roster.firstPlayersAlreadySpawned)) return;
        if (allMovementMultiplier.Y <= MaxStuckMultiplier && !changeAllMovementY.IsRunning) RestoreMovement(AllMov.y);
        if (allMovementMultiplier.X <= MaxStuckMultiplier && !changeAllMovementX.IsRunning) RestoreMovement(AllMov.x);
    }

    void RestoreMovement(AllMov axis)
    {
        lastChangeWasHighPrio = false;
        ChangeAllMovementMultiplier(0, 1, RecoveryTime, axis, false);
    }

    /// Frees the camera if `firstVal` is true, or else holds it. After `duration` seconds, `neededVal` decides instead, with a blend.
    public static void EnabledMovementBehaviorTimed(bool firstVal, bool neededVal, float duration, float blendDurationAfter)
    {
        var camera = singleton;
        if (camera == null) return;
        camera.changeEnabledMovement.Stop();
        camera.changeEnabledMovement = camera.Run(camera.SetMovementEnabledFor(firstVal, neededVal, duration, blendDurationAfter));
    }

    IEnumerator<Wait> SetMovementEnabledFor(bool first, bool then, float duration, float blendDurationAfter)
    {
        EnabledMovementBehavior = first;
        for (float elapsed = 0; elapsed < duration; elapsed += Clock.Step)
        {
            EnabledMovementBehavior = first;
            yield return Wait.NextStep;
        }
        EnabledMovementBehavior = then;
        if (blendDurationAfter > 0) ChangeAllMovementMultiplier(first ? 1 : 0, then ? 1 : 0, blendDurationAfter, AllMov.both, false);
    }

    /// Called when a cutscene starts. Gives the camera its usual speed back, and stops the timer of `EnabledMovementBehaviorTimed`:
    /// a camera that is held then stays held until other code frees it.
    /// A gradual change of speed that is already running isn't stopped.
    public static void StopMovementBehaviorCoroutine()
    {
        var camera = singleton;
        if (camera == null) return;
        camera.changeEnabledMovement.Stop();
        camera.changeAllMovementX = camera.changeAllMovementY = default;
        camera.SetAllMovementMultiplier(1);
    }
}
