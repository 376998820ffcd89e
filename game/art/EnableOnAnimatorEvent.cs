/// Lets clips switch components on and off: they call the two methods below by name.
public class EnableOnAnimatorEvent : Behaviour
{
    public Behaviour[] componentToEnable = [];

    public void EnableComponents() => Switch(true);
    public void DisableComponents() => Switch(false);

    void Switch(bool on)
    {
        foreach (var each in componentToEnable ?? [])
            if (each != null) each.Enabled = on;
    }
}
