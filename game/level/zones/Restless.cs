/// Sleeps beside a `LightSleeper`, until he hears somebody close to it.
public class Restless : Behaviour
{
    public float earshot = 40;                      // units
    public float crossFor = 6;                      // seconds
    public Activable wakes;                         // activated while it is cross
    public Activable settles;                       // and this as soon as it isn't
    public ThrowsBack throws;                       // whoever is heard flies back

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
