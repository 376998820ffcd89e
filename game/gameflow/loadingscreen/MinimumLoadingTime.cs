/// Stands on a little scene that plays while a level loads, and keeps it up long enough to be seen.
public class MinimumLoadingTime : Behaviour
{
    public float minimumLoadingTime;            // seconds
}
