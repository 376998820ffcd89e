using SDL;
using static SDL.SDL3;

namespace Brondelix.Desktop;

/// Passes on what players do with keyboard, mouse, fingers and pads.
sealed unsafe class Devices : IDisposable
{
    readonly Dictionary<SDL_JoystickID, SdlPad> pads = new();

    public Devices()
    {
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);     // or each tap of a finger would also be a mouse click, and the hero would hit
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD)) Log.Warning("Pads can't be used: {0}", SDL_GetError());
        Input.Keyboard.LabelOf = LabelOf;
        Input.Mouse.CursorVisibilityChanged += ShowCursor;
    }

    // Russian, Greek or Arabic keyboards print Latin letters beside their own. Keys are named by the Latin ones, because our fonts lack many of the others.
    // If our fonts can't write a key's name either way, the key is named as on an English keyboard.
    static string LabelOf(KeyCode key)
    {
        if (key == KeyCode.Enter) return "Enter";            // as keyboards print it; the system says "Return"
        if (NameOf(key, prefersLatin: true) is { Length: > 0 } latin && Font.Standard.CanWrite(latin)) return latin;
        if (NameOf(key, prefersLatin: false) is { Length: > 0 } own && Font.Standard.CanWrite(own)) return own;
        return SDL_GetScancodeName((SDL_Scancode)key) ?? "";
    }

    static string NameOf(KeyCode key, bool prefersLatin) => SDL_GetKeyName(SDL_GetKeyFromScancode((SDL_Scancode)key, SDL_Keymod.SDL_KMOD_NONE, prefersLatin)) ?? "";

    public void HandleEvent(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                var key = (int)happened.key.scancode;
                if (!happened.key.repeat && key < Input.Keyboard.ElementCount) Input.Keyboard.Set(key, happened.key.down ? 1 : 0);
                break;

            case SDL_EventType.SDL_EVENT_KEYMAP_CHANGED: Input.Keyboard.ForgetNames(); break;

            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                float density = SDL_GetWindowPixelDensity(SDL_GetWindowFromID(happened.motion.windowID));
                Input.Mouse.Position = new(happened.motion.x * density, Screen.Height - happened.motion.y * density);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                int button = MouseElementOf(happened.button.button);
                if (button < Input.Mouse.ElementCount) Input.Mouse.Set(button, happened.button.down ? 1 : 0);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Mouse.TurnWheel(happened.wheel.y);
                break;

            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                var at = new Vector2(happened.tfinger.x * Screen.Width, (1 - happened.tfinger.y) * Screen.Height);
                bool touches = happened.Type is SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION;
                Input.SetFinger((long)happened.tfinger.fingerID, at, touches, happened.Type == SDL_EventType.SDL_EVENT_FINGER_CANCELED);
                break;

            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED: Add(happened.gdevice.which); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED: Remove(happened.gdevice.which); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                if (pads.TryGetValue(happened.gaxis.which, out var moved)) moved.Move(happened.gaxis.Axis, happened.gaxis.value);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                if (pads.TryGetValue(happened.gbutton.which, out var pressed)) pressed.SetButton(happened.gbutton.Button, happened.gbutton.down);
                break;

            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: StickyKeys.SuspendShortcut(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                StickyKeys.RestoreShortcut();
                Input.Keyboard.ReleaseAll();
                Input.Mouse.ReleaseAll();
                break;
        }
    }

    void Add(SDL_JoystickID id)
    {
        if (pads.ContainsKey(id)) return;
        var hardware = SDL_OpenGamepad(id);
        if (hardware == null)
        {
            Log.Warning("A pad can't be used: {0}", SDL_GetError());
            return;
        }
        Input.Plug(pads[id] = new SdlPad(hardware));
    }

    void Remove(SDL_JoystickID id)
    {
        if (!pads.Remove(id, out var pad)) return;
        Input.Unplug(pad);
        pad.Close();
    }

    // SDL counts left, middle, right; further buttons follow in order.
    static int MouseElementOf(byte button) => button switch
    {
        1 => (int)MouseElement.LeftButton,
        2 => (int)MouseElement.MiddleButton,
        3 => (int)MouseElement.RightButton,
        _ => button + 2,
    };

    static void ShowCursor(bool visible)
    {
        if (visible) SDL_ShowCursor();
        else SDL_HideCursor();
    }

    public void Dispose()
    {
        StickyKeys.RestoreShortcut();
        Input.Mouse.CursorVisibilityChanged -= ShowCursor;
        foreach (var id in pads.Keys.ToArray()) Remove(id);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);
    }
}
