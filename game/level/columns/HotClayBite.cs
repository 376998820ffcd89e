/// Hot clay hurts everybody who touches it, except computer-played friends: they can't cool it, so they wait in front of it until they are fetched.
public class HotClayBite : DamageTrigger
{
    public override void PerformAction(Collider col)
    {
        if (!PlayerNetSpawner.IsFriend(col.GetAbove<Custom2DController>())) base.PerformAction(col);
    }
}
