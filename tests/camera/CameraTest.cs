using Brondelix.Content;

/// Walkers on a long floor, followed by a level's camera.
public abstract class CameraTest : BodyTest
{
    /// The height of the floor in these tests, measured as in `LevelPart`.
    public static readonly float OnFloor = -LevelPart.World(0, 0).Y;

    protected readonly List<Custom2DController> heroes = new();
    protected readonly PlayerCamera camera;

    protected CameraTest()
    {
        hero.Transform.Position = new(0, 0, 0);
        Join(hero);
        camera = LevelCamera.Place(0, OnFloor + LevelCamera.HeightOverHeroes, "", (-2000, OnFloor), (2000, OnFloor)).Get<PlayerCamera>();
    }

    protected Custom2DController Join(Custom2DController one)
    {
        heroes.Add(one);
        PlayerNetSpawner.PutInPlay(one);
        return one;
    }

    /// Adds a hero without a player: the test itself writes his input.
    protected Custom2DController Join(float x, float y = 0) => Join(Make(new(x, y, 0), c => c.isPlayer = false));

    protected static void Push(Custom2DController one, float horizontal, float vertical = 0)
    {
        one.inputHandler.SetInputValue(InputType.horizontal, horizontal);
        one.inputHandler.SetInputValue(InputType.vertical, vertical);
    }

    protected static void HoldJump(Custom2DController one, bool held)
    {
        one.inputHandler.SetInputValue(InputType.jump, held);
        one.inputHandler.SetInputValue(InputType.jumpHold, held);
    }

    protected Vector3 Eye => camera.GetCameraCompPosition();

    /// Makes the roster say that play has begun, without changing the test's heroes.
    protected static void BeginPlay()
    {
        var roster = new SceneObject("Players").Add<PlayerNetSpawner>();
        (roster.Enabled, roster.firstPlayersAlreadySpawned) = (false, true);
    }
}
