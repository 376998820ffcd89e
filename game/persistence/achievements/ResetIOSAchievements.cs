/// For a button that only another platform has a use for.
public class ResetIOSAchievements : Behaviour
{
    public void ResetAch() { }
}
