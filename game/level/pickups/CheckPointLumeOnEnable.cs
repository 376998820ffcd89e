/// A light that counts toward the next checkpoint.
// later: the counting.
public class CheckPointLumeOnEnable : Behaviour
{
    public float value;
}
