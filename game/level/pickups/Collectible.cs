/// An older kind of pickup. Levels may still hold its settings; it does nothing.
public class Collectible : Behaviour
{
    public string collectibleName = "";
    public LayerMask layerMask;
    public ScriptMachine[] toEnableOnStartIfAlreadyUnlocked = [], toEnableOnGetCollected = [];
    public bool alreadyUnlocked, alreadyPicked;
}
