/// While the middle of the heroes is in its collider, the camera lets none of them leave the screen above or below.
public class KeepEverybodyInView : Behaviour
{
    Collider zone;
    bool isInside;

    public override void OnWake() => zone = Get<Collider>();

    public override void OnFrame() =>
        Keep(PlayerCamera.singleton != null && zone.Contains(PlayerCamera.FindCurrentPlayersCenterPoint(false, false).Flat()));

    public override void OnDisabled() => Keep(false);

    // Tells the camera only when something changes: a level may have several such zones, and the others mustn't switch this one's effect off.
    void Keep(bool keeps)
    {
        if (keeps != isInside && PlayerCamera.singleton.Is(out var camera)) camera.KeepsEverybody = keeps;
        isInside = keeps;
    }
}
