// later: the others.
/// The effects that code asks for by what they are for.
public class GlobalFxReferences
{
    public string onLanding = "", hitGroundFx = "", onTeleportControlled = "";
}
