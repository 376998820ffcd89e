/// Says how many instances of its template a level makes in advance.
public class PoolPrewarmer : Behaviour
{
    public int prewarmNumber = 1;

    public static int GetPrewarmNumber(SceneObject template)
    {
        if (template == null)
        {
            TavikDebug.DebugLog("Prefab null!");
            return 1;
        }
        var prewarmer = template.GetBelow<PoolPrewarmer>(inactiveToo: true);
        if (prewarmer == null) return 1;
        TavikDebug.DebugLog(template.Name + " has prewarmer : " + prewarmer.prewarmNumber);
        return prewarmer.prewarmNumber;
    }
}
