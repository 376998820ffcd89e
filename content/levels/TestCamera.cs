namespace Brondelix.Content;

/// A long meadow with a valley and high boughs, to watch how the camera follows: four heroes who roam by themselves, or one to play.
public sealed class TestCamera : ContentPart
{
    const float Floor = -16;

    public override void Add(Pack pack)
    {
        pack.Scene("Test_Camera", () => Make(start => start.With<PlainSpawner>(s => s.heroes = [.. Hero.Four])));
        pack.Scene("Test_Camera_Four", () => Make(start => start.With<Rovers>(r => r.heroes = [.. Hero.Four])));
    }

    static void Make(Action<SceneObject> fill)
    {
        Managers.Make();
        Evening.Sky();
        Plane earth = new("Earth", 0.7f), turf = new("Turf", 0.5f), marks = new("Marks", 0.4f);
        TestBody.Solid(earth, turf, [new(-260, Floor), new(90, Floor)], -100);
        TestBody.Solid(earth, turf, [new(90, Floor - 45), new(150, Floor - 45)], -130);
        TestBody.Solid(earth, turf, [new(150, Floor - 34), new(260, Floor - 34)], -130);
        for (int i = 0; i < 7; i++) TestBody.Bough(turf, -70 + i * 14 % 28, Floor + 9 + i * 9, 12);
        for (int x = -250; x < 90; x += 20) marks.Put(x % 40 == 0 ? "plants/dandelion" : "plants/bellflower", 960 + x * 20, 540 - Floor * 20);
        var front = new Plane("Foreground", -20);
        for (int x = -400; x < 2400; x += 900) front.Put("plants/front-blades", x, 1480, 0.6f).With<StepAside>();
        fill(Place("Start", 0, Floor + 1));
        LevelCamera.Place(0, Floor + 12, "", new(-260, Floor), new(260, Floor));
    }
}
