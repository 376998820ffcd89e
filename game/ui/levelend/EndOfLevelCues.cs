/// Belongs beside the animator of the screen after a level. Its clip uses these cues to call methods of the screen.
public class EndOfLevelCues : Behaviour
{
    public void Cue(string operation) => GetAbove<AdventureEndOfLevel>().Object.CallAll(operation);
}
