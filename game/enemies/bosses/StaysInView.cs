/// Some are so large that they would fight half outside the picture. Its boss turns back before.
public class StaysInView : Behaviour
{
    [Needed] public BossFight fight;
    public float room = 33;                                     // units to either side of this that he has: further out he would hide who is cornered

    public override void OnPhysicsStep()
    {
        if (fight.CurrentStep < 0 || !fight.Boss.Is(out var boss) || !boss.Get<RigidBody>().Is(out var body)) return;
        float aside = body.Position.X - Transform.Position.X;
        if (MathF.Abs(aside) > room) body.Position = body.Position with { X = Transform.Position.X + Sign(aside) * room };
    }
}
