// later: the soul that goes with a hero in the underworld.
public class SoulReferences : Behaviour
{
    public bool isElasticJumping;
    public float glidingRatio;
}
