/// A level that players can begin with.
public struct LevelButton(string display, string level)
{
    public string displayName = display, levelToLoad = level;
    public bool useTerm;                    // the name is a term to translate
}
