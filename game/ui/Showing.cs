/// Menus switch their parts on and off, and any of those may have been left out.
public static class Showing
{
    public static void SetActive(this SceneObject target, bool active)
    {
        if (target != null) target.Active = active;
    }

    public static void SetActive(this SceneObject[] targets, bool active)
    {
        foreach (var target in targets) target.SetActive(active);
    }

    /// The first that is there and switched on, itself.
    public static SceneObject FirstActive(this SceneObject[] candidates) => Array.Find(candidates, static each => each != null && each.Active);
}
