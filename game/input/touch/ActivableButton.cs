/// A touch button that a level unlocks. An effect draws attention to it until somebody presses it.
public class ActivableButton : Behaviour
{
    public SceneObject buttonToActivateDesactivate;
    public ButtonToActivateType buttonType;
    public int associatedAction;
    [FxName] public string fxOnActivate = "";
    public bool activated = true;

    [NotStored] public SceneObject spawnedFX;

    public bool Activated => activated;

    public void ActivateButton()
    {
        if (activated || buttonToActivateDesactivate == null) return;
        activated = buttonToActivateDesactivate.Active = true;
        FxSpawner.SpawnFx(fxOnActivate, buttonToActivateDesactivate.Transform.Position, effect =>
        {
            spawnedFX = effect;
            effect.Transform.SetParent(Transform);
        });
    }

    public void DesactivateButton()
    {
        if (activated && buttonToActivateDesactivate != null) activated = buttonToActivateDesactivate.Active = false;
    }

    public override void OnFrame()
    {
        if (activated && spawnedFX != null && !PauseManager.IsPaused && Input.AnyPressed(associatedAction)) ReleaseAssociateVFX();
    }

    public void ReleaseAssociateVFX()
    {
        if (spawnedFX != null) PrefabPool.Release(spawnedFX);
        spawnedFX = null;
    }
}
