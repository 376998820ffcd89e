/// Marks ground as ice, on which characters keep sliding.
public class GroundSlipperyInfo : Behaviour
{
    public bool isSlippery = true;
    public float speedModificationFactor = 1;
}
