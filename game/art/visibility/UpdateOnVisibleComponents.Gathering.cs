namespace Tavik.Visual;

// Finds the components to switch off while nobody sees the object: its own and those of its children.
public partial class UpdateOnVisibleComponents
{
    /// If there are no parts of a kind, the list made by the designer stays.
    public void AutoregisterComponents()
    {
        Gather(ref components, IsScript);
        Gather(ref particuleSystems);
        Gather(ref rigidbodies);
        Gather(ref animators);
        if (cullingRadius > 0) Gather(ref renderers);
    }

    void Gather<T>(ref List<T> list, Predicate<T> counts = null) where T : Component
    {
        List<T> found = [.. Object.GetAllBelow<T>().Where(each => !IsComponentHidden(each) && (counts is null || counts(each)))];
        if (found.Count > 0) list = found;
    }

    // Colliders stay on, or other things would pass through the object. Animators have a list of their own.
    bool IsScript(Behaviour each) => each != this && each is not (IExcludes_UpdateOnVisibleComponents or Collider or Animator or PlatformEffector or Camera);

    /// Whether the component is switched along with one of the listed objects.
    public bool IsComponentHidden(Component component)
    {
        if (gameObjects is null) return false;
        for (var at = component.Transform; at != null && at != Transform; at = at.Parent)
            if (gameObjects.Contains(at.Object)) return true;
        return false;
    }
}
