/// While the middle of the heroes is in its collider, the camera lets none of them leave the screen above or below.
public class KeepEverybodyInView : Behaviour
{
    Collider zone;
    bool isInside;

    public override void OnWake() => zone = Get<Collider>();

    public override void OnFrame() =>
        KeepAllInView(PlayerCamera.singleton != null && zone.Contains(PlayerCamera.FindCurrentPlayersCenterPoint(false, false).Flat()));

    public override void OnDisabled() => KeepAllInView(false);

    // Tells the camera only when something changes: a level may have several such zones, and the others mustn't switch this one's effect off.
    void KeepAllInView(bool keeps)
    {
        if (keeps != isInside && PlayerCamera.singleton.Is(out var camera)) camera.KeepsAllInView = keeps;
        isInside = keeps;
    }
}
