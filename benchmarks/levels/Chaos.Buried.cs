/// Lists each hero who got stuck in solid ground and had to be freed, with what everybody was doing when he got in.
public static partial class Chaos
{
    const int RememberedTicks = 12;                             // how far back a report begins; a hero is freed 0.4 s after he got stuck

    static readonly List<string> past = [];                     // what everybody was doing, tick by tick
    static int freedCount;

    static void RememberHeroes()
    {
        past.Add(string.Join("; ", PlayerNetSpawner.SpawnedPlayers.Where(hero => hero != null).Select(hero => $"{PlayerOf(hero)}: {Describe(hero)}")));
        if (past.Count > RememberedTicks) past.RemoveAt(0);
    }

    static void ListFreed(Custom2DController hero)
    {
        freedCount++;
        Console.WriteLine($"  {Scenes.Active.Name} after {Clock.Now:0} s: {PlayerOf(hero)} was stuck in the ground, and is now at {Bot.PlaceOf(hero):0}");
        for (int ticks = past.Count; ticks > 0; ticks -= 3) Console.WriteLine($"    {ticks * Tick:0.0} s before: {past[^ticks]}");
    }

    static string PlayerOf(Custom2DController hero) => $"{(hero.GetIsPlayerIA() ? "computer" : "player")} {hero.playerIdInputs + 1}";
}
