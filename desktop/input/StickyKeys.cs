using System.Runtime.InteropServices;

namespace Brondelix.Desktop;

/// After five presses of Shift in a row, Windows asks whether to turn on its "Sticky Keys". That box takes the keyboard from the game, where Shift is the dash.
/// So this shortcut is off while the game has the keyboard. Windows forgets the change when the player logs off.
static unsafe class StickyKeys
{
    const uint GetAction = 0x3A, SetAction = 0x3B;      // SPI_GETSTICKYKEYS, SPI_SETSTICKYKEYS
    const uint AreOn = 1, ShortcutIsOn = 4;             // SKF_STICKYKEYSON, SKF_HOTKEYACTIVE

    // A global atom: a text that Windows keeps until the player logs off, even if the game crashes or is killed.
    // As long as it exists, the shortcut is off because of the game, and has to be turned on again. After a crash, the next game does that.
    const string Reminder = "Brondelix has turned off the shortcut for Sticky Keys";

    struct Settings
    {
        public uint Size, Flags;
    }

    static StickyKeys() => AppDomain.CurrentDomain.UnhandledException += static (_, _) => RestoreShortcut();     // such an error ends the game without disposing anything

    /// Turns the shortcut off while the game has the keyboard. Leaves it alone if sticky keys are on, because the player needs it to turn them off.
    public static void SuspendShortcut()
    {
        if (!OperatingSystem.IsWindows() || !Read(out var settings) || (settings.Flags & (AreOn | ShortcutIsOn)) != ShortcutIsOn) return;
        if (FindAtom(Reminder) != 0 || AddAtom(Reminder) != 0) Write(settings.Flags & ~ShortcutIsOn);
    }

    /// Turns the shortcut on again if this game, or an earlier one that crashed, has turned it off.
    public static void RestoreShortcut()
    {
        if (!OperatingSystem.IsWindows() || FindAtom(Reminder) is var atom && atom == 0 || !Read(out var settings)) return;
        Write(settings.Flags | ShortcutIsOn);
        DeleteAtom(atom);
    }

    static bool Read(out Settings settings)
    {
        settings = new() { Size = (uint)sizeof(Settings) };
        return SystemParametersInfo(GetAction, settings.Size, ref settings, 0);
    }

    static void Write(uint flags)
    {
        var settings = new Settings { Size = (uint)sizeof(Settings), Flags = flags };
        SystemParametersInfo(SetAction, settings.Size, ref settings, 0);    // 0: the player's saved settings stay as they are
    }

    [DllImport("user32", EntryPoint = "SystemParametersInfoW")]
    static extern bool SystemParametersInfo(uint action, uint size, ref Settings settings, uint saving);

    [DllImport("kernel32", EntryPoint = "GlobalFindAtomW", CharSet = CharSet.Unicode)]
    static extern ushort FindAtom(string text);

    [DllImport("kernel32", EntryPoint = "GlobalAddAtomW", CharSet = CharSet.Unicode)]
    static extern ushort AddAtom(string text);

    [DllImport("kernel32", EntryPoint = "GlobalDeleteAtom")]
    static extern ushort DeleteAtom(ushort atom);
}
