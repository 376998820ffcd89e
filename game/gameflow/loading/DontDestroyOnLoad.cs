/// Its object, with everything from its root on, outlives all changes of level.
public class DontDestroyOnLoad : Behaviour
{
    public override void OnWake() => Scenes.KeepForever(Object);
}
