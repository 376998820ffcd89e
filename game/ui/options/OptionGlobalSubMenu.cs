/// One part of the options screen, which keeps or drops its changes as a whole.
public class OptionGlobalSubMenu : Behaviour
{
    public Selectable firstSelectedItem;
    public bool needConfirmation;
    public bool canCancel = true;           // whether players may leave this part of the options now

    public bool CanCancel => canCancel;

    public virtual void ApplyModification() { }
    public virtual void ReinitModification() { }
    public virtual bool NeedConfirmationToApply() => needConfirmation;

    public virtual void SelectFirstItem()
    {
        if (firstSelectedItem != null && firstSelectedItem.interactable) Selection.Reselect(firstSelectedItem.Object);
    }

    public void OnSelectSubMenu() => Audio.Fire(GlobalGameParam.singleton.menu_switchLightSoundEvent);
    public void OnValidateMenu() => Audio.Fire(GlobalGameParam.singleton.menu_validateLightSoundEvent);
    public void OnCancel() => Audio.Fire(GlobalGameParam.singleton.menu_cancelLightSoundEvent);
}
