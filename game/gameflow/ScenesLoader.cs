// later: loading levels.
public class ScenesLoader : SingletonNoEdit<ScenesLoader>
{
    public static bool LoadingInProgress { get; set; }
    public static bool LoadingFinished => !LoadingInProgress;
    public static bool GetIsLoaded() => LoadingFinished;
}
