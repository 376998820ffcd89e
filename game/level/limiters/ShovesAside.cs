/// Sits under a heavy thing. While the thing comes down, characters below it are pushed to the nearer side.
public class ShovesAside : Behaviour
{
    [Needed] public RigidBody heavy;
    public float speed = 20;                        // units a second

    const float Slow = 0.5f;                        // units a second below which something counts as standing

    public override void OnTriggerStay(Contact contact)
    {
        if (!Enabled || heavy.Velocity.Y > -Slow || contact.Other.IsTrigger || !contact.Other.GetAbove<Custom2DController>().Is(out var character) || character.IsDead) return;
        float side = Sign(character.GetRigidPosition().X - Transform.Position.X);
        var velocity = character.RigidB2D.Velocity;
        if (side * velocity.X < Slow) character.RigidB2D.Position += new Vector2(side * speed * Clock.Step, 0);        // a new velocity alone doesn't move attackers, because their blows reset it
        character.RigidB2D.Velocity = velocity with { X = side * float.Max(side * velocity.X, speed) };
    }
}
