/// Sleeps near a `LightSleeper`, and wakes when a hero is heard close by.
public class Restless : Behaviour
{
    public float earshot = 40;                      // units
    public float crossFor = 6;                      // seconds
    public Activable wakes;                         // active while it is cross
    public Activable settles;                       // active while it is calm again
    public ThrowsBack throws;                       // throws back the hero who was heard

    Routine cross;

    public int TimesWoken { get; private set; }

    public void Wake(Custom2DController hero)
    {
        TimesWoken++;
        if (throws != null) throws.Throw(hero);
        if (wakes != null && !cross.IsRunning) cross = Run(IsCross());
    }

    IEnumerator<Wait> IsCross()
    {
        if (settles != null) settles.Deactivate();
        wakes.Activate();
        yield return Wait.Seconds(crossFor);
        wakes.Deactivate();
        if (settles != null) settles.Activate();
    }
}
