/// Heroes without a player jump here, again and again.
public class ForceJumpIAZone : Behaviour
{
    public Collider col;

    public override void OnStart()
    {
        if (col == null) col = Get<Collider>();
    }
}
