namespace Brondelix.Engine;

/// Loading in the background: how much time it may take, and whether it is done.
public static class Loading
{
    /// Seconds of each frame that loading may take: few during play, more behind a loading screen.
    public static float SecondsPerFrame { get; set; } = 0.004f;

    /// Whether a loading screen hides the scene. While it does, textures that aren't unpacked yet aren't drawn; otherwise the frame would wait for them.
    public static bool HidesScene { get; set; }

    /// Whether every texture read so far can be drawn without waiting.
    /// Always true when the game's time advances frame by frame, as in tests: the game then waits for each texture anyway.
    public static bool AreTexturesReady => Clock.IsStepped || Painter.Current.IsPrepared;

    /// Whether every song read so far can be played without waiting.
    public static bool AreSongsReady => Audio.Output.AreClipsPrepared;
}

internal sealed class LoadingSystem : EngineSystem
{
    public override void EndFrame()
    {
        Resources.DestroyUnused();
        if (GameLoop.IsFrameDrawn) SlicedWork.Run(Loading.SecondsPerFrame);   // comes last, so that a newly loaded scene has the whole next frame to itself
    }
}
