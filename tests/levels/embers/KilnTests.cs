using static Bot;

/// The thirteenth level, played from its first lantern to its last.
public class KilnTests : GameTest
{
    readonly Bot bot = new(0, new());

    void Play(float seconds, Steps[] way, Action eachFrame = null) => Bot.Play([bot], _ => way, seconds, eachFrame);

    static void Begin(float? x = null)
    {
        OpenedAlone.beginAt = x;
        GlobalParam.LoadAll();
        Scenes.Load("Kiln");
        GameLoop.RunFor(1, Frame);
    }

    void Log() { if (frame++ % 60 == 0) File.AppendAllText("/tmp/kiln/log", $"{frame / 60} {bot.Place} {(bot.Hero == null ? "dead" : bot.Hero.Name + bot.Hero.HealthManager.CurrentLife)} he {(Scenes.FindFirst<Companion>(true).Body is { } b ? Bot.Of(b) : default)} pots {string.Join(" ", Scenes.FindAll<Grabbable>().Where(g => g.Name == "LoosePot").Select(g => Bot.Of(g)))} wheels {string.Join(" ", Scenes.FindAll<ClipActivable>().Where(g => g.Name is "HandWheel" or "Bridge").Select(g => g.IsActivated))} rules {string.Join(",", Enum.GetValues<SpecialRules.RuleType>().Where(SpecialRules.IsRuleActive).Select(r => (int)r))} foes {string.Join(" ", EnemiesManager.MyInstance.GetAllEnemies(false).Take(6).Select(s => s.Name + Bot.Of(s.Transform)))}\n"); }
    int frame;

    static string Boss() => Scenes.FindFirst<BossFight>() is { CurrentStep: >= 0 } f && f.Boss is AI2DController he ? $"life {he.HealthManager.CurrentLife} foot {Bot.Of(he.damageReceiverCollider)} {string.Join(",", typeof(StateNames).GetFields().Select(x => x.GetValue(null) as string).Where(n => n != null && he.IsIn(n)).Take(9))}" : "";

    [Fact]
    public void Whole()
    {
        Begin();
        float from = Clock.Now;
        void Mark(string what) => File.AppendAllText("/tmp/kiln/log", $"== {what} {Clock.Now - from}\n");
        Play(200, KilnWay.Outward(bot), Log); Mark("lantern 1");
        Play(250, KilnWay.Homeward(bot), Log); Mark("lantern 2");
        Play(100, KilnWay.Back(bot), Log); Mark("lantern 3");
        Play(250, KilnWay.Shoes(bot), Log); Mark("door");
    }

    [Fact]
    public void Chase()
    {
        Begin(44 + (File.Exists("/tmp/kiln/boss") ? 770 : 0));
        Play(200, [.. File.Exists("/tmp/kiln/boss") ? [] : KilnWay.Back(bot), .. KilnWay.Shoes(bot)], () => { if (frame++ % 30 == 0) File.AppendAllText("/tmp/kiln/log", $"{frame / 60} {bot.Place} {(bot.Hero == null ? "dead" : bot.Hero.Name + bot.Hero.HealthManager.CurrentLife)} cam {PlayerCamera.singleton.GetCameraCompPosition().X} step {Scenes.FindFirst<BossFight>().CurrentStep} foes {string.Join(" ", EnemiesManager.MyInstance.GetAllEnemies(false).Where(s => Bot.Of(s.Transform).Y > 40).Take(6).Select(s => s.Name + Bot.Of(s.Transform)))} {Boss()} he {(Scenes.FindFirst<RunsBehind>() is var r && r != null ? Bot.Of(r) : default)}\n"); });
    }

    [Fact]
    public void HomeW()
    {
        Begin(344);
        Play(160, KilnWay.Homeward(bot), Log);
    }

    [Fact]
    public void The_Potman_carries_his_rider_to_the_second_lantern()
    {
        Begin();
        Play(160, KilnWay.Outward(bot), Log);
    }
}
