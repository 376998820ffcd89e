namespace Brondelix.Content;

/// A long meadow with a valley and high shelves, to watch how the camera follows: four heroes who roam by themselves, or one to play.
public sealed class CameraMeadow : ContentPart
{
    const float FloorY = -16;

    public override void Add(Pack pack)
    {
        pack.Scene("Test_Camera", () => Make(start => Heroes.Start(start, (170, -33.5f))));
        pack.Scene("Test_Camera_Four", () => Make(start => LevelPart.At("Start", start.x, start.y).With<Rovers>(r => r.heroes = [.. Hero.All])));
    }

    static void Make(Action<(float x, float y)> fill)
    {
        Managers.Make();
        FarScenery.Sky();
        Plane earth = new("Earth", 0.7f), turf = new("Turf", 0.5f);
        Box(earth, turf, -260, 90, FloorY, 80);
        Box(earth, turf, 90, 150, FloorY - 45, 80);
        Box(earth, turf, 150, 260, FloorY - 34, 80);
        for (int i = 0; i < 7; i++) Box(earth, turf, i % 2 * 14 - 76, i % 2 * 14 - 64, FloorY + 9 + i * 9, 0.6f).With<PlatformEffector>();
        for (int x = -250; x < 90; x += 20) turf.Put(x % 40 == 0 ? "plants/dandelion" : "plants/bellflower", X(x), Y(FloorY));
        var front = new Plane("Foreground", -20);
        for (int x = -400; x < 2400; x += 900) front.Put("plants/front-blades", x, 1480, 0.6f).With<FadesWhilePassing>();
        fill((0, 0.5f));
        LevelCamera.Place(0, LevelCamera.HeightOverHeroes, "", (-260, 0), (260, 0));
    }

    // From units to pixels on the screen.
    static float X(float x) => 960 + x * 20;
    static float Y(float y) => 540 - y * 20;

    static SceneObject Box(Plane earth, Plane turf, float left, float right, float top, float height)
    {
        earth.Fill("ground/fill", earth.Area($"M{X(left)} {Y(top)}H{X(right)}V{Y(top - height)}H{X(left)}Z"));
        turf.Band("ground/top", $"M{X(left)} {Y(top)}H{X(right)}");
        return Place("Ground", (left + right) / 2, top - height / 2).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(right - left, height));
    }
}
