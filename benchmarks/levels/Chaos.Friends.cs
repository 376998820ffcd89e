using Brondelix.Content;
using static Brondelix.Engine.PadElement;
using static Thumbs;

/// Players who press random buttons accompany a bot who knows the way through each whole level, and so come to places that they would never reach alone.
public static partial class Chaos
{
    const float WholeLevelTime = 480;                           // seconds after which the next level begins, even if the guide is stuck
    const int FramesPerTick = 6;

    // The second player presses anything, the third likes to lift and throw his friends, and the fourth lags behind.
    static readonly PadElement[][] habits = [moves, [.. moves, East, East, East, DpadRight], [.. moves, DpadLeft, DpadLeft, DpadLeft]];

    public static void RandomFriendsOfAGuide()
    {
        foreach (int players in teamSizes.Where(size => size > 1))
        {
            freedCount = 0;
            foreach (string level in levels) Accompany(level, players);
            Console.WriteLine($"  {players} players: {freedCount} times in the ground");
        }
    }

    // The presses depend only on the level, the number of players and the seed.
    static void Accompany(string level, int players)
    {
        Playthrough.StartFresh(seed);
        var dice = new Dice(seed);
        BuriedHeroes.Freed += ListFreed;
        past.Clear();
        Pad[] pads = [.. Enumerable.Range(1, players).Select(number => new Pad($"Pad {number}"))];
        foreach (var (i, pad) in pads.Index())
        {
            Input.Plug(pad);
            PlayerNetSpawner.hardwareController[i].SetActive(true);
            PlayerNetSpawner.hardwareController[i].playerprefabIndex = i;
        }
        Scenes.Load(level);
        GameLoop.RunFor(1, Bot.Frame);
        new UnlockAllSkill().UnlockSkill();
        var guide = new Bot(0, new(pads[0]));
        var way = Routes.Through(level, guide, leader: guide).SelectMany(step => step).GetEnumerator();
        int frame = 0;
        for (; frame * Bot.Frame < WholeLevelTime && PlayerUI.GetCurrentAdditionalMenu == null; frame++)
        {
            if (frame % FramesPerTick == 0)
            {
                RememberHeroes();
                foreach (var (i, pad) in pads[1..].Index()) PressRandomButtons(pad, dice, habits[i]);
                if (PlayerNetSpawner.hardwareController[dice.Int(1, players)].spawnedPlayer.Is(out var friend)) MeddleWith(friend, dice);
            }
            guide.Thumbs.Hold(guide.Hero == null ? frame % 30 < 4 ? Buttons.Jump : Buttons.None : way.MoveNext() ? way.Current : Buttons.None);
            GameLoop.RunFrame(Bot.Frame);
        }
        if (PlayerUI.GetCurrentAdditionalMenu == null) Console.WriteLine($"  {level}: the guide got only as far as {guide.Place:0}");
    }
}
