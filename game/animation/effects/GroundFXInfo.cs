/// On a ground or above it: names what steps there sound and look like.
public class GroundFXInfo : Behaviour
{
    public string type = "";
}
