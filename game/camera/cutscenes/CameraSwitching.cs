/// Hands the picture over to the cameras of cutscenes and back.
// later: all of it.
public class CameraSwitching : Behaviour
{
    public void ResetChangesFromTrigger(float switchingTime) { }
    public void StopCineCoroutines(bool setOldPos) { }
}
