/// What a hero in an enemy's clutches must do to get free, and what it costs him meanwhile.
public struct GrabbedNeedInputParam
{
    public InputNeededType type;
    public int neededInputsCount;
    public float damagePerSecond;
}

public enum InputNeededType
{
    MoveStick = 0,                  // left and right in turn
    Attack = 1,                     // nothing that he does himself counts
}
