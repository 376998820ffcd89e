// later: looking at the artworks.
public class ScrollViewerUI : AdditionalMenuUI
{
    public enum MenuSource { MainMenu = 0, PauseMenu = 1, UnlockScroll = 2, FirstUnlock = 3, LevelSelector = 4 }

    [Runtime] public string scrollToUnlock = "";        // a level's name

    /// Both are set by whoever opens the menu, before its `Init`.
    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }

    public void CancelButtonDown() { }
}
