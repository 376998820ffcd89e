/// Makes a character face the other way at the start.
public class FlipAtStart : Behaviour
{
    public override void OnStart()
    {
        if (Get<Custom2DController>().Is(out var character)) character.FlipCharacter(false);
    }
}
