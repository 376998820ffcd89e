namespace Brondelix.Content;

// The backdrop: rooms, lamps, and lodgers who fall whenever a bell rings, and never spill their tea.
public sealed partial class SupperUpsideDown
{
    const float JourneyLength = (Right - Start) * PixelsPerUnit;

    void Scenery()
    {
        ThirdWorld.SetLight(Left, Right);
        ThirdWorld.AddBackground(JourneyLength);
        FarScenery.Pollen(Left, Right, 40, 90);
        Darkness();
        Walls();
        bells.AddFlipping(Template("Round window").Drawn("supper/round-window").Scaled(1.8f, 1.8f), 464, UpperFloorY + HalfRoomHeight);
        LarderRooms();
        DiningRoom();
        foreach (float x in new[] { 20f, 110, 232, 300, 330 }) bells.Lamp(x, LowerCeilingY);
        foreach (float x in new[] { 462f, 390, 322, 240, 130, 48, 96 }) bells.Lamp(x, UpperCeilingY);
        Hints.Until(bells.IsGravityUp, Hints.MushroomBell, Zone("Between two rulers", 142, 10, 16, 40));
        Hints.Until(Reached(Zone("Past the third ruler", 198, HalfRoomHeight, 3, LowerCeilingY)), Hints.MushroomBell,
            Zone("Before the third ruler", 185, LowerCeilingY - 5, 8, 10));
    }

    // The black chimney, with two eyes in it.
    static void Darkness()
    {
        const float middle = (ChimneyFrom + ChimneyTo) / 2;
        var soot = new Plane("Soot", 0.75f, true, "supper");
        soot.Put("black-chimney", X(middle), Y(LowerCeilingY)).Transform.LocalScale *= new Vector3(1.1f, -1.15f, 1);
        Put(Waters.Eyes(4), middle, LowerCeilingY + 3);
    }

    // Walls behind the rooms. Between the rooms, the view is open.
    static void Walls()
    {
        Plane wall = new("Room walls", 3.4f, true, "supper"), posts = new("Posts", 1.6f, true, "supper");
        foreach (var (art, from, wide, count, ceiling) in new[]
        {
            ("hall", 30f, 30f, 3, LowerCeilingY), ("kitchen", 244, 24, 4, LowerCeilingY),
            ("landing", 434, 30, 2, UpperCeilingY), ("glass", 290, 24, 6, UpperCeilingY), ("alley", 200, 30, 3, UpperCeilingY), ("bricks", 128, 24, 3, UpperCeilingY),
        })
        {
            for (int i = 0; i < count; i++) wall.Put("rooms/" + art, X(from + wide * i), Y(ceiling));
            posts.Put("rooms/post", X(from), Y(ceiling));
            posts.Put("rooms/post", X(from + wide * count), Y(ceiling));
        }
        posts.Put("rooms/post", X(490), Y(LowerCeilingY));
        posts.Put("rooms/post", X(32), Y(UpperCeilingY));
    }

    void LarderRooms()
    {
        Plane wall = new("Larder walls", 3.4f, true, "supper"), boards = new("Larder shelves", 2.6f, true, "supper"),
            arches = new("Arches", 1.6f, true, "supper");
        boards.AddMist("#1f5a76", 0, 1, 0.5f, 0.5f);            // nobody can stand on the shelves, so they recede into the wall
        var chance = new Random(5);
        for (int room = 0; room < 5; room++)
        {
            float left = 340 + 30 * room, middle = left + 15;
            wall.Put("larder/wall", X(left), Y(LowerCeilingY));
            if (room > 0) arches.Put("larder/arch", X(left), Y(LowerFloorY));
            boards.Put("larder/shelf-" + (room % 3 + 1), X(middle - 3), Y(13 + chance.Next(5)));
            boards.Put("larder/shelf-" + ((room + 1) % 3 + 1), X(middle + 3), Y(23 + chance.Next(3))).Transform.LocalScale *= new Vector3(1, -1, 1);
            boards.Put("larder/onions", X(left + 25), Y(LowerCeilingY));
            string who = room % 2 == 0 ? "bean" : "radish";
            bells.AddFalling(Template("Lodger").Child("Art", o => o.At(0, 0, 1.1f).Drawn("supper/larder/lodger-" + who)), left + (room % 2 == 0 ? 15 : 25),
                LowerFloorY, LowerCeilingY, tall: 7);
        }
    }

    void DiningRoom()
    {
        Plane wall = new("Dining wall", 3.4f, true, "supper"), near = new("Dining things", 1.5f, true, "supper");
        for (int i = 0; i < 4; i++) wall.Put("supper/wall", X(32 + 24 * i), Y(UpperCeilingY));
        near.Put("supper/sideboard", X(62), Y(UpperFloorY));
        near.Put("supper/portrait-1", X(56), Y(UpperFloorY + 17));
        near.Put("supper/portrait-2", X(92), Y(UpperFloorY + 17));
        foreach (float x in new[] { 58f, 88 }) near.Put("supper/bunting", X(x), Y(UpperCeilingY - 1));
    }
}
