/// Lists further baked animators that are loaded and unloaded together with a template's first one, such as those of a hero's forms.
public interface ICustomAnimatorReferences
{
    List<CustomAnimator> AdditionnalCustomAnimatorRefs { get; }
}
