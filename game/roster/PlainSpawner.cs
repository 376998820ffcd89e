/// Puts one to four heroes at the start of a level. Other players join when they press a button.
/// With two pads or more, the keyboard has a player of its own.
// later: the roster takes its place.
public class PlainSpawner : Behaviour
{
    public SceneObject[] heroes = [];               // templates, by player
    public int players = 1;                         // who are there from the beginning
    public float apart = 3;                         // units between them

    readonly PlayerControllerCustom[] playing = new PlayerControllerCustom[Input.PlayerCount];

    public override void OnStart()
    {
        for (int i = 0; i < players; i++) Join(i);
    }

    public override void OnFrame()
    {
        ShareKeyboard();
        for (int i = 0; i < playing.Length; i++)
            if (playing[i] == null && Input.Players[i].PressedAny()) Join(i);
    }

    static void ShareKeyboard()
    {
        if (Input.Pads.Count < 2 || Input.Keyboard.Owner is not { Pads.Count: > 0 }) return;
        for (int i = 0; i < Input.PlayerCount; i++)
        {
            if (Input.Players[i].Pads.Count > 0) continue;
            Input.Players[i].Take(Input.Keyboard);
            return;
        }
    }

    /// Beside the hero who is there already, or at the start.
    public PlayerControllerCustom Join(int player)
    {
        var place = Transform.Position + new Vector3(apart * player, 0, 0);
        if (Clock.Now > 1 && Array.Find(playing, other => other != null && other.IsOnSafePlace(false, false)) is var friend && friend != null) place = friend.GetPosition();
        var template = heroes[player % heroes.Length];
        var hero = PrefabPool.Instantiate(template, place, Quaternion.Identity).Get<PlayerControllerCustom>();
        hero.UpdatePlayerInput(player);
        playing[player] = hero;

        var slot = PlayerNetSpawner.hardwareController[player];
        slot.playerprefabIndex = hero.UniquePlayerPrefabID;
        PlayerNetSpawner.SpawnedPlayers.AddUniqueList(hero);
        PlayerNetSpawner.SpawnedPlayersAndDeadPlayers.AddUniqueList(hero);
        PlayerNetSpawner.ActiveHardwareCount = playing.Count(each => each != null);
        EventManager.SendMessage(hero, CustomMessage.PlayerSpawned);
        return hero;
    }
}
