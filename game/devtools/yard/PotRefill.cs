/// Hangs a pot up again once it has flown far enough.
public class PotRefill : Behaviour
{
    public SlowMotionHittableObject pot;
    public float range = 70;                                    // units

    public override void OnFrame()
    {
        if (pot.rigid.Transform.LocalPosition.Length() < range) return;
        pot.Enabled = false;
        pot.rigid.Velocity = Vector2.Zero;
        pot.Enabled = true;
    }
}
