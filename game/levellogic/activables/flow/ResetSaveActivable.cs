/// Resets the save.
public class ResetSaveActivable : Activable
{
    public override void Activate() => SaveManager.ResetNormalSaves();
}
