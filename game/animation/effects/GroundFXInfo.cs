/// Sits on a ground object or on a parent of it, and names the kind of ground: steps there sound and look different on each kind.
public class GroundFXInfo : Behaviour
{
    public string type = "";
}
