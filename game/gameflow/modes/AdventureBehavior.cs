// later: the mode itself.
public class AdventureBehavior : Behaviour
{
    public void SetIsThrow(bool isThrow) { }
    public void AddCheckpointBonus(int value) { }
}
