/// Checks whether any part of its targets is on screen.
public class OnVisibleSwitchCondition : ReferenceSwitchCondition
{
    /// <summary>
    /// Scratch list, refilled for each scene object that is tested, so that polling every frame
    /// needs no new list.
    /// </summary>
    readonly List<Renderer> renderers = new();

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Renderer), typeof(Reference)];

    public override void OnEnabled()
    {
        SetTest<SceneObject>(IsAnythingSeenOf);
        SetTest<Renderer>(static renderer => renderer.IsInView);
        base.OnEnabled();
    }

    bool IsAnythingSeenOf(SceneObject target)
    {
        renderers.Clear();
        target.GetAllBelow(renderers);
        // Stops at the first renderer in view. An object without renderers counts as not seen.
        return renderers.Exists(static renderer => renderer.IsInView);
    }
}
