using static Bot;

/// The level under the roots where lights hang on threads, played from its first lantern to its last.
public class LightsTests : GameTest
{
    readonly Bot bot = new(0, new());

    static void Begin(Vector2? at = null)
    {
        GlobalParam.LoadAll();
        Scenes.Load("Lights");
        GameLoop.RunFor(1, Frame);
        if (at is not { } place) return;
        var there = Brondelix.Content.LevelPart.World(place.X, place.Y + 1);
        var hero = (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];
        hero.SetPosition(there.At(0));
        PlayerCamera.singleton.SetPosition(there.At(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(0.5, Frame);
    }

    [Fact]
    public void Explore()
    {
        Begin();
        var log = new System.Text.StringBuilder();
        int frame = 0;
        try
        {
            Bot.Play([bot], _ => [.. LightsWay.Upward(bot), .. LightsWay.Onward(bot)], 240, () =>
            {
                if (frame++ % 15 == 0) log.AppendLine($"{frame / 60f:0.0} {bot.Place.X:0.0} {bot.Place.Y:0.0} {LightsWay.Hangs(bot)} {LightsWay.Stands(bot)} {string.Join(' ', EnemiesManager.MyInstance.GetAllEnemies(false).Select(f => f.Get<AI2DController>()).Where(f => !f.IsDead).Select(f => f.Name + Of(f) + f.HealthManager.CurrentLife + f.stateMachine.currentStateName))}");
            });
        }
        finally { File.WriteAllText("/tmp/lights/log.txt", log.ToString()); }
    }
}
