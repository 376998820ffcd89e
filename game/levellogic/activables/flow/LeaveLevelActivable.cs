/// After the last scene of a level its heroes go out at once, wherever they stand. The level isn't seen again.
public class LeaveLevelActivable : Activable
{
    [Needed] public TransitionPoint exit;

    public override void Activate() => Run(Leave());

    IEnumerator<Wait> Leave()
    {
        yield return Wait.While(static () => CinematicManager.isInCinematic);
        PlayerCamera.singleton.FadeInCamera();
        exit.FetchAll();
    }
}
