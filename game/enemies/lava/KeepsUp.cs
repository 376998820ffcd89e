/// Embers that are friends and light the way: each becomes one as it comes, and whoever of them is left behind is beside his hero again.
public class KeepsUp : Behaviour
{
    public SpawnerReference friends;
    public float leftBehind = 24;                           // units
    public float speed = 13;                                // units a second
    public SceneObject[] lights = [];                       // one for each
    public Activable[] befriends = [];                      // what makes friends of them
    public Collider[] letsPass = [];                        // what heroes roll along: friends don't get in its way
    public ToggleActivable waits;                           // while it is on they stay at that place
    public Transform place;

    int known;

    public override void OnFrame()
    {
        Befriend();
        int count = 0;
        bool stay = waits is { activated: true };
        foreach (var each in friends.References)
        {
            if (each is not SceneObject thing || !thing.ActiveInHierarchy || thing.Get<LavaMonsterBehavior>() is not { IsDead: false } ember) continue;
            ember.maxSpeed = speed;
            if (stay) (ember.targetPlayer, ember.target) = (false, place);
            else if (!ember.targetPlayer) ember.GoForHeroes(asFriend: true);
            if (!stay && Nearest(ember).Is(out var hero) && Vector2.Distance(hero.GetPosition().Flat(), ember.GetPosition().Flat()) > leftBehind)
                ember.RigidB2D.Position = hero.GetPosition().Flat() + new Vector2(-3 * hero.GetSpriteDirection() * (1 + count % 3), 2);
            if (count < lights.Length) lights[count++].Transform.Position = ember.GetPosition() + new Vector3(0, 2, 0.4f);
        }
        for (int i = 0; i < lights.Length; i++) lights[i].Active = i < count;
    }

    /// From here on the heroes go alone.
    public override void OnDisabled()
    {
        foreach (var each in friends.References.ToArray())
            if (each is SceneObject { ActiveInHierarchy: true } ember) PrefabPool.Release(ember);
        foreach (var light in lights) light.Active = false;
    }

    void Befriend()
    {
        int come = friends.References.Count;
        if (come > known)
        {
            foreach (var each in befriends) each.Activate();
            foreach (var each in friends.References)
                foreach (var thing in letsPass) Physics.Ignore(((SceneObject)each).Get<Collider>(), thing);
        }
        known = come;
    }

    static Custom2DController Nearest(LavaMonsterBehavior ember) => RaskoToTavikLib.RaskoToTavikGeometry.GetClosestController(EnemiesManager.MyInstance.playersList, ember.GetPosition());
}
