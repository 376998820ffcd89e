/// Cheat: adds keys for skills and locks.
public class AddKeyDebugButton : Behaviour
{
    public void AddKeys(int value) => SaveManager.GetSavedData().savedGameValues.AddCollectedKeys(value);
}
