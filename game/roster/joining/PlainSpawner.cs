/// Puts one to four heroes at the start of a level. Other players join when they press a button, and whoever dies comes back.
/// With two pads or more, the keyboard has a player of its own.
// later: the roster takes its place.
public class PlainSpawner : Behaviour
{
    public SceneObject[] heroes = [];               // templates, by player
    public int players = 1;                         // who are there from the beginning
    public float apart = 3;                         // units between them
    public float timeAway = 1;                      // seconds from a death until the hero is back
    public float lowest = -200;                     // units below the start at which the world ends

    struct Seat
    {
        public PlayerControllerCustom hero;
        public Vector3 safe, next;                  // where he stood well, and where he does now
        public float away, nextLook;
    }

    const float LookEvery = 0.4f;                   // seconds: the last place before a fall is no safe one

    readonly Seat[] seats = new Seat[Input.PlayerCount];

    public override void OnStart()
    {
        for (int i = 0; i < players; i++) Join(i);
        if (PlayerNetSpawner.MyInstance.Is(out var roster)) roster.firstPlayersAlreadySpawned = true;
    }

    /// The next level begins without its heroes.
    public override void OnDestroyed()
    {
        foreach (var seat in seats)
        {
            PlayerNetSpawner.SpawnedPlayers.Remove(seat.hero);
            PlayerNetSpawner.SpawnedPlayersAndDeadPlayers.Remove(seat.hero);
        }
    }

    public override void OnFrame()
    {
        ShareKeyboard();
        for (int i = 0; i < seats.Length; i++)
        {
            if (seats[i].hero != null) Watch(ref seats[i]);
            else if (Input.Players[i].PressedAny()) Join(i);
        }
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

    /// Beside a hero who is there already, or at the start.
    public PlayerControllerCustom Join(int player)
    {
        var place = FindFriend(out var friend) ? friend : Transform.Position + new Vector3(apart * player, 0, 0);
        var hero = PrefabPool.Instantiate(heroes[player % heroes.Length], place, Quaternion.Identity).Get<PlayerControllerCustom>();
        hero.UpdatePlayerInput(player);
        seats[player] = new() { hero = hero, safe = place, next = place };

        PlayerNetSpawner.hardwareController[player].playerprefabIndex = hero.UniquePlayerPrefabID;
        PlayerNetSpawner.hardwareController[player].spawnedPlayer = hero;
        PlayerNetSpawner.hardwareController[player].SetActive(true);
        PlayerNetSpawner.SpawnedPlayers.AddUniqueList(hero);
        PlayerNetSpawner.SpawnedPlayersAndDeadPlayers.AddUniqueList(hero);
        PlayerNetSpawner.ActiveHardwareCount = seats.Count(each => each.hero != null);
        if (PlayerNetSpawner.MyInstance.Is(out var roster)) roster.firstPlayersAlreadySpawned = true;
        EventManager.SendMessage(hero, CustomMessage.PlayerSpawned);
        return hero;
    }

    bool FindFriend(out Vector3 place)
    {
        foreach (var seat in seats)
        {
            place = seat.safe;
            if (seat.hero != null && !seat.hero.IsDead && seat.hero.TimeSinceGrounded() > 0) return true;
        }
        place = default;
        return false;
    }

    void Watch(ref Seat seat)
    {
        var hero = seat.hero;
        if (hero.GetPosition().Y < Transform.Position.Y + lowest) hero.Death(null);
        if (!hero.IsDead)
        {
            seat.away = 0;
            LookForSafePlace(ref seat);
            return;
        }
        hero.EnableInputs = false;
        seat.away += Clock.Delta;
        if (seat.away >= timeAway) BringBack(hero, FindFriend(out var friend) ? friend : seat.safe);
    }

    static void LookForSafePlace(ref Seat seat)
    {
        if (Clock.Now < seat.nextLook) return;
        seat.nextLook = Clock.Now + LookEvery;
        if (!seat.hero.IsOnSafePlace(false, false) || seat.hero.GroundCheckComp.isOnPlatformMover) return;
        seat.safe = seat.next;
        seat.next = seat.hero.GetPosition();
    }

    static void BringBack(PlayerControllerCustom hero, Vector3 place)
    {
        hero.Resurect();
        hero.SetPosition(place);
        hero.RigidB2D.Velocity = Vector2.Zero;
        hero.AnimatorPlay("Birth");
    }
}
