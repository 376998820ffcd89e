/// Hot clay hurts whoever touches it. A friend whom the computer plays can't cool it: he waits before it unharmed, until he is fetched.
public class HotClayBite : DamageTrigger
{
    public override void PerformAction(Collider col)
    {
        if (!PlayerNetSpawner.IsFriend(col.GetAbove<Custom2DController>())) base.PerformAction(col);
    }
}
