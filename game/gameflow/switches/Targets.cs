static class Targets
{
    /// Entries may be missing.
    public static void Switch(SceneObject[] targets, bool on)
    {
        foreach (var target in targets)
            if (target != null) target.Active = on;
    }
}
