/// Leads over a course of stations. The first player's hero comes back from its pool at the last station when it dies;
/// page down and page up, or the cross of a pad, bring it to the next station and to the one before.
public class Course : Behaviour
{
    public PlainSpawner spawner;
    public Vector2[] stations = [];
    public string[] names = [];
    public float depth = -60;                   // height under which it is lost
    public float waitForReturn = 0.8f;          // seconds

    int station;
    float returnAt = float.MaxValue;

    public PlayerControllerCustom Hero { get; private set; }
    public string StationName => names[station];

    public override void OnStart() => Bring();

    void Bring()
    {
        returnAt = float.MaxValue;
        Hero = spawner.Join(0);
        GoTo(station);
    }

    public override void OnFrame()
    {
        if (Clock.Now >= returnAt)
        {
            PrefabPool.Release(Hero.Object);
            Bring();
        }
        if (Input.Keyboard.Pressed((int)KeyCode.PageDown) || Hero.PlayerInput.Pressed(ActionId.CrossUp)) GoTo(station + 1);
        if (Input.Keyboard.Pressed((int)KeyCode.PageUp) || Hero.PlayerInput.Pressed(ActionId.CrossDown)) GoTo(station - 1);

        var at = Hero.GetRigidPosition();
        for (int i = 0; i < stations.Length; i++)
            if (at.X > stations[i].X - 4) station = i;
        if (at.Y < depth) Hero.Death(null);
        if (Hero.IsDead && returnAt == float.MaxValue) Die();
    }

    void Die()
    {
        returnAt = Clock.Now + waitForReturn;
        Hero.EnableInputs = false;
        Audio.Fire("DeathAdventure", Hero.Object);
    }

    void GoTo(int next)
    {
        station = Math.Clamp(next, 0, stations.Length - 1);
        Hero.SetPosition(stations[station].At(0));
        Hero.RigidB2D.Velocity = Vector2.Zero;
        if (PlayerCamera.singleton.Is(out var camera))
            camera.SetPosition((stations[station] + camera.centerOffset).At(camera.GetPosition().Z));
    }
}
