namespace Brondelix.Engine;

/// Shows a film on the image or mesh of its object, which stays hidden while there is no film. The film runs in real time, even while the game
/// is paused, and keeps in step with its song. Without a window, it still ends on time.
public class FilmPlayer : Behaviour
{
    const float LargestDrift = 0.1f;         // seconds that the film may be off its song; beyond that, it jumps to the song's position
    const float DriftCorrection = 0.1f;      // share of a smaller gap that it closes each frame, too little to be noticed

    public Film? film;
    public bool autoplay, loops;

    Picture? screen;
    AudioSource? sound;
    int shownPictureIndex = -1;
    double last;

    /// Seconds into the film.
    public float Time { get; private set; }

    /// Whether the first picture is on screen.
    public bool HasPicture => shownPictureIndex >= 0;

    /// Also false while the film is paused.
    public bool IsPlaying { get; private set; }

    public override void OnEnabled()
    {
        ShowOnObject(null);
        if (autoplay) Play();
    }

    public override void OnDisabled() => Stop();

    /// Starts from the beginning, or carries on after a pause.
    public void Play()
    {
        if (film == null || film.Count == 0 || IsPlaying) return;
        if (screen == null) Begin(film);
        else if (shownPictureIndex >= 0) sound!.Play();
        (IsPlaying, last) = (true, Clock.RealNow);
    }

    public void Pause()
    {
        IsPlaying = false;
        if (sound != null) sound.Pause();
    }

    /// Ends the film and hides the picture.
    public void Stop()
    {
        if (screen == null) return;
        ShowOnObject(null);
        (IsPlaying, Time, shownPictureIndex) = (false, 0, -1);
        sound!.Stop();
        DestroyNow(screen);
        screen = null;
    }

    void Begin(Film film)
    {
        screen = new Picture(film.width, film.height) { Name = film.Name };
        sound = Object.GetOrAdd<AudioSource>();
        (sound.clip, sound.loops, sound.ignoresPause) = (film.song, loops, true);
    }

    void ShowOnObject(Texture? picture)
    {
        if (Object.Get<Image>().Is(out var image)) (image.texture, image.Enabled) = (picture, picture != null);
        if (Object.Get<MeshRenderer>().Is(out var mesh)) (mesh.texture, mesh.Enabled) = (picture, picture != null);
    }

    public override void OnFrame()
    {
        if (!IsPlaying || film == null) return;
        if (shownPictureIndex < 0) Open(film);
        else Advance(film);
    }

    // The song starts with the first picture.
    void Open(Film film)
    {
        last = Clock.RealNow;
        if (!Painter.Current.Show(film, 0, screen!)) return;
        shownPictureIndex = 0;
        ShowOnObject(screen);
        sound!.Play();
    }

    void Advance(Film film)
    {
        float passed = (float)(Clock.RealNow - last);
        last = Clock.RealNow;
        Time += passed;
        if (sound!.IsPlaying)
        {
            float off = (float)sound.SamplePosition / film.song!.sampleRate + passed - Time;        // the song reports its position a frame late
            Time += MathF.Abs(off) > LargestDrift ? off : off * DriftCorrection;
        }
        if (Time >= film.Length)
        {
            if (!loops)
            {
                Stop();
                return;
            }
            Time %= film.Length;
        }
        int number = Math.Clamp((int)(Time * film.picturesPerSecond), 0, film.Count - 1);
        if (number != shownPictureIndex && Painter.Current.Show(film, number, screen!)) shownPictureIndex = number;
    }
}
