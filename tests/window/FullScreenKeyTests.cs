using Brondelix.Desktop;
using SDL;
using static SDL.SDL3;

/// A key that switches full screen does nothing else: otherwise Alt+Enter would also choose in a menu.
public class FullScreenKeyTests : GameTest
{
    [WindowTheory]
    [InlineData(SDL_Keycode.SDLK_F11, SDL_Keymod.SDL_KMOD_NONE, true)]
    [InlineData(SDL_Keycode.SDLK_RETURN, SDL_Keymod.SDL_KMOD_LALT, true)]
    [InlineData(SDL_Keycode.SDLK_RETURN, SDL_Keymod.SDL_KMOD_NONE, false)]
    public unsafe void Only_the_window_hears_the_key_for_full_screen(SDL_Keycode key, SDL_Keymod with, bool switches)
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        using var window = new Window(64, 64);
        window.PollEvents();
        bool wasFull = Screen.IsFullScreen, wasPassedOn = false;
        window.EventReceived += (in SDL_Event happened) => wasPassedOn |= happened.Type == SDL_EventType.SDL_EVENT_KEY_DOWN;
        var pressed = new SDL_Event { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = key, mod = with, down = true } };
        SDL_PushEvent(&pressed);
        window.PollEvents();
        Assert.Equal((switches, !switches), (Screen.IsFullScreen != wasFull, wasPassedOn));
    }
}
