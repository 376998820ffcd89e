/// Lists all baked animators of a template except its first one.
public class CustomAnimatorReference : Behaviour, ICustomAnimatorReferences
{
    public List<CustomAnimator> references = new();

    public List<CustomAnimator> AdditionnalCustomAnimatorRefs => references;
}
