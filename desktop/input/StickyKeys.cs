using System.Runtime.InteropServices;

namespace Brondelix.Desktop;

/// After five presses of Shift in a row, Windows asks whether to turn on its "Sticky Keys". That box takes the keyboard from the game, where Shift is the dash.
static unsafe class StickyKeys
{
    const uint GetAction = 0x3A, SetAction = 0x3B;      // SPI_GETSTICKYKEYS, SPI_SETSTICKYKEYS
    const uint AreOn = 1, ShortcutIsOn = 4;             // SKF_STICKYKEYSON, SKF_HOTKEYACTIVE

    struct Settings
    {
        public uint Size, Flags;
    }

    static Settings? playersOwn;                        // while the shortcut is off: what it was before

    /// Turns the shortcut off while the game has the keyboard. Leaves it alone if the player uses sticky keys, because it also turns them off.
    public static void SuspendShortcut()
    {
        if (!OperatingSystem.IsWindows() || playersOwn is not null) return;
        var settings = new Settings { Size = (uint)sizeof(Settings) };
        if (!Ask(GetAction, settings.Size, &settings, 0) || (settings.Flags & (AreOn | ShortcutIsOn)) != ShortcutIsOn) return;
        playersOwn = settings;
        settings.Flags &= ~ShortcutIsOn;
        Ask(SetAction, settings.Size, &settings, 0);    // 0: only until the player logs off, should the game crash
    }

    public static void RestoreShortcut()
    {
        if (playersOwn is not { } settings) return;
        Ask(SetAction, settings.Size, &settings, 0);
        playersOwn = null;
    }

    [DllImport("user32", EntryPoint = "SystemParametersInfoW")]
    static extern bool Ask(uint action, uint size, Settings* settings, uint change);
}
