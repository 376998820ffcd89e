/// A piece of the HUD turns pale while a hero is behind it.
public class SeeThrough : Behaviour
{
    public CanvasGroup group;
    public CanvasRect area;                     // area in which a hero's middle or head would be hidden
    public float paleAlpha = 0.35f;
    public float seconds = 0.3f;                // seconds to fade, slow enough that the piece hardly changes while a hero jumps past
    public bool revealsAll;                     // also turns pale for awake foes, souls, and signs that show a button to press, and as soon as a small part of a body is covered

    const float HiddenShare = 0.1f;             // if `revealsAll` is on, a piece turns pale once it covers this share of a body; small, so that the piece is pale in time

    public override void OnLateFrame() => group.alpha = Approach(group.alpha, HidesSomebody() ? paleAlpha : 1, Clock.UnscaledDelta / seconds);

    bool HidesSomebody()
    {
        if (!Camera.Main.Is(out var camera)) return false;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetCenterPosition() is var middle && Hides(middle, middle - hero.GetPosition())) return true;
        if (!revealsAll || CanvasGroup.AlphaOf(Object) == 0) return false;
        foreach (var sight in ThingsPlayersWatch.Circles)
            if (Hides(sight.Middle, new(0, sight.Radius, 0))) return true;
        return false;

        bool Hides(Vector3 middle, Vector3 toHead) => TryFind(middle, out var seen) && TryFind(middle + toHead, out var head)
            && (area.Area.Contains(head) || (revealsAll ? HidesMuchOf(Rect.Around(seen, new(2 * Vector2.Distance(seen, head)))) : area.Area.Contains(seen)));

        bool HidesMuchOf(Rect body)
        {
            var hidden = area.Area.Intersect(body);
            return hidden.Width > 0 && hidden.Height > 0 && hidden.Width * hidden.Height > HiddenShare * body.Width * body.Height;
        }

        bool TryFind(Vector3 place, out Vector2 seen) => area.TryPointFromScreen(camera.WorldToScreen(place).Flat(), null, out seen);
    }
}
