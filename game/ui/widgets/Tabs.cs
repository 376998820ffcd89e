/// Tabs, each with a page. One page is open at a time. Players switch with the shoulder buttons or pick a tab with the pointer.
public class Tabs : Behaviour
{
    public class Tab
    {
        public Button button;
        public SceneObject openLook, behindLook; // the tab's looks while its page is open, and while it isn't
        public SceneObject page;
    }

    public Tab[] tabs = [];
    [AudioEvent] public string sound = "UI_Menu_PVP_Map_Switch";

    public int Current { get; private set; }

    public override void OnEnabled() => Show();

    public override void OnFrame()
    {
        int by = Input.AnyPressed(ActionId.MenuTriggerRight) ? 1 : Input.AnyPressed(ActionId.MenuTriggerLeft) ? -1 : 0;
        if (by != 0 && tabs[Current].button.IsUsable) Open((Current + by + tabs.Length) % tabs.Length);
    }

    public void Open(int index)
    {
        if (index == Current) return;
        Current = index;
        Show();
        Audio.Fire(sound);
        if (tabs[index].page.GetBelow<Selectable>().Is(out var first)) first.Select();
    }

    void Show()
    {
        for (int i = 0; i < tabs.Length; i++)
        {
            tabs[i].openLook.Active = tabs[i].page.Active = i == Current;
            tabs[i].behindLook.Active = i != Current;
        }
    }
}
