using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Brondelix.Desktop;

/// The game's window with its OpenGL context. It does what the game asks for in `Screen`.
sealed unsafe class Window : IDisposable
{
    public delegate void WindowEventHandler(in SDL_Event happened);

    const int SmallestWidth = 640, SmallestHeight = 360;

    static readonly int[] windowHeights = [540, 720, 900, 1080, 1440];

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GCHandle self;
    readonly bool isOnWayland;
    bool isFullScreen;
    int swapInterval;
    ulong nextShow;                     // on Wayland: earliest time for the next frame, in nanoseconds

    public GL Gl { get; }

    /// While this is on, the game isn't told that the window has lost the focus. Otherwise it would pause.
    public bool KeepsFocus { get; init; }

    /// Called for each event of the window and its devices, before the next frame begins.
    public event WindowEventHandler? EventReceived;

    /// Called while the player drags the window or its rim. Some systems hold up `PollEvents` then, so the frames must be drawn from here.
    public event Action? Dragged;

    /// Called when the window comes back into view or moves to another display.
    public event Action? Reappeared;

    /// How many times a second the window's display refreshes; 0 if the display doesn't tell.
    public float DisplayRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? 0 : mode->refresh_rate;
        }
    }

    /// Throws with one clear sentence when this machine can't draw.
    public Window(int width, int height, bool isHidden = false)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new PlatformNotSupportedException($"Brondelix found no screen to open its window on: {SDL_GetError()}");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        window = SDL_CreateWindow("Brondelix", width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | (isHidden ? SDL_WindowFlags.SDL_WINDOW_HIDDEN : 0));
        context = window == null ? null : SDL_GL_CreateContext(window);
        if (context == null) throw new PlatformNotSupportedException($"Brondelix needs a graphics driver with OpenGL 3.3 or newer, and this machine has none: {SDL_GetError()}");
        isOnWayland = SDL_GetCurrentVideoDriver() == "wayland";
        Gl = GL.GetApi(static name => (nint)SDL_GL_GetProcAddress(name));
        SDL_GL_SetSwapInterval(0);
        ShowIcon();
        UpdateScreenSize();
        ListResolutions();
        self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&WatchForDragging, GCHandle.ToIntPtr(self));
    }

    /// Call it as soon as there is something to see.
    public void Appear() => SDL_ShowWindow(window);

    void ShowIcon()
    {
        using var file = typeof(Window).Assembly.GetManifestResourceStream("icon")!;
        using var picture = SkiaSharp.SKBitmap.Decode(file).Copy(SkiaSharp.SKColorType.Rgba8888);
        var surface = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool WatchForDragging(nint window, SDL_Event* happened)
    {
        bool isDragged = happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 == 1;
        if (isDragged) ((Window)GCHandle.FromIntPtr(window).Target!).Redraw();
        return true;
    }

    void Redraw()
    {
        UpdateScreenSize();
        Dragged?.Invoke();
    }

    void UpdateScreenSize()
    {
        int width, height;
        if (!SDL_GetWindowSizeInPixels(window, &width, &height) || width < 1 || height < 1) return;
        (Screen.Width, Screen.Height) = (width, height);
    }

    void ListResolutions()
    {
        int count;
        var modes = SDL_GetFullscreenDisplayModes(SDL_GetDisplayForWindow(window), &count);
        var all = new List<Resolution>();
        for (int i = 0; modes != null && i < count; i++) all.Add(new(modes[i]->w, modes[i]->h, (int)MathF.Round(modes[i]->refresh_rate)));
        SDL_free(modes);
        if (all.Count == 0) return;
        var largest = all.MaxBy(mode => mode.Width);            // some displays list no smaller sizes, so the next line adds some
        all.AddRange(windowHeights.Select(height => largest with { Width = height * 16 / 9, Height = height }).Where(size => size.Width <= largest.Width && size.Height <= largest.Height));
        Screen.Resolutions = [.. all.Distinct().OrderBy(mode => (mode.Width, mode.Height))];
    }

    // Resizes the window around its middle, as far as the display has room.
    // Whatever size is asked for, the window can be seen and fits the display together with its borders.
    void Resize(int width, int height)
    {
        SDL_SyncWindow(window);                                 // a window that still fills the screen can't be resized
        UpdateScreenSize();
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room)) return;
        int top, left, bottom, right, x, y, oldWidth, oldHeight;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &oldWidth, &oldHeight);
        float density = MathF.Max(1, SDL_GetWindowPixelDensity(window));
        (x, width) = Fit(x, oldWidth, (int)(width / density), SmallestWidth, room.x + left, room.w - left - right);
        (y, height) = Fit(y, oldHeight, (int)(height / density), SmallestHeight, room.y + top, room.h - top - bottom);
        SDL_SetWindowPosition(window, x, y);
        SDL_SetWindowSize(window, width, height);
    }

    static (int Start, int Length) Fit(int start, int length, int wanted, int smallest, int roomStart, int room)
    {
        wanted = Math.Min(Math.Max(wanted, smallest), room);
        return (Math.Clamp(start + (length - wanted) / 2, roomStart, roomStart + room - wanted), wanted);
    }

    /// Handles everything that has happened since the last frame.
    public void PollEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT: App.Quit(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: App.HasFocus = true; break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST when !KeepsFocus: App.HasFocus = false; break;
                case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN or SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:      // also when the player used the desktop's own buttons
                    Screen.IsFullScreen = isFullScreen = (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED: UpdateScreenSize(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED
                    or SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED:
                    Reappeared?.Invoke();
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN when AsksForFullScreen(happened.key):
                    Screen.IsFullScreen = !Screen.IsFullScreen;
                    continue;                                   // or Enter with Alt would also choose in a menu
                case SDL_EventType.SDL_EVENT_WILL_ENTER_BACKGROUND: App.IsSuspended = true; break;
                case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND: App.IsSuspended = false; break;
            }
            EventReceived?.Invoke(happened);
        }
    }

    // F11, or Enter with Alt.
    static bool AsksForFullScreen(SDL_KeyboardEvent key) =>
        !key.repeat && !BindingListener.IsAnyListening && (key.key == SDL_Keycode.SDLK_F11 || key.key == SDL_Keycode.SDLK_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    /// Shows the finished frame. If the game has asked for it, also saves the frame as a picture, switches full screen on or off, or resizes the window.
    /// Each frame stays on the display for at least `refreshes` refreshes. If `refreshes` is 0, frames don't wait for the display.
    public void Show(int refreshes = 1)
    {
        if (Screen.PictureFile is { } file)
        {
            Screen.PictureFile = null;
            try { ScreenPicture.Save(Gl, file); }
            catch (Exception error) when (AtomicFile.IsDiskError(error)) { Log.Warning("The picture wasn't saved: {0}", error.Message); }
        }
        if (isOnWayland && swapInterval > 1) WaitForLaterRefresh();
        SDL_GL_SwapWindow(window);
        if (swapInterval != refreshes) SDL_GL_SetSwapInterval(swapInterval = refreshes);
        if (isFullScreen != Screen.IsFullScreen) SDL_SetWindowFullscreen(window, isFullScreen = Screen.IsFullScreen);
        if (isFullScreen || Screen.WantedSize is not var (width, height)) return;          // a new size waits until the game leaves full screen
        Resize(width, height);
        Screen.WantedSize = null;
    }

    // On Wayland, each frame stays for only one refresh, whatever was asked for. So the game waits for the others by its own clock. It does that
    // right before it shows a frame: if frames only began evenly, they would stay for one, two or three refreshes in turn, depending on their work.
    // The display's clock runs a little faster or slower, so every few minutes, frames may still come unevenly for some seconds.
    void WaitForLaterRefresh()
    {
        if (DisplayRate is not (> 0 and var rate)) return;
        Gl.Flush();                           // or the graphics card would begin to draw only after the wait
        ulong now = SDL_GetTicksNS();
        if (now < nextShow) SDL_DelayPrecise(nextShow - now);
        nextShow = Math.Max(now, nextShow) + (ulong)(swapInterval * 1e9 / rate);
    }

    /// Shows a text in a small box of the system, without a window of ours.
    public static void ShowError(string text) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Brondelix", text, null);

    public void Dispose()
    {
        SDL_RemoveEventWatch(&WatchForDragging, GCHandle.ToIntPtr(self));
        self.Free();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
