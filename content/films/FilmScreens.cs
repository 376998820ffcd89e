namespace Brondelix.Content;

/// Films that fill the screen.
public static class FilmScreens
{
    /// Name of the film that tells how the story begins, for players who want to see it again.
    public const string Opening = "Menus/Opening film";

    const int LayerOverMenus = 20;

    /// Shows a film of real play while nobody touches the title screen.
    public static void AddIdleFilm() => AddFilmPlayer(Place("Idle film"), "play").disableAtEnd = false;

    public static SceneObject OpeningFilm
    {
        get
        {
            var root = Template(Opening);
            AddFilmPlayer(root, "opening").idleTime = 0;
            return root;
        }
    }

    /// The film follows the player's music volume.
    public static SceneObject WithMusicVolume(this SceneObject film)
    {
        var source = film.GetOrAdd<AudioSource>();
        (source.bus, source.volume) = ("Music", 0.56f);         // a film also contains the game's sounds, and would be louder than the title screen
        return film;
    }

    static PlayVideoWhenIdle AddFilmPlayer(SceneObject root, string film)
    {
        root.With<Canvas>(c => c.sortingLayer = LayerOverMenus).With<CanvasScaler>(s => s.fitsWholePage = true);
        var black = root.Part("Black").With<Image>(i => (i.color, i.Enabled) = (Color.Black, false)).Get<Image>();
        return root.Part("Film").WithMusicVolume().With<PlayVideoWhenIdle>(v =>
        {
            (v.clipName, v.blackScreen, v.confirmationWindowPrefab) = (film, black, Popups.Question);
            (v.skipTitleTerm, v.YesButtonTerm, v.NoButtonTerm) = ("Videos/Skip", "UI_MENU/ControlRemapper/Yes", "UI_MENU/ControlRemapper/No");
        }).Get<PlayVideoWhenIdle>();
    }
}
