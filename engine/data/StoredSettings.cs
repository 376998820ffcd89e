namespace Brondelix.Engine;

/// Small values that outlive the game: whole numbers and texts by key. Written out on request and at the end.
public static class StoredSettings
{
    public static int GetNumber(string key, int otherwise = 0) => throw new NotImplementedException();
    public static string GetText(string key, string otherwise = "") => throw new NotImplementedException();
    public static void Set(string key, int value) => throw new NotImplementedException();
    public static void Set(string key, string value) => throw new NotImplementedException();
    public static bool Has(string key) => throw new NotImplementedException();
    public static void Remove(string key) => throw new NotImplementedException();
    public static void Clear() => throw new NotImplementedException();
    public static void Save() => throw new NotImplementedException();
}
