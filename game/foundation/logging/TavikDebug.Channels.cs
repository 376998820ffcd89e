namespace Tavik.Helpers;

// Eighteen channels, each with its own switch. Lines start with the channel's name.
// Errors are always written, except on Loading and Network.
public static partial class TavikDebug
{
    static void Write(bool isOn, LogLevel level, string prefix, object message, EngineObject target = null)
    {
        if (isOn) Log.Write(level, target, "{0}{1}", prefix, message);
    }

    public static void LogAnimData(object _Message, EngineObject target = null) => Write(DebugParameters.LogAnimData, LogLevel.Info, "(AnimData)", _Message, target);
    public static void LogAnimDataWarning(object _Message, EngineObject target = null) => Write(DebugParameters.LogAnimData, LogLevel.Warning, "(AnimData)", _Message, target);
    public static void LogAnimDataError(object _Message, EngineObject target = null) => Write(true, LogLevel.Error, "(AnimData)", _Message, target);

    public static void LogArtSettings(object _Message, EngineObject target = null) => Write(DebugParameters.LogArtSettings, LogLevel.Info, "(ArtSettings)", _Message, target);
    public static void LogArtSettingsWarning(object _Message, EngineObject target = null) => Write(DebugParameters.LogArtSettings, LogLevel.Warning, "(ArtSettings)", _Message, target);
    public static void LogArtSettingsError(object _Message, EngineObject target = null) => Write(true, LogLevel.Error, "(ArtSettings)", _Message, target);

    public static void LogAssetBundle(object _Message, EngineObject target = null) => Write(DebugParameters.LogAssetBundle, LogLevel.Info, "(AssetBundle)", _Message, target);
    public static void LogAssetBundleWarning(object _Message, EngineObject target = null) => Write(DebugParameters.LogAssetBundle, LogLevel.Warning, "(AssetBundle)", _Message, target);
    public static void LogAssetBundleError(object _Message, EngineObject target = null) => Write(true, LogLevel.Error, "(AssetBundle)", _Message, target);

    public static void LogAudio(object _Message, EngineObject target = null) => Write(DebugParameters.LogAudio, LogLevel.Info, "(Audio)", _Message, target);
    public static void LogAudioWarning(object _Message) => Write(DebugParameters.LogAudio, LogLevel.Warning, "(Audio)", _Message);
    public static void LogAudioError(object _Message, EngineObject target = null) => Write(true, LogLevel.Error, "(Audio)", _Message, target);

    public static void LogCustomAnimator(object _Message, EngineObject target = null) => Write(DebugParameters.LogCustomAnimator, LogLevel.Info, "(CustomAnimator)", _Message, target);
    public static void LogCustomAnimatorWarning(object _Message, EngineObject target = null) => Write(DebugParameters.LogCustomAnimator, LogLevel.Warning, "(CustomAnimator)", _Message, target);
    public static void LogCustomAnimatorError(object _Message, EngineObject target = null) => Write(true, LogLevel.Error, "(CustomAnimator)", _Message, target);

    public static void LogFX(object _Message, EngineObject target = null) => Write(DebugParameters.LogFX, LogLevel.Info, "(FX)", _Message, target);
    public static void LogFXWarning(object _Message, EngineObject target = null) => Write(DebugParameters.LogFX, LogLevel.Warning, "(FX)", _Message, target);
    public static void LogFXError(object _Message, EngineObject target = null) => Write(true, LogLevel.Error, "(FX)", _Message, target);

    /// Writes the memory in use, in megabytes, before the message.
    public static void LogLoading(object _Message)
    {
        if (!DebugParameters.LogLoading) return;
        Log.Write(LogLevel.Info, null, "(Loading)Ram : {0} managed : {1}){2}", App.MemoryInUse * 1e-6, App.ManagedMemoryInUse * 1e-6, _Message);
    }

    public static void LogLoadingWarning(object _Message) => Write(DebugParameters.LogLoading, LogLevel.Warning, "(Loading)", _Message);
    public static void LogLoadingError(object _Message) => Write(DebugParameters.LogLoading, LogLevel.Error, "(Loading)", _Message);

