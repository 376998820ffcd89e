/// After the last scene of a level its heroes go out at once, wherever they stand.
public class LeaveLevelActivable : Activable
{
    [Needed] public TransitionPoint exit;

    public override void Activate() => Run(Leave());

    IEnumerator<Wait> Leave()
    {
        yield return Wait.While(static () => CinematicManager.isInCinematic);
        exit.FetchAll();
    }
}
