/// Deletes the save and starts with an empty one.
public class DeleteSaveCheat : Behaviour
{
    public void DeleteAllSave() => SaveManager.singleton.DeleteSave();
}
