/// Marks ground as ice: who runs on it keeps sliding.
public class GroundSlipperyInfo : Behaviour
{
    public bool isSlippery = true;
    public float speedModificationFactor = 1;
}
