/// The first things that a player does, in the real window. The two tests have a game each. Both games start at once, because each spends most of its time waiting.
public class WindowTests(WindowTests.Games games) : IClassFixture<WindowTests.Games>
{
    const string Title = "RaskoKing_KeyArt_Merged";

    public sealed class Games : IDisposable
    {
        public readonly RealGame Booting = new(), Walking = new("--scene SceneLoader");

        public void Dispose()
        {
            Booting.Dispose();
            Walking.Dispose();
        }
    }

    [WindowFact]
    public void The_game_starts_and_shows_its_title() => games.Booting.Reach(Title, 40);

    [WindowFact]
    public void Players_walk_into_a_level_and_back()
    {
        var game = games.Walking;
        game.Reach(Title, 40);
        game.Go("Orchard", 40, "Return");
        game.Go(Title, 40, "BackSpace", "BackSpace", "p", "Up", "Return", "Return");       // backspace closes any menu that is still open from a failed try
    }
}
