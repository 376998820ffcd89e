/*
 * Appends a snapshot of a bot's fight to a text file, about once per half second of Clock.Now
 * however often it is called.
 */
using static Bot;
static class Trace
{
    static float next;
    public static void Fight(Bot bot, string file)
    {
        // After the clock has gone back to the start, next can lie 2 or more ahead; it is then
        // ignored, or nothing would be logged until the clock caught up.
        if (Clock.Now < next && next - Clock.Now < 2) return;
        next = Clock.Now + 0.5f;
        File.AppendAllText(file, $"{Clock.Now:0.0} {(SupperWay.IsUp ? "UP" : "dn")} {bot.Place} life {(bot.Hero.Is(out var h) ? h.HealthManager.CurrentLife + " " + h.stateMachine.GetLowestActiveStateTag() : "-")} | " + string.Join(" ; ", EnemiesManager.MyInstance.GetAllEnemies(false).Select(f => f.Get<AI2DController>()).Select(f => $"{f.Name[..5]} {Bot.Of(f).X:0},{Bot.Of(f).Y:0} {f.stateMachine.GetLowestActiveStateTag()} life {f.HealthManager.CurrentLife} a{f.RigidB2D.Angle:0} {f.IsGrounded}")) + "\n");
    }
}
