// later: the icon that shows while the game saves.
public partial class PlayerUI
{
    public static void StartSavingUI() { }
    public static void EndSavingUI() { }
}
