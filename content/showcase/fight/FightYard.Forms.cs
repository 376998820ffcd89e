namespace Brondelix.Content;

// The stations for heroes who turn into something else.
public sealed partial class FightYard
{
    // dummies that stand like ninepins, a hill to gather speed on, and a heavy dummy at the end
    void Pumpkin()
    {
        float x = AddPowerWell(Station(170, "Giant pumpkin", "I: Borrak"));
        for (int row = 0; row < 3; row++)
            for (int i = 0; i <= row; i++) Put(Dummy.Make(EnemySizeType.little), x + 34 + 5 * row + 2.4f * i);
        land[^1].AddRange([(x + 64, 0), (x + 90, 12), (x + 98, 12), (x + 122, 0)]);
        foreach (float ahead in new[] { 130, 137, 152 }) Put(Dummy.Make(ahead > 150 ? EnemySizeType.big : EnemySizeType.average), x + ahead);
    }

    // The cat never stands still, so there are dummies all along its way, on the ground and on shelves.
    void Cat()
    {
        float x = AddPowerWell(Station(170, "Moon cat", "I: Pellwin; J strikes"));
        foreach (float ahead in new[] { 30, 40, 50, 120, 128 }) Put(Dummy.Make(), x + ahead);
        foreach (float ahead in new[] { 72, 94 })
        {
            WithArt(Shelf("Shelf", x + ahead, 9, 12), "things/swing", x + ahead, 9);
            Put(Dummy.Make(EnemySizeType.little), x + ahead, 9.2f);
        }
        Put(Dummy.Make(EnemySizeType.big), x + 150);
    }
}
