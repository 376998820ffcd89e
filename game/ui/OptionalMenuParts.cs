/// Switches parts of menus on and off. Any part may be missing.
public static class OptionalMenuParts
{
    public static void SetActive(this SceneObject target, bool active)
    {
        if (target != null) target.Active = active;
    }

    public static void SetActive(this SceneObject[] targets, bool active)
    {
        foreach (var target in targets) target.SetActive(active);
    }

    /// The first one that is switched on itself, even if something above it is off.
    public static SceneObject FirstActive(this SceneObject[] candidates) => Array.Find(candidates, static each => each != null && each.Active);
}