    public static void LogNetwork(object _Message) => Write(DebugParameters.LogNetwork, LogLevel.Info, "(Network)", _Message);
    public static void LogNetworkWarning(object _Message) => Write(DebugParameters.LogNetwork, LogLevel.Warning, "(Network)", _Message);
    public static void LogNetworkError(object _Message) => Write(DebugParameters.LogNetwork, LogLevel.Error, "(Network)", _Message);

    public static void LogPerformance(object _Message) => Write(DebugParameters.LogPerformance, LogLevel.Info, "(Performance)", _Message);
    public static void LogPerformanceWarning(object _Message) => Write(DebugParameters.LogPerformance, LogLevel.Warning, "(Performance)", _Message);
    public static void LogPerformanceError(object _Message) => Write(true, LogLevel.Error, "(Performance)", _Message);

    public static void LogPlatform(object _Message) => Write(DebugParameters.LogPlatform, LogLevel.Info, "(Platform)", _Message);
    public static void LogPlatformWarning(object _Message) => Write(DebugParameters.LogPlatform, LogLevel.Warning, "(Platform)", _Message);
    public static void LogPlatformError(object _Message) => Write(true, LogLevel.Error, "(Platform)", _Message);

    public static void LogPooling(object _Message) => Write(DebugParameters.LogPooling, LogLevel.Info, "(Pooling)", _Message);
    public static void LogPoolingWarning(object _Message) => Write(DebugParameters.LogPooling, LogLevel.Warning, "(Pooling)", _Message);
    public static void LogPoolingError(object _Message) => Write(true, LogLevel.Error, "(Pooling)", _Message);

    public static void LogPrefab(object _Message) => Write(DebugParameters.LogPrefab, LogLevel.Info, "(Prefab)", _Message);
    public static void LogPrefabWarning(object _Message) => Write(DebugParameters.LogPrefab, LogLevel.Warning, "(Prefab)", _Message);
    public static void LogPrefabError(object _Message) => Write(true, LogLevel.Error, "(Prefab)", _Message);

    public static void LogSave(object _Message) => Write(DebugParameters.LogSave, LogLevel.Info, "(Save)", _Message);
    public static void LogSaveWarning(object _Message) => Write(DebugParameters.LogSave, LogLevel.Warning, "(Save)", _Message);
    public static void LogSaveError(object _Message) => Write(true, LogLevel.Error, "(Save)", _Message);

    public static void LogSettings(object _Message) => Write(DebugParameters.LogSettings, LogLevel.Info, "(Settings)", _Message);
    public static void LogSettingsWarning(object _Message) => Write(DebugParameters.LogSettings, LogLevel.Warning, "(Settings)", _Message);
    public static void LogSettingsError(object _Message) => Write(true, LogLevel.Error, "(Settings)", _Message);

    public static void LogSkin(object _Message) => Write(DebugParameters.LogSkin, LogLevel.Info, "(Skin)", _Message);
    public static void LogSkinWarning(object _Message) => Write(DebugParameters.LogSkin, LogLevel.Warning, "(Skin)", _Message);
    public static void LogSkinError(object _Message) => Write(true, LogLevel.Error, "(Skin)", _Message);

    public static void LogSpawning(object _Message) => Write(DebugParameters.LogSpawning, LogLevel.Info, "(Spawning)", _Message);
    public static void LogSpawningWarning(object _Message) => Write(DebugParameters.LogSpawning, LogLevel.Warning, "(Spawning)", _Message);
    public static void LogSpawningError(object _Message) => Write(true, LogLevel.Error, "(Spawning)", _Message);

    /// Asking a character for a state that it lacks is common and harmless, so switch this on only to look for a misspelt tag.
    public static void LogUnknownStateTag(object _Message, EngineObject target = null) => Write(DebugParameters.LogUnknownStateTags, LogLevel.Warning, "(StateMachine)", _Message, target);

    public static void LogUI(object _Message, EngineObject target = null) => Write(DebugParameters.LogUI, LogLevel.Info, "(UI)", _Message, target);
    public static void LogUIWarning(object _Message, EngineObject target = null) => Write(DebugParameters.LogUI, LogLevel.Warning, "(UI)", _Message, target);
    public static void LogUIError(object _Message, EngineObject target = null) => Write(true, LogLevel.Error, "(UI)", _Message, target);
}
