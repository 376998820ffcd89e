namespace Brondelix.Content;

// From the end of the dark grove up to the door in the Great Tree.
public sealed partial class Orchard
{
    void Upward()
    {
        const float door = 896;
        Grow(door, 36, flip: true, storeys: 3).Lantern(-15, 2).Lantern(13, 4);
        back.Put("things/glow", X(door), Y(41), 2);
        back.Put("things/door", X(door), Y(36));
        Heroes.Exit(World(door, 36));
    }
}
