/// Friendly embers that light the heroes' way. Each becomes a friend as it appears, and one that is left behind is put beside its hero again.
public class KeepsUp : Behaviour
{
    public SpawnerReference embers;
    public float leftBehindDistance = 24;                   // units from its hero at which an ember is left behind
    public float speed = 13;                                // units a second
    public SceneObject[] lights = [];                       // one for each ember
    public Activable[] onNewEmber = [];                     // switched on whenever a new ember appears, to make it a friend of the heroes
    public Collider[] ignoredColliders = [];                // things that heroes roll along; embers pass through them, so that they never block the heroes
    public ToggleActivable waitToggle;                      // while this is on, the embers stay at `waitingPlace`
    public Transform waitingPlace;

    int knownEmberCount;

    public override void OnFrame()
    {
        HandleNewEmbers();
        int count = 0;
        bool stay = waitToggle is { activated: true };
        foreach (var each in embers.References)
        {
            if (each is not SceneObject thing || !thing.ActiveInHierarchy || thing.Get<LavaMonsterBehavior>() is not { IsDead: false } ember) continue;
            ember.maxSpeed = speed;
            if (stay) (ember.targetPlayer, ember.target) = (false, waitingPlace);
            else if (!ember.targetPlayer) ember.GoForHeroes(asFriend: true);
            if (!stay && NearestHeroTo(ember).Is(out var hero) && Vector2.Distance(hero.GetPosition().Flat(), ember.GetPosition().Flat()) > leftBehindDistance)
                ember.RigidB2D.Position = hero.GetPosition().Flat() + new Vector2(-3 * hero.GetSpriteDirection() * (1 + count % 3), 2);
            if (count < lights.Length) lights[count++].Transform.Position = ember.GetPosition() + new Vector3(0, 2, 0.4f);
        }
        for (int i = 0; i < lights.Length; i++) lights[i].Active = i < count;
    }

    /// Sends the embers back to the pool: from here on, the heroes go alone.
    public override void OnDisabled()
    {
        foreach (var each in embers.References.ToArray())
            if (each is SceneObject { ActiveInHierarchy: true } ember) PrefabPool.Release(ember);
        foreach (var light in lights) light.Active = false;
    }

    void HandleNewEmbers()
    {
        int come = embers.References.Count;
        if (come > knownEmberCount)
        {
            foreach (var each in onNewEmber) each.Activate();
            foreach (var each in embers.References)
                foreach (var thing in ignoredColliders) Physics.Ignore(((SceneObject)each).Get<Collider>(), thing);
        }
        knownEmberCount = come;
    }

    static Custom2DController NearestHeroTo(LavaMonsterBehavior ember) => RaskoToTavikLib.RaskoToTavikGeometry.GetClosestController(EnemiesManager.MyInstance.playersList, ember.GetPosition());
}
