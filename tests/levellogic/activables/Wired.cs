using Brondelix.Content;

static class Wired
{
    /// An activable that is set up before it is enabled, as in a loaded level.
    public static T To<T>(EngineObject target, Action<T> set = null) where T : ReferenceActivable, new()
    {
        var activable = new SceneObject(typeof(T).Name).Off().Add<T>(a => a.references = [target]).Tuned(set);
        activable.Object.Active = true;
        return activable;
    }
}
