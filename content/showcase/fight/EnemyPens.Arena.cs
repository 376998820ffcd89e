/*
 * Builds the arena pen: two gates, three waves and a trigger zone in the middle that is given
 * both. Gate makes a solid wall with bars for show, and the small helpers turn numbers into the
 * transforms and spawn groups of a Wave.
 */
namespace Brondelix.Content;

// A pen that shuts behind heroes who walk to its middle, and opens after three waves.
public sealed partial class EnemyPens
{
    const float GateHeight = 40, BarHeight = 6;             // units

    void Arena()
    {
        // The left edge must be read first, because MakeRoomForPen moves length on to the next
        // pen.
        float left = length, middle = MakeRoomForPen("Waves", "walk on, and win");
        Collider[] gates = [Gate(left + 2), Gate(left + Width - 2)];
        Wave[] waves =
        [
            Wave(middle + 30, 40, middle + 18, 4, Group(3, "Fry")),
            Wave(middle - 30, 40, middle - 18, 4, Group(2, "Beetle")),
            Wave(middle + 30, 40, middle + 12, 12, Group(1, "Wasp"), Group(1, "Guard", every: 1.2f)),
        ];
        // As high as the gates, so heroes can't jump over it.
        Zone("Arena", middle, GateHeight / 2, 4, GateHeight).With<EnemySpawnerTrigger>(a => (a.collidersToEnable, a.waves) = (gates, waves));
    }

    Collider Gate(float x)
    {
        var wall = Solid("Gate", x, GateHeight / 2, 2, GateHeight).Get<Collider>();
        var foot = World(x, -0.2f);
        var bars = Place("Bars", foot.X, foot.Y, 0.3f).With<ArenaGate>(g => g.wall = wall);
        // Bars start at 0, 6 and so on up to 30; one more at 36 would stick out above the wall.
        for (float y = 0; y < GateHeight - BarHeight; y += BarHeight)
            bars.Child("Bar", o => o.At(0, y).With<SpriteRenderer>(s => s.sprite = Drawings.Art("orchard/things/gate")));
        return wall;
    }

    static Wave Wave(float fromX, float fromY, float toX, float toY, params EnemySpawn[] kinds) =>
        new() { spawnOrigin = Point(fromX, fromY), spawnTarget = Point(toX, toY), speed = 50, enemiesToSpawn = kinds, timeAfterFinishingWave = 1 };

    static Transform Point(float x, float y) => Place("Point", World(x, y).X, World(x, y).Y).Transform;

    static EnemySpawn Group(int number, string creature, float every = 0.6f) =>
        new() { number = number, enemyPrefab = Creatures.Of(creature), timeBetweenEachSpawn = every };
}
