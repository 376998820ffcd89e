/// Makes a hero ready when he comes into the level.
// later: his life and power from before, and the rules of the level.
public class OnSpawnPlayer : Behaviour
{
    public bool forceAI_Adventure;              // the computer plays this one

    public void OnReset() { }
}
