/// Spreads work over several frames while a level loads. The loader waits until the queue is empty.
public class MeshBuilderDelayer : Behaviour
{
    public static readonly List<Action> allMeshBuilderToInit = new();

    public int maxObjectsPerFrame = 100;

    [NotStored] public Wait wait = Wait.RealSeconds(0);     // real time, as the game's time stands still during loading

    public static void Addinit(Action initAction) => allMeshBuilderToInit.Add(initAction);
    public static void ReInit() => allMeshBuilderToInit.Clear();
    public static bool NothingToLoad() => allMeshBuilderToInit.Count == 0;

    public override void OnWake() => Run(UpdateAll());

    IEnumerator<Wait> UpdateAll()
    {
        while (true)
        {
            for (int i = 0; i < maxObjectsPerFrame && !NothingToLoad(); i++) RunNext();
            yield return wait;
        }
    }

    // An action that fails must not hold up loading for ever.
    void RunNext()
    {
        var next = allMeshBuilderToInit[0];
        try { next?.Invoke(); }
        catch (Exception error) { Log.Exception(error, this); }
        allMeshBuilderToInit.Remove(next);
    }
}
