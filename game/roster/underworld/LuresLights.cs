/// A harmless thing that wants to be shot: while a player doesn't aim, his light leans towards it as it would towards a foe.
public class LuresLights : Behaviour
{
    public float height;                            // units from the thing's feet to its middle

    public static List<LuresLights> All { get; } = new();

    public Vector2 Middle => Transform.Position.Flat() + new Vector2(0, height);

    public override void OnEnabled() => All.Add(this);
    public override void OnDisabled() => All.Remove(this);
}
