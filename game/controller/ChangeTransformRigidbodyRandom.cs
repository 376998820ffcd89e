// later: the random changes, and applying and reverting those of a body.
public class ChangeTransformRigidbodyRandom : Behaviour
{
    public class ChangeRigidbody2DValues;
}
