namespace Brondelix.Content;

// From home to the end of the dark grove.
public sealed partial class Orchard
{
    void Outward()
    {
        Trees();
        Hollow();
        Gap();
        Chimney();
        Pips();
        Heroes.Lantern(1, World(212, 36.7f));
        new Fight(344, 404, Floor).Wave("Beetle", "Beetle").Wave("Beetle", "Fry", "FryStriped", "FryDotted", "Fry").Rains(pips, small: 6, large: 1).Gives(Pickups.Key(0));
    }

    void Trees()
    {
        Grow(-46, 1.5f, flip: true).Bough(17, 1).Lantern(18, 2);
        Grow(36, 4.5f, twisted: true).Bough(13, -1).Lantern(-15).Lantern(14, 3);
        Grow(93, 2).Bough(13, -1).Lantern(-16, 2);
        Grow(119, 14.5f, twisted: true, flip: true);
        Grow(181, 13.5f).Lantern(-14, 3);
        Grow(219, 37, twisted: true).Lantern(14, 2);
        Grow(318, 12, flip: true, storeys: 3).Lantern(-15, 2).Lantern(13, 4);
    }

    /// Driven into a wall at its left, or at its right.
    void Ledge(float x, float y, int side)
    {
        const float width = 9.5f;
        Shelf("Ledge", x + side * width / 2, y, width);
        things.Put("things/ledge", X(x), Y(y), flip: side < 0);
    }

    void Hollow() => things.Put("plants/mushrooms", X(71), Y(-6), 0.5f);

    // The ferry hangs on a rope from tree to tree. Who falls off climbs out on either side.
    void Gap()
    {
        const float left = 132, y = 15, rope = 44, way = 28;
        ropes.Band("things/rope", $"M{X(117)} {Y(rope)}H{X(183)}", 0.3f);
        var ferry = Ferry(left, y, 10, new(way, 0), 2.4f);
        void Hang(SceneObject part) => part.Transform.SetParent(ferry.Transform);
        Hang(back.Band("things/rope", $"M{X(left)} {Y(rope - 1)}V{Y(y + 9)}", 0.35f));
        foreach (float side in new[] { -3.4f, 3.4f }) Hang(back.Band("things/rope", $"M{X(left)} {Y(y + 9)}L{X(left + side)} {Y(y)}", 0.3f));
        Hang(back.Put("things/pulley", X(left), Y(rope + 1)));
        Shown(ferry, "things/swing", left, y);
        Ledge(126, 5.5f, 1);
        Ledge(166, 5.5f, -1);
    }

    // A log on a rope: from it to the cliff and back one climbs by jumps.
    void Chimney()
    {
        const float x = 191, bottom = 23.5f, top = bottom + 20;
        Solid("Log", x, (bottom + top) / 2, 4, top - bottom).With<GroundFXInfo>(g => g.type = "Wood");
        ropes.Band("things/rope", $"M{X(x)} {Y(top + 14)}V{Y(top - 1)}", 0.4f);
        things.Put("things/log", X(x), Y(top));
        Ledge(204, 26, -1);
    }

    // They show the way, and how far a jump carries.
    void Pips()
    {
        pips
            .Arc(3, (-10, 0), (0, 0)).Arc(5, (8, 1), (28, 5), rise: 1)                      // the home hill
            .Jump(5, 56.5f, 1).Arc(2, (100, 11), (113, 17)).Large(84, 19)                   // over the hollow, up the steps
            .Arc(6, (134, 15), (159, 15)).Large(146, -1.5f)                                 // with the ferry, and below it
            .Arc(6, (198.5f, 16), (198.5f, 36)).Large(191, 47)                              // between log and cliff
            .Arc(10, (238, 43), (294, 24), rise: 2);                                        // the glide
        Put(Pickups.Key(1), 207, 40.5f);
        Put(Pickups.Playbill(1), 234, 5.5f);
    }
}
