// later: what all moves have in common.
public class PlayerState_BaseState : State
{
    public float cannotChangePlayerTime { get; set; }       // seconds
}
