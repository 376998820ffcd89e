using Brondelix.Content;

/// A lone player's view, filmed frame by frame: he sees where he goes and where he lands, and the camera rests when he does.
public class Watching : HeroTest
{
    record Shot(float Time, Vector2 Hero, bool IsGrounded, Rect View)
    {
        public float Lead => View.Center.X - Hero.X;
    }

    const float Margin = 1;                     // units: a thing counts as seen if it is at least this far inside the edge of the screen

    readonly List<Shot> film = new();
    readonly PlayerCamera camera;

    public Watching()
    {
        PlayerNetSpawner.PutInPlay(hero);
        camera = LevelCamera.Place(0, CameraTest.OnFloor + LevelCamera.HeightOverHeroes, "", (-2000, CameraTest.OnFloor), (2000, CameraTest.OnFloor)).Get<PlayerCamera>();
        Floor(-500, 60);
        Wait(2);
    }

    Shot Last => film[^1];

    void Film(float seconds, params KeyCode[] keys)
    {
        foreach (var key in keys) Press(key);
        for (int i = 0; i < MathF.Round(seconds * 60); i++)
        {
            GameLoop.RunFrame(1 / 60.0);
            film.Add(new(film.Count / 60f, hero.GetPosition().Flat(), hero.IsGrounded, camera.CurrentView));
        }
        foreach (var key in keys) Release(key);
    }

    void AssertStill(IEnumerable<Shot> shots) => Assert.All(shots, shot => Assert.InRange(Vector2.Distance(shot.View.Min, Last.View.Min), 0, 0.15f));

    [Fact]
    public void TheCameraLooksAheadInARunAndRestsAtAStop()
    {
        Film(1.6f, KeyCode.A);
        Assert.All(film, shot => Assert.True(shot.Lead < (shot.Time < 0.7f ? 6 : -4), $"{shot}"));
        float lead = Last.Lead;
        Film(4);
        AssertStill(film.TakeLast(3 * 60));
        Assert.InRange(Last.Lead, lead - 5, lead + 2);
    }

    [Theory]
    [InlineData(0), InlineData(1.5f)]
    public void TapsLeftAndRightDontMoveTheCamera(float runBefore)
    {
        Film(runBefore, KeyCode.A);
        Film(1.5f);
        film.Clear();
        for (int i = 0; i < 10; i++) Film(0.2f, i % 2 == 0 ? KeyCode.D : KeyCode.A);
        AssertStill(film);
    }

    [Theory]
    [InlineData(1, 0.5f), InlineData(2, 1)]
    public void RunningToAndFroDoesntSwingTheCamera(float seconds, float share)
    {
        for (int i = 0; i < 10; i++)
        {
            if (i == 3) film.Clear();
            Film(seconds, i % 2 == 0 ? KeyCode.A : KeyCode.D);
        }
        Assert.InRange(Width(shot => shot.View.Center.X) / Width(shot => shot.Hero.X), 0, share);

        float Width(Func<Shot, float> place) => film.Max(place) - film.Min(place);
    }

    [Fact]
    public void AFullJumpDoesntMoveTheCamera()
    {
        Film(1.5f, KeyCode.Space);
        AssertStill(film);
    }

    [Theory]
    [InlineData(15, "walks"), InlineData(20, "walks"), InlineData(26, "walks"), InlineData(35, "walks"), InlineData(70, "walks")]
    [InlineData(8, "jumps"), InlineData(20, "jumps"), InlineData(35, "jumps"), InlineData(35, "glides"), InlineData(70, "glides")]
    public void AHeroSeesWhereHeLands(float depth, string way)
    {
        Floor(40, 900, -depth);
        Film(way == "walks" ? 2.5f : 2.2f, KeyCode.D);
        if (way != "walks") Film(0.4f, KeyCode.D, KeyCode.Space);
        Film(1 / 60f, KeyCode.D);
        Film(way == "glides" ? 20 : 3, way == "glides" ? [KeyCode.D, KeyCode.Space] : [KeyCode.D]);

        int landing = film.FindIndex(shot => shot.IsGrounded && shot.Hero.Y < 1 - depth);
        float seenFor = (landing - film.FindLastIndex(landing, shot => shot.View.Bottom > -depth - (depth > 15 ? Margin : 0))) / 60f;
        Assert.True(seenFor >= (way == "glides" ? 5 : 0.6f), $"the ground is seen for {seenFor} s");
        Assert.All(film.Skip(landing + 30), shot => Assert.InRange(shot.View.Center.Y + depth - LevelCamera.HeightOverHeroes, -0.6f, 0.6f));
        Assert.All(film, shot => Assert.True(shot.View.Top - shot.Hero.Y > 8 + Margin, $"his head leaves the picture: {shot}"));
    }

    [Fact]
    public void ALoneHeroIsSeenFromCloserUnlessAFrameIsInView()
    {
        Assert.InRange(camera.ViewportSize.X, 0.85f * 96, 0.9f * 96);
        new SceneObject("Frame").Off().With<CameraFrame>(f => (f.width, f.height) = (97, 200)).Active = true;
        Wait(1.5f);
        Assert.Equal(96, camera.ViewportSize.X, 0);
    }
}
