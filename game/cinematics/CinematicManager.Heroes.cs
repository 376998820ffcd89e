// The heroes stand by while something else has the stage. Each list remembers whom it concerned.
// later: the other forms of a hero who has changed.
public partial class CinematicManager
{
    public static void CanSpawnPlayers(bool enable) => PlayerNetSpawner.canSpawnPlayer = enable;

    public static void PlayersWillNeverMove(ref List<Custom2DController> list)
    {
        list = VisibleHeroes();
        foreach (var hero in list)
        {
            hero.SendMessageToStateMachine(PlayerStateMachineMessage.StartCinematic, null);
            hero.ResetBehavior(true, !hero.stateMachine.IsStateActive(StateNames.FlyMode), true);
            hero.WillNeverMove = true;
        }
    }

    public static void PlayersWillMove(ref List<Custom2DController> list)
    {
        if (list is null) return;
        foreach (var hero in list)
            if (hero != null && hero.GetIsPlayerOrControlled()) hero.WillNeverMove = false;
        list.Clear();
        foreach (var hero in VisibleHeroes()) hero.EnableInputs = true;
    }

    public static void MakeAllPlayerInvisible(ref List<Custom2DController> list)
    {
        list = VisibleHeroes();
        foreach (var hero in list) hero.Invisible = true;
    }

    public static void MakeAllPlayerVisibleAgain(ref List<Custom2DController> list)
    {
        if (list is null) return;
        foreach (var hero in list)
            if (hero != null && hero.GetIsPlayerOrControlled() && !hero.isTransformation) hero.Invisible = false;
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
    }

    static List<Custom2DController> VisibleHeroes() => PlayerNetSpawner.SpawnedPlayers.FindAll(static hero => hero != null && !hero.Invisible);
}
