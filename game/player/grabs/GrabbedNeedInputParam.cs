/// What a hero must do to get free from an enemy's grip, and how much life he loses meanwhile.
public struct GrabbedNeedInputParam
{
    public InputNeededType type;
    public int neededInputsCount;
    public float damagePerSecond;
}

public enum InputNeededType
{
    MoveStick = 0,                  // push the stick left and right in turn
    Attack = 1,                     // friends must attack the enemy, because the hero can't free himself
}
