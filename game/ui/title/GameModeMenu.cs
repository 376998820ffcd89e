/// The title's menu.
// later: its buttons, its notices, and the map.
public class GameModeMenu : Behaviour
{
    /// A button that leads to a level.
    public class MapToLoad
    {
        public string ButtonText = "";
        public Destination destination = new();
    }

    [AudioEvent] public string onPauseMusicSound = "Menu_Main_Music_Mix_Off", onResumeMusicSound = "Menu_Main_Music_Mix_On";

    [Runtime] public bool canGoBackFromSubMenu = true;

    /// Until there is a map, the list of levels stands at the title.
    public void LoadMapSelector() => ResumeMenuMusic();

    public void BackFromSkinSelection() => ResumeMenuMusic();
    public void BackFromScrollViewer() => ResumeMenuMusic();

    public void PauseMenuMusic() => Audio.Fire(onPauseMusicSound, Object);
    public void ResumeMenuMusic() => Audio.Fire(onResumeMusicSound, Object);
}
