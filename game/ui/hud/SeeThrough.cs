/// A piece of the HUD turns pale while a hero is behind it.
public class SeeThrough : Behaviour
{
    public CanvasGroup group;
    public CanvasRect area;                     // where a hero's middle or head would be hidden
    public float pale = 0.35f;
    public float seconds = 0.3f;                // so that a jump past it hardly shows
    public bool sparesAll;                      // also while a foe who is awake or a button over a thing is behind it

    public override void OnLateFrame() => group.alpha = Approach(group.alpha, HidesSomebody() ? pale : 1, Clock.UnscaledDelta / seconds);

    bool HidesSomebody()
    {
        if (!Camera.Main.Is(out var camera)) return false;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetCenterPosition() is var middle && (Covers(middle) || Covers(2 * middle - hero.GetPosition()))) return true;
        if (!sparesAll || CanvasGroup.AlphaOf(Object) == 0) return false;
        foreach (var sight in Watched.Now)
            if (Covers(sight.Middle) || Covers(sight.Middle + new Vector3(0, sight.Radius, 0))) return true;
        return false;

        bool Covers(Vector3 place) => area.Contains(camera.WorldToScreen(place).Flat());
    }
}
