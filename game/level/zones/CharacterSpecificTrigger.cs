/// Something in the level that only one hero can use.
// later: what it does.
public class CharacterSpecificTrigger : Behaviour
{
    public static readonly List<CharacterSpecificTrigger> inCameraCharacterGPE = new();
}
