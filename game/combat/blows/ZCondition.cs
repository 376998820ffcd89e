/// Keeps hits away from things far in front of the heroes or far behind them.
public class ZCondition
{
    public bool active;
    public float minZOther = -5, maxZOther = 5;

    public bool CheckZOfOther(Collider toTest) => !active || toTest.Transform.Position.Z is var z && minZOther < z && z < maxZOther;
}
