/// Lists all baked animators of a template except its first one, so that loading and unloading reach them too.
public interface ICustomAnimatorReferences
{
    List<CustomAnimator> AdditionnalCustomAnimatorRefs { get; }
}
