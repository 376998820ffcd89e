/// A piece of the HUD turns pale while a hero is behind it, or the face of the boss.
public class SeeThrough : Behaviour
{
    public CanvasGroup group;
    public CanvasRect area;                     // where a hero's middle or head would be hidden
    public float pale = 0.35f;
    public float seconds = 0.3f;                // so that a jump past it hardly shows

    public override void OnLateFrame() => group.alpha = Approach(group.alpha, HidesSomebody() ? pale : 1, Clock.Delta / seconds);

    bool HidesSomebody()
    {
        if (!Camera.Main.Is(out var camera)) return false;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetCenterPosition() is var middle && (Covers(middle) || Covers(2 * middle - hero.GetPosition()))) return true;
        if (!PlayerUI.Current.Is(out var hud)) return false;
        foreach (var (face, radius) in hud.BossSights)
            if (Touches(face, radius)) return true;
        return false;

        bool Covers(Vector3 place) => area.Contains(camera.WorldToScreen(place).Flat());

        bool Touches(Vector3 place, float radius)
        {
            Vector2 middle = Seen(place), rim = Seen(place + new Vector3(0, radius, 0));
            return area.Area.Grown(Vector2.Distance(middle, rim)).Contains(middle);
        }

        Vector2 Seen(Vector3 place) => area.PlaceOf(camera.WorldToScreen(place).Flat());
    }
}
