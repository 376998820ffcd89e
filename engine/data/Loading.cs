namespace Brondelix.Engine;

/// The share of each frame that loading in the background may take.
public static class Loading
{
    /// Low while people play, high behind a loading screen.
    public static float SecondsPerFrame { get; set; } = 0.004f;
}

internal sealed class LoadingSystem : EngineSystem
{
    public override void Sample() => SlicedWork.Run(Loading.SecondsPerFrame);
    public override void EndFrame() => Resources.LetGo();
}
