using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// A playbill falls into the four neighbours' cold soup. They run after the thief who took the garden's lights: Rasko first, while the others still sit.
public sealed partial class Opening
{
    const float HouseX = -400;                      // x of the neighbours' room, in units
    const float RunSpeed = 42;                      // units a second at which the neighbours run
    const float TrunkHeight = 2140;                 // pixels of a trunk's drawing above the ground

    static Vector2 InRoom(float x, float y) => FromPixels(x, y) + new Vector2(HouseX, 0);

    static Plane RoomPlane(string name, float depth, string world = "orchard")
    {
        var plane = new Plane(name, depth, world: world);
        plane.Root.At(HouseX, 0);
        return plane;
    }

    void ColdSoup(Storyboard story)
    {
        Plane wall = RoomPlane("Wall", 12, "opening"), kitchen = RoomPlane("Kitchen", 10, "opening"), lamp = RoomPlane("Lamplight", 9),
            folk = RoomPlane("At the table", 6), leaving = RoomPlane("Leaving", 5), table = RoomPlane("Table", 4, "supper"), laid = RoomPlane("Laid", 3, "opening");
        wall.AddMist("#1a1650", 0, 1080, 0.5f, 0.62f);
        kitchen.AddMist("#1a1650", 0, 1080, 0.3f, 0.4f);
        for (int row = -1; row < 5; row++) wall.Band("planks", $"M-900 {270 * row}H2820", 0.9f);
        kitchen.Put("pane", 1540, 670, 1.5f);
        kitchen.Put("window", 1540, 670, 1.5f);
        kitchen.Put("shelf", 330, 350, 0.66f);
        kitchen.Put("picture", 1120, 120, 0.7f, angle: 3);
        kitchen.Put("lantern-out", 800, 60, 1.1f);
        kitchen.Put("wisp", 806, 120, 0.9f);
        lamp.Put("things/glow", 1190, 600, 4.6f);

        folk.PutCharacter("Borrak", "Idle", 300, 1030, 3.3f);
        folk.PutCharacter("Yestin", "Idle", 600, 1020, 3.2f);
        folk.PutCharacter("Pellwin", "Idle", 1110, 1030, 3.2f, flip: true);
        SceneObject sitting = folk.PutCharacter("Rasko", "Idle", 1410, 1030, 3.3f, flip: true), running = leaving.PutCharacter("Rasko", "Run", 1410, 980, 3.3f).Off();
        table.Put("table", 960, 900, 1.25f);
        SceneObject fallen = laid.Put("playbill", 836, 770, 0.46f), pot = laid.Put("soup-pot", 826, 880, 0.56f);
        laid.Put("bowl-cold", 330, 930, 0.94f);
        laid.Put("bowl-cold", 590, 934, 0.9f, flip: true);
        laid.Put("bowl-cold", 1080, 930, 0.9f);
        SceneObject bowl = laid.Put("bowl-cold", 1390, 926, 0.9f), whirl = laid.Put("whirl", 1390, 940, 1).Off();

        story.At(7.8f).Fade(frontShade, 0).MoveCamera(InRoom(820, 660), 66).MoveBy(fallen, new(0, 40)).Turn(fallen, 20);
        story.At(7.8f, 8.15f).MoveBy(fallen, new(0, -40), Ease.In).Turn(fallen, -9);
        story.At(8.15f).Sound("Opening_Splash");
        story.At(8.15f, 8.25f).MoveBy(pot, new(0, -0.8f)).MoveBy(fallen, new(0, -0.8f));
        story.At(8.25f, 8.4f).MoveBy(pot, new(0, 0.8f)).MoveBy(fallen, new(0, 0.8f));
        story.At(8.6f, 9.1f).MoveCamera(InRoom(960, 540));
        story.At(9).Hide(sitting).Show(running, whirl).Sound("Opening_Spoon");
        story.At(9, 9.7f).Move(running, leaving.ToWorld(2300, 960), Ease.In);
        story.At(9, 9.15f).Turn(bowl, 16);
        story.At(9.15f, 9.4f).Turn(bowl, -10);
        story.At(9.4f, 9.7f).Turn(bowl, 0);
    }

    /// The four neighbours run after the thief, through a garden without lights.
    void FollowThief(Storyboard story)
    {
        const float begin = 9.8f, start = 130, seconds = StoryTime + CurtainTime - begin;
        var way = new Vector2(RunSpeed * seconds, 0);
        var folk = new Plane("Runners", -3.4f);
        folk.AddRimLight("#ffe0a0", 0.7f, 3, 3);
        var camera = new Vector2(start, 0);
        PassingTrees(start);
        story.At(begin).MoveCamera(camera).Fade(frontShade, 0.3f);
        story.At(begin, StoryTime + CurtainTime).MoveCamera(camera + way, ease: Ease.Linear);
        foreach (var (name, motion, x, y, size, ahead) in new[]
        {
            ("Pellwin", "Run", 330f, 850f, 2.2f, 0f), ("Borrak", "Run", 690f, 852f, 2.2f, 1), ("Yestin", "Glide", 1060f, 640f, 2.1f, 2),
            ("Rasko", "Run", 1400f, 850f, 2.3f, 6),
        })
        {
            var hero = folk.PutCharacter(name, motion, x + start * PixelsPerUnit, y, size);
            float pace = Repertoire.Of(name).Clip(motion).walkingSpeed;
            if (motion == "Run") hero.Get<Animator>().speed = RunSpeed / (pace * size);
            story.At(begin, StoryTime + CurtainTime).MoveBy(hero, way + new Vector2(ahead, 0), Ease.Linear);
        }
        var thief = MakeThief(1650 + start * PixelsPerUnit, 400, 0.22f, -2.5f);
        story.At(begin, StoryTime + CurtainTime).MoveBy(thief, way + new Vector2(8, 6), Ease.Linear);
    }

    // Trees and dark lanterns that the neighbours run past.
    static void PassingTrees(float start)
    {
        Plane trees = new("Trees along the path", 29), lamps = new("Dark lights along the path", 1.6f, world: "opening"),
            rope = new("Rope along the path", 1.9f);
        trees.AddRimLight("#8a9aff", 0.35f, 3, 2);
        for (int i = 0; i < 16; i++)
        {
            float x = X(start - 40) + 620 * i, size = 0.36f + 0.04f * (i * 7 % 4);
            trees.Put(i % 3 == 0 ? "trees/near-1" : "trees/near-2", x, 880, size, flip: i % 2 == 0);
            trees.Put("trees/canopy", x, 840 - TrunkHeight * size, size, flip: i % 2 == 0);
        }
        for (float x = start - 60; x < LawnLength; x += 26)
        {
            rope.Band("things/rope", $"M{X(x)} 40Q{X(x + 13)} 150 {X(x + 26)} 40", 0.25f);
            foreach (float along in new[] { 6.5f, 19.5f }) lamps.Put("lantern-out", X(x + along), 82, 0.6f);
        }
    }
}
