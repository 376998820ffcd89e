// Heroes can't act during a cinematic. Each list remembers the heroes that were changed, so that exactly those are changed back.
public partial class CinematicManager
{
    static void HoldHeroes()
    {
        holdsHeroes = true;
        PlayersWillNeverMove(ref movableControllers);
        CanSpawnPlayers(false);
        if (!makePlayersInvisible) return;
        MakeAllPlayerVisibleFromEnemies(false);
        MakeAllPlayerInvisible(ref invisibleControllers);
    }

    // This must also work outside levels: players may be on their way to the title screen, and the heroes must not stay frozen.
    static void ReleaseHeroes()
    {
        if (!holdsHeroes) return;
        holdsHeroes = false;
        PlayersWillMove(ref movableControllers);
        if (makePlayersInvisible)
        {
            MakeAllPlayerVisibleFromEnemies(true);
            MakeAllPlayerVisibleAgain();
        }
        ReInitVisiblePlayers();
        CanSpawnPlayers(true);
    }

    public static void CanSpawnPlayers(bool enable) => PlayerNetSpawner.canSpawnPlayer = enable;

    public static void PlayersWillNeverMove(ref List<Custom2DController> list)
    {
        CreateOrClear(ref list);
        foreach (var visible in VisibleHeroes())
        {
            var hero = visible.LeaveTransformation();           // undoes a transformation, because scenes are written for the heroes themselves
            hero.SendMessageToStateMachine(PlayerStateMachineMessage.StartCinematic, null);
            hero.ResetBehavior(true, !hero.stateMachine.IsStateActive(StateNames.FlyMode), true);
            hero.WillNeverMove = true;
            list.Add(hero);
        }
    }

    public static void PlayersWillMove(ref List<Custom2DController> list)
    {
        if (list is null) return;
        foreach (var hero in list)
            if (IsHero(hero)) hero.WillNeverMove = false;
        list.Clear();
        foreach (var hero in VisibleHeroes()) hero.EnableInputs = true;
    }

    public static void MakeAllPlayerInvisible(ref List<Custom2DController> list)
    {
        CreateOrClear(ref list);
        list.AddRange(VisibleHeroes());
        foreach (var hero in list) hero.Invisible = true;
    }

    public static void MakeAllPlayerVisibleAgain() => MakeAllPlayerVisibleAgain(ref invisibleControllers);

    public static void MakeAllPlayerVisibleAgain(ref List<Custom2DController> list)
    {
        if (list is null) return;
        foreach (var hero in list)
            if (IsHero(hero) && !IsSeated(hero)) hero.Invisible = false;
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
    }

    public static void ReInitVisiblePlayers() => CreateOrClear(ref invisibleControllers);

    public static void MakeAllPlayerVisibleFromEnemies(bool visible) => MakeAllPlayerVisibleFromEnemies(ref invisibleFromEnemiesControllers, visible);

    /// With `visible` off, hides the heroes from enemies, so that nobody attacks them. With `visible` on, shows them again.
    /// Heroes whom the level had already hidden stay hidden.
    public static void MakeAllPlayerVisibleFromEnemies(ref List<Custom2DController> list, bool visible)
    {
        if (!visible)
        {
            CreateOrClear(ref list);
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers.Union(invisibleControllers ?? []))
                if (IsHero(hero) && hero.GenerateFightZones) list.Add(hero);
        }
        foreach (var hero in list ?? [])
            if (IsHero(hero)) hero.GenerateFightZones = visible;
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
    }

    static void CreateOrClear(ref List<Custom2DController> list)
    {
        list ??= new();
        list.Clear();
    }

    static bool IsHero(Custom2DController character) => character != null && character.GetIsPlayerOrControlled();

    // A hero who was leaping onto a beast when the cinematic began is riding it by now. He stays hidden, and only the beast is shown.
    static bool IsSeated(Custom2DController hero) => hero.stateMachine.GetState(StateNames.Control) is PlayerState_ControlNPC { IsSeated: true };

    static List<Custom2DController> VisibleHeroes() => PlayerNetSpawner.SpawnedPlayers.FindAll(static hero => IsHero(hero) && !hero.Invisible);
}
