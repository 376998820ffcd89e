using Brondelix.Content;
using Brondelix.Content.Puppets;

/// Four players against eight foes of two kinds, for every pair of kinds. Prints which foes get stuck, which leave the place, and how long the longest fight takes.
public static class MixedFights
{
    const float TimeLimit = 75;                 // seconds
    const float HalfWidth = 43;                 // units from the middle of the fighting place to the bank of earth at either end

    public static void EachWithEachOther()
    {
        string[] kinds = [.. Cast.Creatures.Except(Cast.Bosses).Except(["FryDotted", "FryStriped", "LurkerOverhead"])];
        for (int a = 0; a < kinds.Length; a++)
            for (int b = a; b < kinds.Length; b++)
                if (FindTrouble(kinds[a], kinds[b]) is { Length: > 0 } trouble) Console.WriteLine($"  {kinds[a]} with {kinds[b]}: {trouble}");
        Console.WriteLine($"  {kinds.Length * (kinds.Length + 1) / 2} fights, the longest in {longest:0} s ({slowest})");
    }

    static float longest;
    static string slowest = "";

    static string FindTrouble(string one, string other)
    {
        Playthrough.StartFresh(7);
        for (int i = 0; i < 4; i++)
        {
            PlayerNetSpawner.hardwareController[i].SetActive(true);
            PlayerNetSpawner.hardwareController[i].playerprefabIndex = i;
        }
        Scenes.Load("EnemyPens");
        Pad[] pads = [.. Enumerable.Range(1, 3).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        foreach (var pen in Scenes.FindAll<CreaturePen>()) pen.Enabled = false;
        GameLoop.RunFor(0.5, Bot.Frame);
        var guide = Scenes.FindFirst<YardGuide>();
        float middle = guide.stations[Array.IndexOf(guide.names, "Three")].X - LevelPart.World(0, 0).X + 18;       // a pen on level ground
        var heroes = PlayerNetSpawner.SpawnedPlayers.ToArray();
        foreach (var (i, hero) in heroes.Index())
        {
            hero.SetPosition(LevelPart.World(middle - 6 + 4 * i, 0.5f).WithZ(0));
            hero.HealthManager.invincible = true;
        }
        var foes = new List<CustomBehavior>();
        for (int i = 0; i < 8; i++)
            foes.Add(EnemiesManager.SpawnEnemy(Creatures.Reference(i % 2 == 0 ? one : other).Prefab, LevelPart.World(middle + (i < 4 ? -34 + 5 * i : 14 + 5 * (i - 4)), 0.2f).WithZ(0)).Get<CustomBehavior>());

        float began = Clock.Now;
        bool Lives(CustomBehavior foe) => foe.Object.ActiveInHierarchy && !foe.IsDead;
        bool IsOver() => Clock.Now - began > TimeLimit || !foes.Exists(Lives);
        var gone = new HashSet<string>();
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(i < pads.Length ? pads[i] : null)))];
        Bot.Play(team, bot => [new Duelist(bot).Hammer(IsOver)], 2 * TimeLimit, () =>
        {
            foreach (var foe in foes)
                if (Lives(foe) && (MathF.Abs(Bot.PlaceOf(foe).X - middle) > HalfWidth + 2 || Bot.PlaceOf(foe).Y < -3)) gone.Add($"{foe.Name} left ({Bot.PlaceOf(foe).X - middle:0}, {Bot.PlaceOf(foe).Y:0})");
        });
        if (Clock.Now - began > longest) (longest, slowest) = (Clock.Now - began, $"{one} with {other}");
        var left = foes.Where(Lives).Select(foe => $"{foe.Name} at ({Bot.PlaceOf(foe).X - middle:0}, {Bot.PlaceOf(foe).Y:0}) in {(foe.stateMachine != null ? foe.stateMachine.GetLowestActiveStateTag() : "")} with {foe.HealthManager.CurrentLife:0}");
        return string.Join("; ", gone.Take(2).Concat(left));
    }
}
