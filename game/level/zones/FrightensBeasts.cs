/// Ridden beasts are afraid in here, so they walk slowly.
public class FrightensBeasts : Behaviour
{
    public float maxSpeed = 3;                      // units a second

    public override void OnTriggerStay(Contact contact)
    {
        if (!contact.Other.GetAbove<AI2DController>().Is(out var beast) || !beast.isControlled) return;
        var speed = beast.RigidB2D.Velocity;
        if (MathF.Abs(speed.X) > maxSpeed) beast.RigidB2D.Velocity = speed with { X = maxSpeed * Sign(speed.X) };
    }
}
