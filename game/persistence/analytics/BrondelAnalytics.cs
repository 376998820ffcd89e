/// Notes how the game is played.
// later: the events and their store.
public static class BrondelAnalytics
{
    public static void OnChangeMap(string currentScene, string nextScene) { }
    public static void OnKeyCollected(string mapName) { }
}
