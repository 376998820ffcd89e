/// Sits beside the animator of the screen after a level, whose clip tells the screen through it when to do what.
public class EndOfLevelCues : Behaviour
{
    public void Cue(string operation) => GetAbove<AdventureEndOfLevel>().Object.CallAll(operation);
}
