/// The lit door at the end of a level: it is over when all heroes have come home, or a while after the first.
public class HomeDoor : Behaviour
{
    public float waitForOthers = 8;             // seconds
    public float farewell = 1.6f;               // seconds from the last hero to the end
    public float toStop = 0.35f;                // of them, until the heroes stand
    public string arrivalSound = "UI_PlayerInfo_Select", farewellSound = "Game_Map_Exit";

    readonly HashSet<Custom2DController> home = new();

    public bool IsOver { get; private set; }

    public override void OnTriggerEnter(Contact contact)
    {
        var hero = contact.Other.GetAbove<Custom2DController>();
        if (IsOver || hero == null || !PlayerNetSpawner.SpawnedPlayers.Contains(hero) || !home.Add(hero)) return;
        Audio.Fire(arrivalSound, Object);
        if (home.Count == 1) Run(Leave());
    }

    IEnumerator<Wait> Leave()
    {
        float last = Clock.Now + waitForOthers;
        yield return Wait.Until(() => Clock.Now >= last || PlayerNetSpawner.SpawnedPlayers.TrueForAll(hero => hero == null || hero.IsDead || home.Contains(hero)));
        IsOver = true;
        PlayerNetSpawner.canSpawnPlayer = false;
        Audio.Fire(farewellSound, Object);
        home.RemoveWhere(hero => hero == null || hero.IsDead);
        foreach (var hero in home) hero.EnableInputs = false;
        yield return Wait.Seconds(toStop);
        foreach (var hero in home) hero.PerformJump(Quaternion.Identity);       // for joy
        yield return Wait.Seconds(farewell - toStop);
        if (ScenesLoader.singleton != null) CustomSceneManager.ReturnToMainMenu();
        else PlayerNetSpawner.LoadCheckPoint(new() { scene = Scenes.Active.Name });       // opened by itself, it begins anew
    }
}
