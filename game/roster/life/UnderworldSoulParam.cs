// later: the rest of its contents.
public class UnderworldSoulParam : Asset
{
    public float arrowIconDist = 5;             // from a soul up to its player's sign
    public float anchorDistance = 10;           // from a hero up to the soul
    public float groundedGravity = 1, groundedSoulMass = 1;     // of a soul whose hero stands
    public string shootToIdleAnimName = "";
}
