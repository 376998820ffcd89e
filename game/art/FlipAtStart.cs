/// Lets a character begin with its face to the other side.
public class FlipAtStart : Behaviour
{
    public override void OnStart()
    {
        if (Get<Custom2DController>().Is(out var character)) character.FlipCharacter(false);
    }
}
