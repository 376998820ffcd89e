// later: finding the effect that belongs to an event.
public class FXEmitter : Behaviour
{
    public bool TrySpawnCharacterFX(string characterEvent, out string fxName) { fxName = ""; return false; }
    public bool TrySpawnGroundFX(string groundEvent, out string fxName) { fxName = ""; return false; }
}
