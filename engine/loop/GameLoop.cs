namespace Brondelix.Engine;

/// One frame after the other: the window calls it with the time that passed, a test with the time it wants.
public static class GameLoop
{
    const double LongPicture = 0.021;           // seconds: one of fifty a second is still a single frame

    /// How many frames lead from the last picture to the next.
    public static int FramesAPicture { get; private set; } = 1;

    /// How many of them are left, the running one included.
    internal static int FramesLeft { get; private set; } = 1;

    /// The last one is, the others are only played.
    public static bool IsDrawn => FramesLeft == 1;

    /// Plays on to the next picture, over the real seconds since the last one. Many of them pass in several equal frames:
    /// so jumps are as high and foes as strong on a slow computer.
    public static void Play(double realSeconds)
    {
        bool isOneFrame = Clock.Scale == 0 || Loading.IsHidden;      // nobody plays
        if (!isOneFrame) realSeconds -= Clock.SkipStuck(realSeconds);
        FramesAPicture = isOneFrame ? 1 : 1 + (int)(realSeconds / LongPicture);
        for (int left = FramesAPicture; left > 0 && !App.IsQuitting; left--)
        {
            FramesLeft = left;
            Frame(realSeconds / FramesAPicture);
        }
        FramesLeft = 1;
    }

    /// Runs a whole frame. The time is real seconds since the last one.
    public static void Frame(double realSeconds)
    {
        FrameTimes.Begin();
        Clock.BeginFrame(realSeconds);
        Systems.Sample();
        FrameTimes.Mark(FrameTimes.Part.Input);
        while (Clock.BeginStep())
        {
            Systems.BeforeStep();
            Phases.Start();
            Phases.Step();
            Systems.Solve();
            Routines.ResumeAfterStep();
            Systems.AfterStep();
        }
        Clock.EndSteps();
        Systems.AfterSteps();
        FrameTimes.Mark(FrameTimes.Part.Steps);

        Phases.Start();
        Phases.Frame();
        Routines.ResumeInFrame();
        DelayedCalls.Run();
        FrameTimes.Mark(FrameTimes.Part.Frames);

        Systems.Animate();
        Phases.Animated();
        FrameTimes.Mark(FrameTimes.Part.Animation);

        Phases.LateFrame();
        FrameTimes.Mark(FrameTimes.Part.LateFrames);

        Systems.Look();
        FrameTimes.Mark(FrameTimes.Part.Drawing);
        Routines.ResumeAtEnd();

        Destruction.EndFrame();
        Phases.EndFrame();
        Systems.EndFrame();
        FrameTimes.Mark(FrameTimes.Part.Rest);
    }

    /// Steps a game without a window: whole frames of the given length, by default one physics step each.
    public static void Frames(int count, double seconds = Clock.ExactStep)
    {
        for (int i = 0; i < count; i++) Frame(seconds);
    }

    /// Steps until the time has passed.
    public static void RunFor(double seconds, double frame = Clock.ExactStep) => Frames((int)Math.Ceiling(seconds / frame - 1e-6), frame);

    /// Steps until the condition holds; false when it didn't within the time.
    public static bool RunUntil(Func<bool> condition, double atMost = 10, double frame = Clock.ExactStep)
    {
        for (double passed = 0; passed < atMost; passed += frame)
        {
            if (condition()) return true;
            Frame(frame);
        }
        return condition();
    }
}
