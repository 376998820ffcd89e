/// Shows effects by their name.
// later: showing them.
public static class FxSpawner
{
    public static void ClearFX() { }
}
