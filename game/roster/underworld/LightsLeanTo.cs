/// Fights nobody, but wants to be shot: the light of who points nowhere leans to it as to a foe.
public class LightsLeanTo : Behaviour
{
    public float height;                            // units from its feet to its middle

    public static List<LightsLeanTo> All { get; } = new();

    public Vector2 Middle => Transform.Position.Flat() + new Vector2(0, height);

    public override void OnEnabled() => All.Add(this);
    public override void OnDisabled() => All.Remove(this);
}
