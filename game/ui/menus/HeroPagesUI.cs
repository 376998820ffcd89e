/// A menu with a row of heroes and a page for each: skills and skins.
// later: the row, the pages and the ways between them.
public abstract class HeroPagesUI : AdditionalMenuUI
{
    public enum MenuSource { MainMenu = 0, PauseMenu = 1, FirstUnlock = 2, LevelSelector = 3 }

    public SceneObject quitMenuButton;      // shown while the row has the turn

    /// Both are set by whoever opens the menu, before its `Init`.
    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }

    public void BackOnCharacterSel() { }
    public void BackToCharacterSel() { }
}
