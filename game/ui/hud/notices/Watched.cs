/// What players watch apart from themselves: whoever is awake, the lights of the beaten, and the buttons over things and lights.
public static class Watched
{
    public readonly record struct Sight(Vector3 Middle, float Radius);

    const float Button = 1.4f, Light = 2;       // units from its middle

    static readonly List<Sight> now = [];
    static int takenIn = -1;                    // the frame

    // What follows enters itself as long as it is there.

    /// Eyes in the depth: no hint lies on them.
    public static readonly List<Transform> Eyes = [];

    /// What rises after the heroes: the lower edge stays free for it.
    public static readonly List<Transform> Rising = [];

    /// Ground that soon is gone again: who comes to it has no time to read.
    public static readonly List<Transform> Fleeting = [];

    /// Good until it is asked for in another frame.
    public static List<Sight> Now
    {
        get
        {
            if (takenIn == Clock.Frame) return now;
            takenIn = Clock.Frame;
            now.Clear();
            if (EnemiesManager.MyInstance.Is(out var enemies))
                foreach (var category in enemies.GetAllEnemiesPerCategory())
                    foreach (var foe in category.fightCompList) Add(foe);
            foreach (var button in PromptGlyph.AllShown) now.Add(new(button.Place, Button));
            foreach (var light in PlayerNetSpawner.DeadSouls) Add(light);
            return now;
        }
    }

    /// Nobody has time to read.
    public static bool AreInView => Now.Exists(static each => PlayerCamera.IsInCamera(each.Middle));

    static void Add(DeadSoul light)
    {
        now.Add(new(light.Transform.Position, Light));
        if (light.Get<NextHeroSign>() is { sign.Active: true } next) now.Add(new(next.button.Transform.Position, Button));
    }

    static void Add(EnemyFight foe)
    {
        if (foe == null || !foe.Object.ActiveInHierarchy || foe.controller == null || foe.controller.IsDead) return;
        var middle = foe.controller.GetCenterPosition();
        now.Add(new(middle, Vector3.Distance(middle, foe.controller.GetPosition())));
    }
}
