/// Keeps a little scene on the loading screen up long enough to be seen.
public class MinimumLoadingTime : Behaviour
{
    public float minimumLoadingTime;            // seconds
}
