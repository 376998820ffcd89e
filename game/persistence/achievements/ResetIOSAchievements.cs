/// For a button that only makes sense on another platform. Here it does nothing.
public class ResetIOSAchievements : Behaviour
{
    public void ResetAch() { }
}
