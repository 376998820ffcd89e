// later: going close to a fight.
public class FightZoom : Behaviour
{
    public static void StopZoomInstant() { }
}
