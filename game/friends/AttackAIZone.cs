/// Heroes played by the computer strike while they are in this zone. One of the friends comes to it even from far away.
public class AttackAIZone : Behaviour
{
    public static readonly List<AttackAIZone> Open = new();

    public BoxCollider col;

    /// The friend who is already on the way to this zone. Other friends then don't come too.
    public PlayerIA AssignedFriend { get; set; }

    public override void OnEnabled() => Open.Add(this);
    public override void OnDisabled() => Open.Remove(this);

    public override void OnStart()
    {
        if (col == null) col = Get<BoxCollider>();
    }
}
