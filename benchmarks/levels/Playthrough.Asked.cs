// Reads the settings that a benchmark was started with, and resets the game before each of its runs.
public static partial class Playthrough
{
    /// Returns the words of `BRONDELIX_LEVELS="Kiln MFBoss"`, or of another such setting; null when it isn't set.
    public static string[] ReadSetting(string what = "LEVELS") => Environment.GetEnvironmentVariable("BRONDELIX_" + what)?.Split(' ');

    /// Resets the game as if it had just been started for the first time, but keeps its folder and its log. `BRONDELIX_DIFFICULTY=Easy` changes the difficulty.
    public static void StartFresh(int seed = 1)
    {
        var (data, log) = (Folders.Data, Log.Handler);
        App.Reset();
        (Folders.Data, Log.Handler, DebugParameters.Instance, GlobalParam.GlobalGameParam, GlobalParam.GlobalEditorParam) = (data, log, new(), null, new());
        Dice.Shared.Seed(seed);
        if (ReadSetting("DIFFICULTY") is [var chosen]) DifficultyMode.Save(Enum.Parse<DifficultyMode.Difficulty>(chosen));
    }
}
