/// Four heroes cross the first level together, each at his own pace.
public class Crossing : GameTest
{
    const float Jerk = 8;                       // units a second by which its speed may change within a frame
    const float Porch = 318;
    const float LongestAway = 4;                // seconds

    [Fact]
    public void EverybodyIsSeenAndThePictureStaysCalm()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController) slot.SetActive(true);
        Scenes.Load("Orchard");
        GameLoop.Frame(1 / 60f);
        var heroes = PlayerNetSpawner.SpawnedPlayers;
        var camera = PlayerCamera.singleton;
        var away = new float[4];
        Vector3 at = default, speed = default;
        for (int i = 0; i < 60 * 40 && heroes[0].GetPosition().X < Porch; i++)
        {
            for (int k = 0; k < 4; k++) Steer(heroes[k], i - 25 * k);
            GameLoop.Frame(1 / 60f);
            for (int k = 0; k < heroes.Count; k++)
            {
                away[k] = PlayerCamera.IsInCamera(heroes[k].GetPosition()) ? 0 : away[k] + 1 / 60f;
                Assert.True(away[k] < LongestAway, $"hero {k} is lost at {heroes[k].GetPosition()}, frame {i}");
            }
            var now = (camera.GetCameraCompPosition() - at) * 60;
            if (i > 1) Assert.True((now - speed).Length() < Jerk, $"frame {i}: from {speed} to {now}");
            (at, speed) = (camera.GetCameraCompPosition(), now);
        }
        Assert.True(heroes[0].GetPosition().X >= Porch);
    }

    // To the right, with a jump and another in the air, over and over.
    static void Steer(Custom2DController hero, int frame)
    {
        hero.PlayerInput = null;
        int beat = (frame + 200) % 56;
        hero.inputHandler.SetInputValue(InputType.horizontal, frame > 30 ? 1f : 0);
        hero.inputHandler.SetInputValue(InputType.jump, beat is 0 or 27);
        hero.inputHandler.SetInputValue(InputType.jumpHold, beat is < 26 or (> 27 and < 50));
    }
}
