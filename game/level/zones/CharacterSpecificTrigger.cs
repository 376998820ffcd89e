/// Something in the level that only one hero can use.
// later: what it does.
public class CharacterSpecificTrigger : Behaviour
{
    public enum TriggerType { RaskoKing = 0, Yestin = 1, Borrak = 2 }

    public Vector3 deadSoulTargetOffset = new(0, 20, 0);        // where its hero's soul drifts to

    public TriggerType triggerType { get; protected set; }

    public static readonly List<CharacterSpecificTrigger> inCameraCharacterGPE = new();
}
