/// While the heroes' middle is in its collider, the camera lets none of them out of the picture above or below.
public class KeepEverybodyInView : Behaviour
{
    Collider zone;
    bool isInside;

    public override void OnWake() => zone = Get<Collider>();

    public override void OnFrame() =>
        Keep(PlayerCamera.singleton != null && zone.Contains(PlayerCamera.FindCurrentPlayersCenterPoint(false, false).Flat()));

    public override void OnDisabled() => Keep(false);

    // Only a change is told: a level may have several such zones.
    void Keep(bool keeps)
    {
        if (keeps != isInside && PlayerCamera.singleton.Is(out var camera)) camera.KeepsEverybody = keeps;
        isInside = keeps;
    }
}
