/// The lit door at the end of a level: it is over when all heroes have come home, or a while after the first.
public class HomeDoor : Behaviour
{
    public float waitForOthers = 8;             // seconds
    public float farewell = 1.5f;               // seconds from the last hero to the end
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
        Audio.Fire(farewellSound, Object);
        yield return Wait.Seconds(farewell);
        if (ScenesLoader.singleton != null) CustomSceneManager.ReturnToMainMenu();
        else Scenes.Load(Scenes.Active.Name);                // opened by itself, it begins anew
    }
}
