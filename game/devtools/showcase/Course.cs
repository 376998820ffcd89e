/// A course of stations for trying out moves. If the first player's hero dies, he comes back at the station he had reached;
/// page down and page up, or a pad's D-pad, take him to the next station and to the one before.
public class Course : Behaviour
{
    public Vector2[] stations = [];
    public string[] names = [];
    public float returnDelay = 0.3f;            // seconds before a dead hero comes back

    int station;
    float timeDead;

    public PlayerControllerCustom Hero => PlayerNetSpawner.hardwareController[0].spawnedPlayer as PlayerControllerCustom;
    public string StationName => names[station];

    public override void OnFrame()
    {
        if (Hero == null) return;
        if (Hero.IsDead)
        {
            BringHeroBack();
            return;
        }
        timeDead = 0;
        if (Input.Keyboard.Pressed((int)KeyCode.PageDown) || Hero.PlayerInput.Pressed(ActionId.CrossUp)) GoTo(station + 1);
        if (Input.Keyboard.Pressed((int)KeyCode.PageUp) || Hero.PlayerInput.Pressed(ActionId.CrossDown)) GoTo(station - 1);

        var at = Hero.GetRigidPosition();
        for (int i = 0; i < stations.Length; i++)
            if (at.X > stations[i].X - 4) station = i;
    }

    void BringHeroBack()
    {
        bool wasDue = timeDead > returnDelay;
        timeDead += Clock.Delta;
        if (wasDue || timeDead <= returnDelay) return;
        PlayerNetSpawner.ResurectEveryOne(stations[station]);
        PlayerNetSpawner.ChangePlayerTo(Hero, Hero.UniquePlayerPrefabID, stations[station], 0, 0, -1, -1, true, false);
        Show(stations[station]);
    }

    void GoTo(int next)
    {
        station = Math.Clamp(next, 0, stations.Length - 1);
        Hero.SetPosition(stations[station].WithZ(0));
        Hero.RigidB2D.Velocity = Vector2.Zero;
        Show(stations[station]);
    }

    static void Show(Vector2 place) => PlayerNetSpawner.MoveCameraToGoodPlace(place.WithZ(0), true, 0, false, false);
}
