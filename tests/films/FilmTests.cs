/// A film that plays while the game has no window.
public class FilmTests : GameTest
{
    const int Rate = 48000;

    readonly FilmPlayer player;

    public FilmTests()
    {
        player = new SceneObject("Screen").Add<FilmPlayer>();
        player.film = new() { width = 16, height = 9, pictureEnds = new int[60], song = new() { sampleCount = 2 * Rate, samples = new short[2 * Rate] } };
    }

    AudioSource Song => player.Get<AudioSource>();

    [Theory]
    [InlineData(60), InlineData(24), InlineData(5)]
    public void AFilmRunsInTimeWithItsSongWhileTheGameStands(int framesASecond)
    {
        (Clock.Scale, Audio.IsPaused) = (0, true);
        player.Play();
        double passed = 0;
        for (; player.IsPlaying && passed < 3; passed += 1.0 / framesASecond)
        {
            GameLoop.RunFrame(1.0 / framesASecond);
            if (player.IsPlaying) Assert.InRange((float)Song.SamplePosition / Rate - player.Time, -0.001f, 1f / framesASecond + 0.001f);
        }
        Assert.InRange(passed, 1.99, 2.05 + 2.0 / framesASecond);
    }

    [Fact]
    public void APausedFilmWaitsAndASwitchedOffOneStartsOver()
    {
        player.Play();
        GameLoop.RunFor(1);
        player.Pause();
        GameLoop.RunFor(3);
        player.Play();
        GameLoop.RunFor(0.5);
        Assert.InRange(player.Time, 1.45f, 1.55f);
        Assert.True(Song.IsPlaying);
        player.Object.Active = false;
        Assert.Equal((false, 0), (player.IsPlaying, player.Time));
    }
}
