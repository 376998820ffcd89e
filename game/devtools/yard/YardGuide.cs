/// Page down and page up bring all heroes to the next station of a yard and to the one before.
public class YardGuide : Behaviour
{
    const float HeroSpacing = 3;                        // units between two heroes

    public Vector2[] stations = [];
    public string[] names = [];

    static ReadOnlyView<Custom2DController> Heroes => PlayerNetSpawner.SpawnedPlayers;

    /// Returns a hero within reach, or null.
    public static Custom2DController HeroNear(Transform place, float reach)
    {
        for (int i = 0; i < Heroes.Count; i++)
            if (Heroes[i] != null && float.Abs(Heroes[i].GetPosition().X - place.Position.X) < reach) return Heroes[i];
        return null;
    }

    public override void OnFrame()
    {
        if (Input.Keyboard.Pressed((int)KeyCode.PageDown)) Move(1);
        if (Input.Keyboard.Pressed((int)KeyCode.PageUp)) Move(-1);
    }

    void Move(int by)
    {
        if (Heroes.Count == 0) return;
        float x = Heroes[0].GetPosition().X;
        GoTo(Math.Clamp(Array.FindLastIndex(stations, station => station.X <= x + HeroSpacing) + by, 0, stations.Length - 1));
    }

    public void GoTo(int station)
    {
        for (int i = 0; i < Heroes.Count; i++)
        {
            var place = stations[station] - new Vector2(i * HeroSpacing, 0);
            if (Heroes[i] is PlayerControllerCustom hero && hero.underworldSoul.Is(out var soul)) soul.rigid.Position += place - hero.GetRigidPosition();
            Heroes[i].SetPosition(place.WithZ(Heroes[i].GetPosition().Z));
            Heroes[i].RigidB2D.Velocity = Vector2.Zero;
        }
        if (PlayerCamera.singleton.Is(out var camera)) camera.SetPosition((stations[station] + camera.centerOffset).WithZ(camera.GetPosition().Z));
    }
}
