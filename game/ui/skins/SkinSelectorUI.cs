// later: choosing and buying skins.
public class SkinSelectorUI : HeroPagesUI
{
    public enum MenuSource { MainMenu = 0, PauseMenu = 1, FirstUnlock = 2, LevelSelector = 3 }

    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }
}
