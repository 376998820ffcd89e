/// Changes its colour while a hero stands in it.
// later: the colours, and its trigger.
public class AnimateColorByTrigger : Behaviour
{
    public bool ForceTrigger { get; set; }
}
