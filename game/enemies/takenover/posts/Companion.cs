/// A beast that travels the whole level with the heroes, one for all of them. If it is beaten, drops into a gap or is left behind,
/// it soon stands at the last post that a hero has passed, at full life.
public class Companion : Behaviour, IPreloads
{
    const float PassingWidth = 14, PassingHeight = 40;      // units to either side of a post; units up or down: a hero this close has passed it
    const float FallDepth = 8;                              // units below its post at which it counts as fallen

    public BundleReference beast = new();
    public Transform[] posts = [];                          // in the order in which heroes reach them; a post that is switched off doesn't count yet
    public float returnDelay = 4;                           // seconds until it returns to its post
    public float leftBehindDistance = 70;                   // units from the nearest hero at which it counts as left behind
    [FxName] public string arrivalFx = "";
    [AudioEvent] public string returnSound = "";

    AI2DController wildBody, steeredBody;
    int postIndex = -1;
    float lostFor;                                          // seconds since the beast was beaten, fell into a gap or was left behind

    /// The beast that waits or is ridden just now; null if there is none.
    public AI2DController Body => IsInPlay(steeredBody) ? steeredBody : IsInPlay(wildBody) ? wildBody : null;

    static bool IsInPlay(AI2DController body) => body != null && body.Object.ActiveInHierarchy && !body.Hidden;

    bool IsRidden => IsInPlay(steeredBody) && steeredBody.stateMachine is ControlledStateMachine { HasRider: true };

    public IEnumerator<Wait> Preload() => ScriptActions.ScriptBundles.Preload([beast]);

    public override void OnFrame()
    {
        if (!PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && !hero.IsDead)) return;
        UpdateLastPassedPost();
        if (postIndex < 0) return;
        if (wildBody != null && wildBody.Get<ControllableEnemy>().Is(out var enemy) && enemy.controlledGameObject.Is(out var twin)) steeredBody = twin.GetBelow<AI2DController>(true);
        if (Body is not { } body) SpawnBeast();
        else if (IsRidden || !IsLost(body)) lostFor = 0;
        else if ((lostFor += Clock.Delta) > returnDelay || IsAwaited(body)) ComeBack(body);
    }

    // Remembers the last post that heroes have passed. At first, it is the nearest one.
    void UpdateLastPassedPost()
    {
        if (postIndex < 0)
        {
            var hero = PlayerNetSpawner.SpawnedPlayers.Find(static each => each != null);
            for (int i = 0; i < posts.Length; i++)
                if (posts[i].Object.ActiveInHierarchy && (postIndex < 0 || DistanceToPlace(hero, i) < DistanceToPlace(hero, postIndex))) postIndex = i;
        }
        for (int i = posts.Length - 1; i > postIndex; i--)
            if (posts[i].Object.ActiveInHierarchy && (IsPassed(i) || AreAllHeroesNearerToPost(i, posts[postIndex].Position))) postIndex = i;
    }

    float DistanceToPlace(Custom2DController who, int index) => DistanceToPlace(who, posts[index].Position);

    static float DistanceToPlace(Custom2DController who, Vector3 place) => Vector2.Distance(who.GetPosition().Flat(), place.Flat());

    bool IsPassed(int index)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetPosition().Flat() - posts[index].Position.Flat() is var way && MathF.Abs(way.X) < PassingWidth && MathF.Abs(way.Y) < PassingHeight) return true;
        return false;
    }

    // Whether every hero is nearer to this post than to the place `than`. If so, the post can count as passed although nobody ran past it:
    // heroes who are brought to a friend farther along skip the posts on the way.
    bool AreAllHeroesNearerToPost(int index, Vector3 than)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && DistanceToPlace(hero, index) > DistanceToPlace(hero, than)) return false;
        return true;
    }

    bool IsLost(AI2DController body)
    {
        if (body.GetPosition().Y < posts[postIndex].Position.Y - FallDepth || body == steeredBody && body.HealthManager.CurrentLife <= 0) return true;
        return IsLeftBehind(body) && MathF.Abs(body.GetPosition().X - posts[postIndex].Position.X) > PassingWidth;
    }

    // Whether the heroes are near the post and need the beast there at once.
    // If the beast was already farther along, it waits a while: the heroes may only have run back for something.
    bool IsAwaited(AI2DController body) => IsLeftBehind(body) && AreAllHeroesNearerToPost(postIndex, body.GetPosition()) && !IsPastPost(body, postIndex);

    bool IsPastPost(AI2DController body, int index) =>
        DistanceToPlace(body, 0) > Vector2.Distance(posts[index].Position.Flat(), posts[0].Position.Flat());

    bool IsLeftBehind(AI2DController body)
    {
        float nearest = float.MaxValue;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null) nearest = MathF.Min(nearest, MathF.Abs(hero.GetPosition().X - body.GetPosition().X));
        return nearest > leftBehindDistance;
    }

    void SpawnBeast()
    {
        lostFor = 0;
        wildBody = EnemiesManager.SpawnEnemy(beast.Prefab, posts[postIndex].Position + Vector3.UnitY).Get<AI2DController>();
        FxSpawner.SpawnFx(arrivalFx, wildBody.GetPosition(), Quaternion.Identity, null);
        Run(Kennel.LieDownForRider(wildBody));
    }

    void ComeBack(AI2DController body)
    {
        lostFor = 0;
        Audio.Fire(returnSound, body.Object);
        FxSpawner.SpawnFx(arrivalFx, body.GetPosition(), Quaternion.Identity, null);
        body.SetPosition(posts[postIndex].Position + Vector3.UnitY);
        body.RigidB2D.Velocity = Vector2.Zero;
        body.HealthManager.SetFullLife();
        FxSpawner.SpawnFx(arrivalFx, body.GetPosition(), Quaternion.Identity, null);
    }

    /// Removes the beast: the level no longer needs it.
    public override void OnDisabled()
    {
        if (Body is { } body) body.EffectiveDestroySelf();
        (wildBody, steeredBody) = (null, null);
    }
}
