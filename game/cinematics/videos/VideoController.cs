/// Shows one of the game's films on its object, and silences everything else as long as it lasts.
public class VideoController : Behaviour
{
    public FilmPlayer player;
    public Image image;
    public Image backgroundImage;               // shown together with the film

    public bool isPlaying { get; private set; }
    public bool isPaused { get; private set; }

    public void Init(string clipName, Image backImage)
    {
        (image, player, backgroundImage) = (Object.GetOrAdd<Image>(), Object.GetOrAdd<FilmPlayer>(), backImage);
        image.color = Color.White;
        (image.keepsAspect, image.takesPointer, image.Enabled) = (true, false, false);
        ShowBackground(false);
        SetPath(clipName);
    }

    public void SetPath(string clipName) => player.film = Resources.Load<Film>(Film.Folder + clipName);

    /// Plays the film and waits for its end. A missing film ends at once.
    public IEnumerator<Wait> DisplayVideo()
    {
        (isPlaying, isPaused, Audio.IsPaused) = (true, false, true);
        player.Play();
        yield return Wait.NextFrame;
        while (IsUnderWay && !player.HasPicture) yield return Wait.NextFrame;
        ShowBackground(IsUnderWay);
        while (IsUnderWay) yield return Wait.NextFrame;
        Hide();
    }

    bool IsUnderWay => player.IsPlaying || isPaused;

    public void Pause()
    {
        if (player == null) return;
        player.Pause();
        isPaused = true;
    }

    public void Resume()
    {
        if (player == null) return;
        player.Play();
        isPaused = false;
    }

    /// Ends the film, and all else is heard again.
    public void Hide()
    {
        if (!isPlaying) return;
        player.Stop();
        ShowBackground(false);
        (isPlaying, isPaused, Audio.IsPaused) = (false, false, false);
    }

    // The film's routines stop with the object, so it must end here.
    public override void OnDisabled() => Hide();

    void ShowBackground(bool shown)
    {
        if (backgroundImage != null) backgroundImage.Enabled = shown;
    }
}
