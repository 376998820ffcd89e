/// Computer-controlled heroes in this zone jump again and again.
public class ForceJumpIAZone : Behaviour
{
    public Collider col;

    public override void OnStart()
    {
        if (col == null) col = Get<Collider>();
    }
}
