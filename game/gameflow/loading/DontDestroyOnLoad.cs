/// Keeps its root object, and everything below that, through all changes of level.
public class DontDestroyOnLoad : Behaviour
{
    public override void OnWake() => Scenes.KeepForever(Object);
}
