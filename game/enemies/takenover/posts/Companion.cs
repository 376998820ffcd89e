/// A beast that goes the whole way with the heroes: there is one for all of them. Beaten, fallen or left behind,
/// it soon stands whole at the last post that somebody has passed.
public class Companion : Behaviour, IFxReferences, IReadsAhead
{
    const float Passes = 14, Tall = 40;                     // units to either side of a post, and over it
    const float Fallen = 8;                                 // units under its post

    public BundleReference beast = new();
    public Transform[] posts = [];                          // in the order of the way; one that is switched off doesn't count yet
    public float backAfter = 4;                             // seconds
    public float leftBehind = 70;                           // units from the nearest hero
    [FxName] public string comes = "";
    [AudioEvent] public string swears = "";

    AI2DController wild, steered;
    int post = -1;
    float lostFor;                                          // seconds

    public List<string> FxReferences => [comes];

    /// Who stands there or is ridden just now; null while nobody does.
    public AI2DController Body => IsThere(steered) ? steered : IsThere(wild) ? wild : null;

    static bool IsThere(AI2DController body) => body != null && body.Object.ActiveInHierarchy && !body.Hidden;

    bool IsRidden => IsThere(steered) && steered.stateMachine is ControlledStateMachine { HasRider: true };

    public IEnumerator<Wait> ReadAhead() => ScriptActions.ScriptBundles.ReadAhead([beast]);

    public override void OnFrame()
    {
        if (!PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && !hero.IsDead)) return;
        PassPosts();
        if (post < 0) return;
        if (wild != null && wild.Get<ControllableEnemy>().Is(out var enemy) && enemy.controlledGameObject.Is(out var twin)) steered = twin.GetBelow<AI2DController>(true);
        if (Body is not { } body) Come();
        else if (IsRidden || !IsLost(body)) lostFor = 0;
        else if ((lostFor += Clock.Delta) > backAfter || IsAwaited(body)) ComeBack(body);
    }

    // Where a visit begins, the nearest one counts.
    void PassPosts()
    {
        if (post < 0)
        {
            var hero = PlayerNetSpawner.SpawnedPlayers.Find(static each => each != null);
            for (int i = 0; i < posts.Length; i++)
                if (posts[i].Object.ActiveInHierarchy && (post < 0 || Away(hero, i) < Away(hero, post))) post = i;
        }
        for (int i = posts.Length - 1; i > post; i--)
            if (posts[i].Object.ActiveInHierarchy && (IsPassed(i) || AreAllNearer(i, posts[post].Position))) post = i;
    }

    float Away(Custom2DController who, int index) => Away(who, posts[index].Position);

    static float Away(Custom2DController who, Vector3 place) => Vector2.Distance(who.GetPosition().Flat(), place.Flat());

    bool IsPassed(int index)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetPosition().Flat() - posts[index].Position.Flat() is var way && MathF.Abs(way.X) < Passes && MathF.Abs(way.Y) < Tall) return true;
        return false;
    }

    // Whoever is fetched to a friend runs past none.
    bool AreAllNearer(int index, Vector3 than)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && Away(hero, index) > Away(hero, than)) return false;
        return true;
    }

    bool IsLost(AI2DController body)
    {
        if (body.GetPosition().Y < posts[post].Position.Y - Fallen || body == steered && body.HealthManager.CurrentLife <= 0) return true;
        return IsLeftBehind(body) && MathF.Abs(body.GetPosition().X - posts[post].Position.X) > Passes;
    }

    // They are about to read there that he is needed. One who has come farther already stays a while for those who only run back for something.
    bool IsAwaited(AI2DController body) => IsLeftBehind(body) && AreAllNearer(post, body.GetPosition()) && !IsBeyond(body, post);

    bool IsBeyond(AI2DController body, int index) =>
        Away(body, 0) > Vector2.Distance(posts[index].Position.Flat(), posts[0].Position.Flat());

    bool IsLeftBehind(AI2DController body)
    {
        float nearest = float.MaxValue;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null) nearest = MathF.Min(nearest, MathF.Abs(hero.GetPosition().X - body.GetPosition().X));
        return nearest > leftBehind;
    }

    void Come()
    {
        lostFor = 0;
        wild = EnemiesManager.SpawnEnemy(beast.Prefab, posts[post].Position + Vector3.UnitY).Get<AI2DController>();
        FxSpawner.SpawnFx(comes, wild.GetPosition(), Quaternion.Identity, null);
        Run(Kennel.GiveIn(wild));
    }

    void ComeBack(AI2DController body)
    {
        lostFor = 0;
        Audio.Fire(swears, body.Object);
        FxSpawner.SpawnFx(comes, body.GetPosition(), Quaternion.Identity, null);
        body.SetPosition(posts[post].Position + Vector3.UnitY);
        body.RigidB2D.Velocity = Vector2.Zero;
        body.HealthManager.SetFullLife();
        FxSpawner.SpawnFx(comes, body.GetPosition(), Quaternion.Identity, null);
    }

    /// He has something else to do.
    public override void OnDisabled()
    {
        if (Body is { } body) body.EffectiveDestroySelf();
        (wild, steered) = (null, null);
    }
}
