/// Buttons that are hidden until another one folds them out.
public class ToggleButtonGroup : Behaviour
{
    public SceneObject[] m_Buttons = [];

    public override void OnStart() => m_Buttons.SetActive(false);

    public void ToggleButtons()
    {
        foreach (var button in m_Buttons)
            if (button != null) button.Active = !button.Active;
    }
}
