using static Thumbs;

/// Plays a bot's way like somebody on a first evening: stops to look around, strikes late and then hammers, and never dodges.
public sealed class Beginner(Bot bot, int seed)
{
    const float Near = 16;                      // units within which a foe is close
    const int FramesBetweenLooks = 260;         // average number of frames between two looks around

    readonly Random chance = new(seed);

    public Steps[] AddHesitation(Steps[] way) => [.. way.Select(Walk)];

    Steps Walk(Steps step)
    {
        bool wasStriking = false;
        foreach (var held in step)
        {
            bool strikes = (held & Buttons.Strike) != 0, stands = bot.Hero.Is(out var hero) && hero.IsGrounded && (held & Buttons.Jump) == 0;
            if (stands && chance.Next(FramesBetweenLooks) == 0)
                for (int frames = chance.Next(20, 70); frames > 0; frames--) yield return Buttons.None;
            if (stands && strikes && !wasStriking && chance.Next(3) == 0 && IsBeset)
            {
                for (int frames = chance.Next(15, 35); frames > 0; frames--) yield return Buttons.None;
                foreach (var blow in Enumerable.Range(0, chance.Next(1, 4)).SelectMany(_ => Bot.Strike(held & (Buttons.Left | Buttons.Right)))) yield return blow;
            }
            wasStriking = strikes;
            yield return held;
        }
    }

    bool IsBeset => EnemiesManager.MyInstance.GetAllEnemies(false).Any(foe => Vector2.Distance(Bot.PlaceOf(foe.Transform), bot.Place) < Near);
}
