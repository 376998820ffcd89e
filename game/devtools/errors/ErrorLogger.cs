/// Keeps the log of a maker's run.
public class ErrorLogger : Behaviour
{
    ErrorLogHandler myFileLogHandler;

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
