namespace Brondelix.Engine;

/// Runs the game frame by frame. Each caller says how much time has gone by: the window gives the real time, a test any time it likes.
public static class GameLoop
{
    const double MaxFrameTime = 0.021;          // seconds; when more time passes between two drawn images, the game plays several frames

    /// How many frames the game plays from one drawn image to the next.
    public static int FramesPerPicture { get; private set; } = 1;

    /// How many frames are left to play before the next image, including the current one.
    internal static int FramesLeft { get; private set; } = 1;

    /// Whether the current frame is drawn. Of the frames that are played for one image, only the last one is.
    public static bool IsFrameDrawn => FramesLeft == 1;

    /// Plays one or more frames for the next image, given the real seconds since the last image. A long time is split into several equal frames,
    /// so that jumps are as high and foes as strong on a slow computer as on a fast one.
    public static void Play(double realSeconds)
    {
        bool isOneFrame = Clock.Scale == 0 || Loading.HidesScene;    // nobody is playing now, so the time needn't be split
        if (!isOneFrame) realSeconds -= Clock.SkipHang(realSeconds);
        FramesPerPicture = isOneFrame ? 1 : 1 + (int)(realSeconds / MaxFrameTime);
        for (int left = FramesPerPicture; left > 0 && !App.IsQuitting; left--)
        {
            FramesLeft = left;
            RunFrame(realSeconds / FramesPerPicture);
        }
        FramesLeft = 1;
    }

    /// Runs a whole frame, given the real seconds since the last one.
    public static void RunFrame(double realSeconds)
    {
        FrameTimes.Begin();
        Clock.BeginFrame(realSeconds);
        Systems.SampleInput();
        FrameTimes.EndPart(FrameTimes.Part.Input);
        while (Clock.BeginStep())
        {
            Systems.BeforeStep();
            Phases.Start();
            Phases.Step();
            Systems.StepPhysics();
            Routines.ResumeAfterStep();
            Systems.AfterStep();
        }
        Clock.EndSteps();
        Systems.AfterAllSteps();
        FrameTimes.EndPart(FrameTimes.Part.Steps);

        Phases.Start();
        Phases.Frame();
        Routines.ResumeInFrame();
        DelayedCalls.Run();
        FrameTimes.EndPart(FrameTimes.Part.Frames);

        Systems.Animate();
        Phases.Animated();
        FrameTimes.EndPart(FrameTimes.Part.Animation);

        Phases.LateFrame();
        FrameTimes.EndPart(FrameTimes.Part.LateFrames);

        Systems.Render();
        FrameTimes.EndPart(FrameTimes.Part.Drawing);
        Routines.ResumeAtEndOfFrame();

        Destruction.EndFrame();
        Phases.EndFrame();
        Systems.EndFrame();
        FrameTimes.EndPart(FrameTimes.Part.Rest);
    }

    /// Runs a game without a window: whole frames of this length, by default one physics step each.
    public static void RunFrames(int count, double seconds = Clock.ExactStep)
    {
        for (int i = 0; i < count; i++) RunFrame(seconds);
    }

    /// Runs frames until this time has passed.
    public static void RunFor(double seconds, double frame = Clock.ExactStep) => RunFrames((int)Math.Ceiling(seconds / frame - 1e-6), frame);

    /// Runs frames until the condition is true. Returns false if that takes too long.
    public static bool RunUntil(Func<bool> condition, double atMost = 10, double frame = Clock.ExactStep)
    {
        for (double passed = 0; passed < atMost; passed += frame)
        {
            if (condition()) return true;
            RunFrame(frame);
        }
        return condition();
    }
}
