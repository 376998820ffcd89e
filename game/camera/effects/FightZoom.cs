/// Moves the camera closer to something for a while, and eases back.
public class FightZoom : SingletonTavik<FightZoom>
{
    /// <summary>
    /// About 0.32 units, the root of 0.1. Blending only ever covers part of the way, so the last
    /// bit is a jump to zero.
    /// </summary>
    const float RestDistanceSquared = 0.1f;         // squared units; closer than this counts as back

    public SceneObject fightCameraEffectHandler;

    Transform target;
    Vector3 offset;
    float zoomSpeed, zoomZValueTarget, zoomDuration, zoomedSince;
    Action callback;
    bool isPerformingZoom;

    /// The callback is called at the end, unless another zoom takes over.
    public static void PerformZoom(Transform target, Vector3 offset, float zoomSpeed, float zoomZValueTarget, float zoomDuration, Action callback)
    {
        if (!singleton.Is(out var zoom)) return;
        (zoom.target, zoom.offset, zoom.zoomSpeed, zoom.zoomZValueTarget, zoom.zoomDuration) = (target, offset, zoomSpeed, zoomZValueTarget, zoomDuration);
        (zoom.callback, zoom.zoomedSince, zoom.isPerformingZoom) = (callback, 0, true);
    }

    public static void StopZoom()
    {
        if (!singleton.Is(out var zoom)) return;
        // Taken out before the call, so a callback that starts another zoom doesn't lose the new
        // callback, and a second StopZoom calls nothing.
        var ended = zoom.callback;
        (zoom.callback, zoom.isPerformingZoom) = (null, false);
        ended?.Invoke();
    }

    public static void StopZoomInstant()
    {
        StopZoom();
        if (singleton.Is(out var zoom) && zoom.fightCameraEffectHandler != null) zoom.fightCameraEffectHandler.Transform.LocalPosition = Vector3.Zero;
    }

    public override void OnLateFrame()
    {
        if (fightCameraEffectHandler == null) return;
        var layer = fightCameraEffectHandler.Transform;
        // Without a target, even a running zoom takes the way back, at the speed of the latest
        // zoom.
        if (isPerformingZoom && target != null) ZoomIn(layer);
        else if (!Same(layer.LocalPosition, Vector3.Zero) && !AreAllInGodMode())
            layer.LocalPosition = layer.LocalPosition.LengthSquared() < RestDistanceSquared ? Vector3.Zero : Blend(layer.LocalPosition, Vector3.Zero, Clock.Delta * zoomSpeed);
    }

    void ZoomIn(Transform layer)
    {
        // Relative to the layer's parent: target (12, 3), offset (0, 1) and parent (10, 2) give
        // (2, 2). Z is replaced, so the offset's own Z has no effect.
        var goal = (target.Position + offset - layer.Parent.Position) with { Z = zoomZValueTarget };
        layer.LocalPosition = Blend(layer.LocalPosition, goal, Clock.Delta * zoomSpeed);
        zoomedSince += Clock.Delta;
        // Only ends the zoom; the way back begins with the next frame.
        if (zoomedSince > zoomDuration) StopZoom();
    }

    /// <summary>
    /// Also true for an empty list, so the layer stays put while no hero is spawned. A missing hero
    /// or state machine makes it false.
    /// </summary>
    static bool AreAllInGodMode() => PlayerNetSpawner.SpawnedPlayers.TrueForAll(static hero => hero != null && hero.stateMachine != null && hero.stateMachine.IsStateActive(StateNames.GodMode));
}
