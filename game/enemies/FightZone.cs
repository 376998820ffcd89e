/// A place beside a hero from which an enemy attacks him.
// later: where it is, and who has it.
public class FightZone
{
    public bool enabled;
    public Transform associedPlayer;
}
