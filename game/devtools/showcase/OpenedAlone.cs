/// In a scene that is opened by itself: does what the start of the game would have done. It comes first in the scene.
public class OpenedAlone : Behaviour
{
    public override void OnWake()
    {
        if (GlobalParam.GlobalGameParam != null) return;
        GlobalParam.LoadAll();
        AnimToHashCode.Init();
    }
}
