using System.Runtime.InteropServices;

namespace Brondelix.Desktop;

/// After five presses of Shift in a row, Windows asks whether to turn on its "Sticky Keys". That box takes the keyboard from the game, where Shift is the dash.
/// So this shortcut is off while the game has the keyboard. Windows forgets the change when the player logs off.
static unsafe class StickyKeys
{
    const uint GetAction = 0x3A, SetAction = 0x3B;      // SPI_GETSTICKYKEYS, SPI_SETSTICKYKEYS
    const uint AreOn = 1, ShortcutIsOn = 4;             // SKF_STICKYKEYSON, SKF_HOTKEYACTIVE

    // Windows keeps this name until the player logs off, even if the game crashes or is killed.
    // While the name is there, the shortcut is off because of the game. The next game then turns it on again.
    const string Reminder = "Brondelix has turned off the shortcut for Sticky Keys";

    struct Settings
    {
        public uint Size, Flags;
    }

    static StickyKeys() => AppDomain.CurrentDomain.UnhandledException += static (_, _) => RestoreShortcut();     // such an error ends the game without disposing anything

    /// Turns the shortcut off while the game has the keyboard. Leaves it alone if the player uses sticky keys, because it also turns them off.
    public static void SuspendShortcut()
    {
        if (!OperatingSystem.IsWindows() || !Read(out var settings) || (settings.Flags & (AreOn | ShortcutIsOn)) != ShortcutIsOn) return;
        if (FindName(Reminder) != 0 || AddName(Reminder) != 0) Write(settings.Flags & ~ShortcutIsOn);
    }

    /// Turns the shortcut on again if this game, or an earlier one that crashed, has turned it off.
    public static void RestoreShortcut()
    {
        if (!OperatingSystem.IsWindows() || FindName(Reminder) is var name && name == 0 || !Read(out var settings)) return;
        Write(settings.Flags | ShortcutIsOn);
        DeleteName(name);
    }

    static bool Read(out Settings settings)
    {
        settings = new() { Size = (uint)sizeof(Settings) };
        return Ask(GetAction, settings.Size, ref settings, 0);
    }

    static void Write(uint flags)
    {
        var settings = new Settings { Size = (uint)sizeof(Settings), Flags = flags };
        Ask(SetAction, settings.Size, ref settings, 0); // 0: the player's saved settings stay as they are
    }

    [DllImport("user32", EntryPoint = "SystemParametersInfoW")]
    static extern bool Ask(uint action, uint size, ref Settings settings, uint change);

    [DllImport("kernel32", EntryPoint = "GlobalFindAtomW", CharSet = CharSet.Unicode)]
    static extern ushort FindName(string name);

    [DllImport("kernel32", EntryPoint = "GlobalAddAtomW", CharSet = CharSet.Unicode)]
    static extern ushort AddName(string name);

    [DllImport("kernel32", EntryPoint = "GlobalDeleteAtom")]
    static extern ushort DeleteName(ushort name);
}
