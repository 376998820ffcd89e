/// Opens a page of the HUD a while after loading has ended.
public class ShowMenuOnLoadEnd : Behaviour
{
    public SceneObject menu;
    public float delay;                     // seconds

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.EndOfLoading, OnLoaded);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.EndOfLoading, OnLoaded);

    void OnLoaded(object _) => Run(ShowLater());

    IEnumerator<Wait> ShowLater()
    {
        yield return Wait.Seconds(delay);
        PlayerUI.GetPlayerUI().menuManager.ShowMenu(menu);
    }
}
