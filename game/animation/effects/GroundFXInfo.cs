/// Sits on a ground object or on a parent of it, and names what steps there sound and look like.
public class GroundFXInfo : Behaviour
{
    public string type = "";
}
