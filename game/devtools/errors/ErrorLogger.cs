/// Keeps the log of a developer's run, from before the first scene to the end.
public class ErrorLogger : Behaviour
{
    ErrorLogHandler myFileLogHandler;

    public static void StartLogging() => Scenes.KeepForever(new SceneObject("Log").Add<ErrorLogger>().Object);

    public override void OnWake()
    {
        myFileLogHandler = new();
        App.Quitting += myFileLogHandler.Stop;
    }

    public override void OnDestroyed()
    {
        App.Quitting -= myFileLogHandler.Stop;
        myFileLogHandler.Stop();
    }
}
