// Finds where the important bones are in the frame that is shown.
public partial class CustomAnimator
{
    /// Returns all zeros, and logs an error, for an unknown bone.
    public CustomBoneFloat GetBoneData(string name)
    {
        if (currentFrameData == null || string.IsNullOrEmpty(name)) return default;
        try { return currentFrameData.bones[AllAnimators.allAnimators[skelDataCode].boneNamesIndex[name]]; }
        catch (Exception error)
        {
            TavikDebug.LogAnimDataError("Current frame does not contain info on bone : " + name + " On object :" + Transform.Root.Name + "  error :" + error.Message + error.StackTrace);
            return default;
        }
    }

    /// Returns false, without logging anything, for an unknown bone.
    public bool TryGetBoneData(string name, out CustomBoneFloat data)
    {
        data = default;
        if (currentFrameData == null || string.IsNullOrEmpty(name)) return false;
        if (!AllAnimators.allAnimators.TryGetValue(skelDataCode, out var skeleton) || !skeleton.boneNamesIndex.TryGetValue(name, out int index)) return false;
        data = currentFrameData.bones[index];
        return true;
    }

    public bool ContainsBoneData(string name)
    {
        if (TryGetBoneData(name, out _)) return true;
        TavikDebug.LogAnimDataWarning("Current frame does not contain info on bone : " + name + " On object :" + Transform.Root.Name);
        return false;
    }
}
