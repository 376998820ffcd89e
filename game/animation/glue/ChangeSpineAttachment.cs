/// Changes what a live skeleton wears, as soon as it appears.
public class ChangeSpineAttachment : Behaviour
{
    public SpineChangingAttachment[] spineChangingAttachment = [];

    public override void OnWake() => ApplyChanges();

    public void ApplyChanges()
    {
        foreach (var change in spineChangingAttachment)
        {
            if (change.skeletonRenderer == null) change.skeletonRenderer = Get<SkeletonRenderer>();
            change.SetNewAttachment();
        }
    }
}
