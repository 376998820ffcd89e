namespace Brondelix.Engine;

/// The share of each picture's time that loading in the background may take.
public static class Loading
{
    /// Low while people play, high behind a loading screen.
    public static float SecondsPerFrame { get; set; } = 0.004f;

    /// A loading screen hides the scene: a texture that isn't unpacked yet is left out, where else the frame would wait for it.
    public static bool IsHidden { get; set; }

    /// Every texture that was read can be drawn at once. A stepped game always waits for them.
    public static bool AreTexturesReady => Clock.IsStepped || Painter.Current.IsPrepared;

    /// Every song that was read can be heard at once.
    public static bool AreSongsReady => Audio.Output.IsPrepared;
}

internal sealed class LoadingSystem : EngineSystem
{
    public override void EndFrame()
    {
        Resources.LetGo();
        if (GameLoop.IsDrawn) SlicedWork.Run(Loading.SecondsPerFrame);        // last: a scene that enters has the next frame to itself
    }
}
