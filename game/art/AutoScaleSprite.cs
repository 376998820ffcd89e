// later: keeping its size.
public class AutoScaleSprite : Behaviour
{
    public void ResizeNow() { }
}
