/// Turns an object to a random angle each time it appears.
public class RandomTransform : Behaviour
{
    public bool isRotate;

    public override void OnEnabled()
    {
        if (isRotate) Transform.Angle = Dice.Shared.Float(0, 360);
    }
}
