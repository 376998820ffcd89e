/// An old kind of pickup that does nothing any more. Levels may still contain its settings.
public class Collectible : Behaviour
{
    public string collectibleName = "";
    public LayerMask layerMask;
    public ScriptMachine[] toEnableOnStartIfAlreadyUnlocked = [], toEnableOnGetCollected = [];
    public bool alreadyUnlocked, alreadyPicked;
}
