/// The least of a cutscene: the heroes stand while a clip moves a camera.
public class CameraFlight : Activable
{
    [Needed] public Camera camera;
    [Needed] public ClipPlayer flight;
    public bool useMainCamera, cutOut;
    public float transIn = 1, transOut = 1;         // seconds

    public override void Activate()
    {
        if (!CinematicManager.isInCinematic && CinematicManager.CameraSwitching.Is(out var switching)) Run(Fly(switching));
    }

    IEnumerator<Wait> Fly(CameraSwitching switching)
    {
        CinematicManager.TakeStage();
        flight.Play();
        switching.SwitchFromGameToCine(camera, transIn, transOut, null, null, useMainCamera, null);
        PlayerCamera.singleton.ForceRecenterOffset();
        while (flight.IsPlaying) yield return Wait.NextFrame;
        if (cutOut) switching.SwitchFromCineToGameCut(useMainCamera);
        else switching.SwitchFromCineToGame(useMainCamera);
    }
}
