/// A part that flies to its bone when an enemy builds itself.
// later: its flight.
public class ReconstructionItem : Behaviour
{
    public void Reset() { }
}
