/// Goes straight to another scene, without a loading screen.
public class ClassicLoadScene : Behaviour
{
    public bool async, bundle;
    public string toLoad = "";

    [NotStored] public Operation op;

    public override void OnStart()
    {
        TavikDebug.DebugLog("Time Before Load Scene : " + Clock.Now);
        if (bundle) TavikDebug.DebugLogWarning("ClassicLoadScene is Deprecated !", this);
        else if (async)
        {
            op = Scenes.LoadOverFrames(toLoad);
            op.Done += static _ => Finished();
        }
        else
        {
            Scenes.Load(toLoad);
            Finished();
        }
    }

    static void Finished() => TavikDebug.DebugLog("Scene finished loading : " + Clock.Now);
}
