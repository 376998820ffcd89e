/// What players chose on this machine.
// later: who has the keyboard.
public static class GameOption
{
    public static void LoadAllOptions() { }
}
