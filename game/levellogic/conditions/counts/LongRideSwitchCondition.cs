/// Turns on for good once a hero has ridden far enough on one loose thing, such as a flower pot.
public class LongRideSwitchCondition : SwitchCondition
{
    static readonly List<LongRideSwitchCondition> waiting = new();

    public float neededDistance = 60;               // units

    public override void OnEnabled() => waiting.AddUniqueList(this);
    public override void OnDisabled() => waiting.Remove(this);

    public static void ReportRide(float distance)
    {
        foreach (var each in waiting)
            if (distance >= each.neededDistance) each.OnConditionChanged(true, false);
    }
}
