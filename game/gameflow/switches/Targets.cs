static class Targets
{
    /// Switches all targets on or off, and skips missing ones.
    public static void Switch(SceneObject[] targets, bool on)
    {
        foreach (var target in targets)
            if (target != null) target.Active = on;
    }
}
