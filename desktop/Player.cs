using System.Diagnostics;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Brondelix.Desktop;

/// Plays the game in a window: one frame after the other until somebody quits.
sealed class Player : IDisposable
{
    const double SteadyFrameTime = 1 / 60.0;
    const double PaintLeadTime = 0.2;               // seconds before a saved picture; earlier frames aren't drawn
    const string FirstScene = "Boot";

    readonly Options options;
    readonly Window window;
    readonly Devices devices;
    readonly GlPainter painter;
    readonly FramePacer pace = new();
    readonly Stopwatch stopwatch = Stopwatch.StartNew();
    readonly DirectoryInfo? temporaryData;
    readonly FilmMaker? film;
    readonly PosixSignalRegistration[] signals;
    volatile bool isToldToEnd;
    double lastFrameStart, lastWait;                // when the last frame began; seconds that it waited for the display
    float nextPictureTime;

    public Player(Options options)
    {
        this.options = options;
        nextPictureTime = options.PictureInterval;
        if (!options.HasSteadyFrames) EarlyCompiler.Start(typeof(Player).Assembly, typeof(Layers).Assembly);
        SystemMemory.ReturnLargeBlocksWhenFreed();
        window = new Window(options.Width, options.Height, isHidden: options.WaitsForContent) { KeepsFocus = options.PlaysItself };
        signals = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, QuitOnSignal))];
        devices = new Devices();
        window.EventReceived += devices.HandleEvent;
        FollowDisplay();
        window.Reappeared += FollowDisplay;
        Scenes.ActiveChanged += (_, _) => FollowDisplay();         // measures the display again, because slow frames of a heavy scene may have looked like a slower display
        Painter.Current = painter = new GlPainter(window.Gl);
        if (options.WaitsForContent)
        {
            if (options is { Content: not null, Scene: not null }) Scenes.PrepareReading(options.Content, options.Scene);
            if (Console.ReadLine() is null) throw new OperationCanceledException();
            window.Appear();
        }
        if (options.Content is not null) Folders.Content = ContentEditions.Hold(options.Content);
        if (!options.HasSteadyFrames) Task.Run(TypeWarmup.ReadAllBundleHeaders);
        if (options.DataFolder is not null) Folders.Data = options.DataFolder;
        else if (options.PlaysItself) Folders.Data = (temporaryData = Directory.CreateTempSubdirectory("brondelix-")).FullName;
        if (!Screen.HasGpu && !options.HasSteadyFrames) GraphicsQuality.Preset = 0; // lowest quality, until the player's options have been read
        if (options.FilmPath is not null) (film, PlayerUI.alwaysHideUI) = (new(), true);
        if (film is not null) Audio.Output = film.Sound;
        else if (!options.HasSteadyFrames) Audio.Output = SoundCard.Open(); // a sound card plays in real time, and a run with `--steady` doesn't
        if (Resources.Load<SoundLibrary>("Sounds") == null) Log.Warning("The game has no sounds");
        Font.Standard = Resources.LoadRequired<Font>(Font.ResourceName); // without a font, the menus would be empty
        Languages.OfSystem = SystemLocale.Read();
        Glyphs.Current = new GlyphAtlas();
        Screen.IsFullScreen = options.FullScreen;
        Screen.KeepsLaunchSettings = options.FullScreen || options.HasSize || options.PlaysItself || options.Scene is not null;
        Clock.IsStepped = options.HasSteadyFrames;
        if (options.HasSteadyFrames) Dice.Shared.Seed(1);    // so the same presses always lead to the same place
    }

    public void Run()
    {
        Open();
        lastFrameStart = stopwatch.Elapsed.TotalSeconds;
        window.Dragged += () => Play(WaitForNextFrame());
        while (!App.IsQuitting)
        {
            double passed = options.HasSteadyFrames ? SteadyFrameTime : WaitForNextFrame();
            window.PollEvents();                    // comes after the wait for the frame cap, so that no press is older than its frame
            if (isToldToEnd) App.Quit();
            if (!App.IsQuitting) Play(passed);
        }
    }

    // The first request to end lets the game finish its frame and quit properly. A second one ends the program at once.
    void QuitOnSignal(PosixSignalContext signal) => (signal.Cancel, isToldToEnd) = (!isToldToEnd, true);

    void Play(double passed)
    {
        options.Presses?.Play(Clock.UnscaledNow);
        float next = film is null ? MathF.Min(nextPictureTime, options.EndTime) : options.FilmStart;
        bool isSeen = film is not { SkipsNextFrame: true } && Clock.UnscaledNow >= next - PaintLeadTime;
        if (options.HasSteadyFrames && HasEndTime) SetDrawingEnabled(isSeen || PlayerUI.Current.Is(out var hud) && hud.isInPhotoMode); // also draws in photo mode, or the photos taken there would be empty
        if (Clock.UnscaledNow + passed >= options.FilmStart) film?.Begin();
        GameLoop.Play(passed);
        bool isOver = HasEndTime && Clock.UnscaledNow >= options.EndTime;
        if (options.ScreenshotPath is { } picture && (isOver || Clock.UnscaledNow >= nextPictureTime))
        {
            Screen.SavePicture(isOver && !options.IsInteractive ? picture : Path.ChangeExtension(picture, null) + $"-{MathF.Min(nextPictureTime, options.EndTime):000.#}.png");
            if (Clock.UnscaledNow >= nextPictureTime) nextPictureTime += options.PictureInterval;
        }
        if (!isOver) film?.Capture(window.Gl);
        double drawn = stopwatch.Elapsed.TotalSeconds;
        window.Show(pace.SwapInterval);
        lastWait = stopwatch.Elapsed.TotalSeconds - drawn;
        if (!isOver || options.IsInteractive && ReadNextPresses()) return;
        film?.Save(options.FilmPath!);
        App.Quit();
    }

    // For runs that are steered line by line: reads the next presses. Returns false after the last line.
    bool ReadNextPresses()
    {
        Console.WriteLine($"{options.EndTime:0.##}");
        while (Console.ReadLine() is { } line)
            try
            {
                options.EndTime = (options.Presses ??= new()).Add(line, options.EndTime);
                return true;
            }
            catch (ArgumentException wrong) { Console.WriteLine(wrong.Message); }
        return false;
    }

    // Draws only while somebody looks. Some textures are made by drawing, too.
    // They couldn't be made while nothing was drawn, so they are made when drawing starts again.
    void SetDrawingEnabled(bool isSeen)
    {
        if (isSeen == (Painter.Current == painter)) return;
        Painter.Current = isSeen ? painter : new Painter();
        Tavik.Visual.ArtSettingManager.ForceUpdateArtsetting();
    }

    bool HasEndTime => options.ScreenshotPath is not null || film is not null;

    void Open()
    {
        var scene = options.Scene ?? FirstScene;
        if (!Scenes.Exists(scene)) throw new ArgumentException($"There is no scene \"{scene}\"");
        if (App.IsDevelopment && !Resources.Exists(MakersTools.ResourceName)) throw new ArgumentException("This copy of the game has no developer tools: start it without --development");
        if (App.IsDevelopment) ErrorLogger.StartLogging();
        if (options.LogsLoading) DebugParameters.LogLoading = DebugParameters.LogUI = true; // only now, because these switches are loaded with the content
        (StandaloneStart.startX, StandaloneStart.startBelow) = (options.StartX, options.StartBelowY);
        MiscellaneousOptions.SetDefaultSystemLanguage();        // for a scene that is opened by itself: the usual start of the game sets the language later
        Scenes.Load(scene);
    }

    // Rate 0 means that the display's rate is unknown: each frame is then shown for only one refresh.
    // That suits a run with `--steady`, which doesn't keep real time.
    void FollowDisplay() => pace.Restart(options.HasSteadyFrames ? 0 : window.DisplayRate);

    // Waits for the frame cap, if there is one, and returns how many seconds the last frame took.
    double WaitForNextFrame()
    {
        if (lastFrameStart + pace.ShortestFrame - stopwatch.Elapsed.TotalSeconds is > 0 and var spare)
            SDL_DelayPrecise((ulong)(spare * 1e9));
        double now = stopwatch.Elapsed.TotalSeconds, passed = now - lastFrameStart;
        lastFrameStart = now;
        pace.Count(passed, lastWait);
        return passed;
    }

    public void Dispose()
    {
        (Audio.Output as IDisposable)?.Dispose();
        devices.Dispose();
        window.Dispose();
        foreach (var signal in signals) signal.Dispose();
        temporaryData?.Delete(true);
    }
}
