/// Brings one more state into the machine of its character.
public class StateHolder : Behaviour
{
    [RaskoToTavikLib.StateName] public string parentTag;     // empty or "None": the root
    [RaskoToTavikLib.StateName] public string myTag;
    [RaskoToTavikLib.StateName] public string[] additionnalTags;

    public virtual State GetState() => null;
}
