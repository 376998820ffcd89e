namespace Brondelix.Engine;

/// Calls the methods that clip events name.
internal static class ClipEvents
{
    /// Calls all events between two times. A time counts how often the clip has played: 1.5 is the middle of its second run.
    /// An event exactly at `from` is called only if `begins` is true. Otherwise, the previous `Raise` has already called it.
    public static void Raise(Component player, Clip clip, float from, float to, bool begins)
    {
        if (clip.events.Count == 0 || to == from && !begins) return;
        if (to < from)
        {
            RaiseBackward(player, clip, from, to);
            return;
        }
        if (!clip.loops) (from, to) = (Math.Min(from, 1), Math.Min(to, 1));
        for (int pass = (int)MathF.Floor(from); pass <= to && (clip.loops || pass == 0); pass++)
            for (int i = 0; i < clip.events.Count; i++)
            {
                float at = pass + clip.ShareOf(clip.events[i].time);
                if ((at > from || begins && at == from) && at <= to) Call(player, clip.events[i]);
            }
    }

    static void RaiseBackward(Component player, Clip clip, float from, float to)
    {
        for (int pass = (int)MathF.Floor(from); pass >= MathF.Floor(to); pass--)
            for (int i = clip.events.Count - 1; i >= 0; i--)
            {
                float at = pass + clip.ShareOf(clip.events[i].time);
                if (at < from && at >= to) Call(player, clip.events[i]);
            }
    }

    static void Call(Component player, ClipEvent happening)
    {
        if (!player.IsOnAndActive) return;
        try
        {
            if (player.Get<IPosed>() is { } skeleton) skeleton.RaiseEvent(happening);
            player.Object.CallAll(happening.name, happening.Argument);
        }
        catch (Exception error) { Log.Exception(error, player); }
    }
}
