/// Sleeps near a `LightSleeper`, and wakes when a hero is heard close by.
public class RestlessSleeper : Behaviour
{
    public float earshot = 40;                      // units
    public float angryTime = 6;                     // seconds
    public Activable whileAngry;                    // active while it is cross
    public Activable whileCalm;                     // active while it is calm again
    public ThrowsBack thrower;                      // throws back the hero who was heard

    Routine anger;

    public void Wake(Custom2DController hero)
    {
        if (thrower != null) thrower.Throw(hero);
        if (whileAngry != null && !anger.IsRunning) anger = Run(StayAngry());
    }

    IEnumerator<Wait> StayAngry()
    {
        if (whileCalm != null) whileCalm.Deactivate();
        whileAngry.Activate();
        yield return Wait.Seconds(angryTime);
        whileAngry.Deactivate();
        if (whileCalm != null) whileCalm.Activate();
    }
}
