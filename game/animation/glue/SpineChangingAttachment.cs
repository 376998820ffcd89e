/// Puts another picture into one slot of a live skeleton, or takes its picture away.
public class SpineChangingAttachment
{
    public SkeletonRenderer skeletonRenderer;
    public string slotToChange = "", attachmentToApply = "";

    Routine permanentRemoveRun;

    public void SetNewAttachment() => Show(attachmentToApply);
    public void RemoveAttachment(Component caller) => Show("");

    /// Keeps the slot empty, even if clips put a picture back there.
    public void PermanentRemoveAttachment(Component caller)
    {
        if (caller == null) return;
        permanentRemoveRun.Stop();
        permanentRemoveRun = caller.Run(KeepRemoved());
    }

    public void RevertPermanentRemove(Component caller)
    {
        if (caller != null) permanentRemoveRun.Stop();
    }

    IEnumerator<Wait> KeepRemoved()
    {
        while (!string.IsNullOrEmpty(slotToChange))
        {
            Show("");
            yield return Wait.NextFrame;
        }
    }

    void Show(string attachment)
    {
        if (skeletonRenderer != null && skeletonRenderer.Pose?.FindSlot(slotToChange) is { } slot) slot.AttachmentName = attachment;
    }
}
