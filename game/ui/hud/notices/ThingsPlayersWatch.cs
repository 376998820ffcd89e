/// Things that players watch besides their heroes: awake foes, the souls of beaten heroes, and the buttons over things and souls.
public static class ThingsPlayersWatch
{
    public readonly record struct WatchedCircle(Vector3 Middle, float Radius);

    const float ButtonRadius = 1.4f, LightRadius = 2; // radius in units

    static readonly List<WatchedCircle> circles = [];
    static int circlesFrame = -1;               // the frame in which the list was filled

    // Objects add themselves to these lists, and remove themselves when they are switched off or fall asleep.

    /// Eyes that look out of pits: no hint covers them.
    public static readonly List<Transform> PitEyes = [];

    /// Things that climb after the heroes from below: no hint covers the lower edge of the screen meanwhile.
    public static readonly List<Transform> RisingThings = [];

    /// Ground that soon disappears: heroes who step on it have no time to read.
    public static readonly List<Transform> VanishingGround = [];

    /// The list is filled again in each frame, so don't keep it.
    public static List<WatchedCircle> Circles
    {
        get
        {
            if (circlesFrame == Clock.Frame) return circles;
            circlesFrame = Clock.Frame;
            circles.Clear();
            if (EnemiesManager.MyInstance.Is(out var enemies))
                foreach (var category in enemies.GetAllEnemiesPerCategory())
                    foreach (var foe in category.fightCompList) Add(foe);
            foreach (var button in PromptGlyph.AllShown) circles.Add(new(button.Place, ButtonRadius));
            foreach (var light in PlayerNetSpawner.DeadSouls) Add(light);
            return circles;
        }
    }

    /// Whether any of the things in `Circles` is on screen. If so, players have no time to read.
    public static bool IsAnyOnScreen => Circles.Exists(static each => PlayerCamera.IsInCamera(each.Middle));

    static void Add(DeadSoul light)
    {
        circles.Add(new(light.Transform.Position, LightRadius));
        if (light.Get<NextHeroSign>() is { sign.Active: true } next) circles.Add(new(next.button.Transform.Position, ButtonRadius));
    }

    static void Add(EnemyFight foe)
    {
        if (foe == null || !foe.Object.ActiveInHierarchy || foe.controller == null || foe.controller.IsDead) return;
        var middle = foe.controller.GetCenterPosition();
        circles.Add(new(middle, Vector3.Distance(middle, foe.controller.GetPosition())));
    }
}
