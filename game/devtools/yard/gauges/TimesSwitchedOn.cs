/// Shows how often its objects have been switched on.
public class TimesSwitchedOn : Behaviour
{
    public SceneObject[] watched = [];

    int count;

    public override void OnWake()
    {
        foreach (var each in watched) each.GetOrAdd<EnableDisableDelegates>().onEnable += Count;
    }

    void Count() => Get<Text>().text = $"{++count}";
}
