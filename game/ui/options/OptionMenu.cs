/// One page of the options. `OnEnabled` shows what is stored; `ApplyAllChanges` stores what is shown.
public class OptionMenu : Behaviour
{
    const float SelectDelay = 0.015f;       // real seconds

    public SceneObject[] focusOnEnable = [];

    protected static OptionsSaveValues Options => SaveManager.GetSavedData().optionsGameValues;

    public virtual void ApplyAllChanges() { }

    public void SelectFirstObject() => TavikUtility.RunAfter(EffectiveSelectFirstObject, SelectDelay, unscaled: true);

    public void OnChangeToggle(Toggle toggle)
    {
        if (toggle.interactable) Audio.Fire(GlobalGameParam.singleton.menu_validateLightSoundEvent);
    }

    void EffectiveSelectFirstObject()
    {
        if (focusOnEnable is not null && !Selection.IsSelecting) Selection.Reselect(Array.Find(focusOnEnable, static each => each != null && each.ActiveInHierarchy));
    }
}
