/// A copy of the game without a window, in its own process. Tests kill it at any moment, and then check what it has saved.
/// It counts up. Each number is saved as coins, as a skill's level and in the length of a ghost, and is then printed.
public static class EndlessSaver
{
    public const string Argument = "--save-for-ever";
    public const int GhostSlot = 3, GhostMoments = 200;

    public static int Run(string folder)
    {
        (Folders.Data, Clock.IsStepped) = (folder, false);
        Log.Handler = (level, format, arguments, _) =>
        {
            if (level == LogLevel.Error) Console.WriteLine(format, arguments);
        };
        SaveTest.Launch();
        Console.WriteLine("started");
        Until(() => SaveManager.InitDone);
        for (var end = DateTime.Now.AddMinutes(1); DateTime.Now < end;)         // ends after a minute, in case the test that should kill this process has crashed
        {
            int number = ++SaveManager.GetSavedData().savedGameValues.coinsCount;
            SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.coinMagnet, number);
            SaveManager.SaveAtContainerId(GhostSlot, SaveTest.Ghost(GhostMoments + number % 7));
            SaveManager.SaveNormalSave();
            Until(() => !SaveManager.singleton.IsSaving);
            Console.WriteLine("saved " + number);
            if (number % 3 == 0) SaveManager.LoadNormalSave(null);
        }
        return 0;
    }

    static void Until(Func<bool> isSo)
    {
        for (; !isSo(); Thread.Sleep(1)) GameLoop.RunFrame(1 / 60.0);
    }
}
