/// Clips switch its components on and off by the names of these two.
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
