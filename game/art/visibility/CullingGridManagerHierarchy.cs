namespace Tavik.Visual;

/// Makes its grids check the view ten times a second.
public class CullingGridManagerHierarchy : Behaviour
{
    const float Interval = 0.1f;                // seconds

    public CullingGridManager[] cullingGridManagers = [];

    public override void OnStart() => Run(RunCulling());

    IEnumerator<Wait> RunCulling()
    {
        while (true)
        {
            yield return Wait.Seconds(Interval);
            foreach (var grid in cullingGridManagers)
                if (grid != null) grid.UpdateCulling();
        }
    }
}
