/// Keeps a very large boss from going so far to the side that half of him is off screen.
public class StaysInView : Behaviour
{
    [Needed] public BossFight fight;
    public float halfWidth = 33;                                // units that the boss may go to either side of this object. Farther out, he would hide heroes at the edge of the screen

    public override void OnPhysicsStep()
    {
        if (fight.CurrentStep < 0 || !fight.Boss.Is(out var boss) || !boss.Get<RigidBody>().Is(out var body)) return;
        float aside = body.Position.X - Transform.Position.X;
        if (MathF.Abs(aside) > halfWidth) body.Position = body.Position with { X = Transform.Position.X + Sign(aside) * halfWidth };
    }
}
