using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// The upper storey, from right to left, back to the door under which one began.
public sealed partial class SupperUpsideDown
{
    void Landing()
    {
        bells.At(480, High, HighRoof);
        pantry.LiesBehind(Heroes.Lantern(2, 488, High));
        Put(Lights.Heart(), 474, High + 5);
        pips.Arc(4, (470, High), (454, High));
    }

    void BerryGarden()
    {
        bells.At(370, High, HighRoof);
    }

    void Skittles()
    {
    }

    void Stove()
    {
        Heroes.Lantern(3, 142, High);
        Put(Lights.Heart(), 134, High + 5);
    }

    void TheSupper()
    {
        bells.At(72, High, HighRoof);
        new Fight(42, 102, _ => High, HighRoof - High, buds: true).Wave("Guard", "Guard", "WaspSergeant").Wave("Roller", "Guard", "Diver", "Diver", "WaspSergeant").Rains(pips, small: 6, large: 1).WinsKey();
        Heroes.Exit(Door, High);
    }
}
