/// Switches things on when it starts.
public class BenchmarkWaiter : Behaviour
{
    public List<SceneObject> ToActivate = new();

    public override void OnStart()
    {
        foreach (var each in ToActivate)
            if (each != null) each.Active = true;
    }
}
