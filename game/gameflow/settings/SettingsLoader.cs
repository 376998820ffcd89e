/// Reads the "Settings" text at the start of the game.
public static partial class SettingsLoader
{
    public static void LoadAndApply() => throw new NotImplementedException();
}
