/// Keeps the loading screen open long enough for players to see the little scene on it.
public class MinimumLoadingTime : Behaviour
{
    public float minimumLoadingTime;            // seconds
}
