/// Sits on a ground or above it, and names what steps there sound and look like.
public class GroundFXInfo : Behaviour
{
    public string type = "";
}
