/// Sleeps near a `LightSleeper`, and wakes when a hero is heard close by.
public class RestlessSleeper : Behaviour
{
    public float earshot = 40;                      // units
    public float crossTime = 6;                     // seconds
    public Activable whileCross;                    // active while it is cross
    public Activable whileCalm;                     // active while it is calm again
    public ThrowsBack thrower;                      // throws back the hero who was heard

    Routine anger;

    public int TimesWoken { get; private set; }

    public void Wake(Custom2DController hero)
    {
        TimesWoken++;
        if (thrower != null) thrower.Throw(hero);
        if (whileCross != null && !anger.IsRunning) anger = Run(StayCross());
    }

    IEnumerator<Wait> StayCross()
    {
        if (whileCalm != null) whileCalm.Deactivate();
        whileCross.Activate();
        yield return Wait.Seconds(crossTime);
        whileCross.Deactivate();
        if (whileCalm != null) whileCalm.Activate();
    }
}
