using Tavik.Visual;

/// Shows one page of the menus at a time and keeps one of its controls selected.
public class MenuManager : Behaviour
{
    /// On while a menu looks after the selection itself.
    public static bool preventButtonSelection;

    public SceneObject currentMenu;
    public DirectArtSetting menuFilter;     // on while a page shows, except at the title
    public SceneObject lastSelected, lastMenu;

    readonly List<Selectable> controls = new();

    public override void OnFrame()
    {
        if (currentMenu == null) lastSelected = null;
        else if (preventButtonSelection || Modal.Top != null) return;
        else if (Selection.Current.Is(out var selected) && selected.ActiveInHierarchy) lastSelected = selected;
        else SelectButton(lastSelected);
    }

    /// Shows a page. If it is the current one, it starts again.
    public void ShowMenu(SceneObject menu)
    {
        if (menu == null) return;
        if (menu != currentMenu) lastMenu = currentMenu;
        HideCurrentMenu();
        currentMenu = menu;
        menu.Active = true;
        if (menuFilter != null) menuFilter.Enabled = !PlayerUI.IsAtTitle;       // the title must stay in full view
        SelectButton(null);
    }

    public void ShowLastMenu() => ShowMenu(lastMenu);

    public void HideCurrentMenu()
    {
        if (currentMenu == null) return;
        if (menuFilter != null)
        {
            menuFilter.RemoveEffects();
            menuFilter.Enabled = false;
        }
        currentMenu.Active = false;
        currentMenu = lastSelected = null;
        Selection.Clear();
    }

    /// Selects a button. If it is missing or inactive, selects the page's first control, unless one on the page is selected already.
    public void SelectButton(SceneObject button)
    {
        if (currentMenu == null) return;
        if (button == null || !button.ActiveInHierarchy) button = FirstUnlessOneIsSelected();
        if (button != null) Selection.Reselect(button);
    }

    SceneObject FirstUnlessOneIsSelected()
    {
        controls.Clear();
        currentMenu.GetAllBelow(controls);
        if (controls.Exists(static control => control.IsSelected)) return null;
        return controls.Find(static control => control.interactable && control.navigation != NavigationKind.None).Is(out var first) ? first.Object : null;
    }
}
