/// A piece of the HUD turns pale while a hero is behind it.
public class SeeThrough : Behaviour
{
    public CanvasGroup group;
    public CanvasRect area;                     // where a hero's middle or head would be hidden
    public float pale = 0.35f;
    public float seconds = 0.3f;                // so that a jump past it hardly shows
    public bool sparesAll;                      // also while a foe who is awake or a button over a thing is behind it, and as soon as a third of him is

    const float Nearer = 1 / 3f;                // of the way from a middle to its head: from there on a third is hidden

    public override void OnLateFrame() => group.alpha = Approach(group.alpha, HidesSomebody() ? pale : 1, Clock.UnscaledDelta / seconds);

    bool HidesSomebody()
    {
        if (!Camera.Main.Is(out var camera)) return false;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetCenterPosition() is var middle && Hides(middle, middle - hero.GetPosition())) return true;
        if (!sparesAll || CanvasGroup.AlphaOf(Object) == 0) return false;
        foreach (var sight in Watched.Now)
            if (Hides(sight.Middle, new(0, sight.Radius, 0))) return true;
        return false;

        bool Hides(Vector3 middle, Vector3 toHead) => TryFind(middle, out var seen) && TryFind(middle + toHead, out var head)
            && (area.Area.Contains(head) || area.Area.Grown(sparesAll ? Vector2.Distance(seen, head) * Nearer : 0).Contains(seen));

        bool TryFind(Vector3 place, out Vector2 seen) => area.TryFind(camera.WorldToScreen(place).Flat(), null, out seen);
    }
}
