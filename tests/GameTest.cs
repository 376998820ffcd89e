using System.Runtime.CompilerServices;

/// A game without a window: each test starts from fresh process-wide state. An unexpected error line fails it, and so does a hero who gets stuck in the ground.
public abstract class GameTest : IDisposable
{
    /// Everything that was logged as an error. A test that expects errors reads and clears it.
    protected readonly List<string> Errors = new();

    // Runs before any test class is created. First, the game sets up the engine, for example which layers collide and which keys do what.
    // Then the first call of `App.Reset` remembers this state, and each test begins with it.
    [ModuleInitializer]
    internal static void RememberFreshState()
    {
        try
        {
            RuntimeHelpers.RunModuleConstructor(typeof(Layers).Module.ModuleHandle);
            Bundle.CachesReads = true;
            App.Reset();
        }
        catch (Exception error) when (error.GetBaseException() is BundleException) { missing = error.GetBaseException().Message; }
    }

    static string missing;          // the missing content without which no test can run

    readonly string data = Path.Combine(Path.GetTempPath(), "brondelix-tests", Path.GetRandomFileName());

    protected GameTest()
    {
        if (missing is not null) Assert.Fail(missing);
        App.Reset();
        Dice.Shared.Seed(1);
        Folders.Data = data;
        DebugParameters.Instance = new();
        GlobalParam.GlobalGameParam = EngineObject.Copy(Brondelix.Content.GameTuning.Game);
        GlobalParam.GlobalEditorParam = new();
        Log.Handler = (level, format, arguments, context) =>
        {
            if (level == LogLevel.Error) Errors.Add(string.Format(format, arguments));
        };
        BuriedHeroes.Freed += hero => Errors.Add($"{hero.Name} got stuck in the ground, and had to be freed");
    }

    /// Ends the program; the files that it wrote stay for the next start.
    protected static void Quit()
    {
        var (folder, log) = (Folders.Data, Log.Handler);
        App.Quit();
        if (SaveManager.singleton != null) EngineObject.DestroyNow(SaveManager.singleton.Object);
        App.Reset();
        (Folders.Data, Log.Handler) = (folder, log);
    }

    public virtual void Dispose()
    {
        if (SaveManager.singleton != null) EngineObject.DestroyNow(SaveManager.singleton.Object);       // `SaveManager` keeps a file open in the folder `data`
        if (Directory.Exists(data)) Directory.Delete(data, true);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }
}
