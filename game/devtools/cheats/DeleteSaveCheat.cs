/// Begins with an empty save.
public class DeleteSaveCheat : Behaviour
{
    public void DeleteAllSave() => SaveManager.singleton.DeleteSave();
}
