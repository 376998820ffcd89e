/// Notes the largest size that each pool has reached, while developers want to know.
public static class buildTools
{
    public static Dictionary<string, int> maxPoolRefs;

    public static void ChangePoolMaxSize(string objectName, int nb)
    {
        if (maxPoolRefs is null) return;
        maxPoolRefs[objectName] = int.Max(nb, maxPoolRefs.GetValueOrDefault(objectName));
    }
}
