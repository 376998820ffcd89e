/// Knows the ledges next to a character, by the markers that levels have there.
public class NearCliffCheck : Behaviour
{
    readonly List<Transform> cliffTriggers = new();

    public bool AnyCliff
    {
        get
        {
            RemoveNullCliff();
            return cliffTriggers.Count > 0;
        }
    }

    public bool CliffLeft => HasCliffOn(1);
    public bool CliffRight => HasCliffOn(-1);

    /// `side` is 1 for a ledge on the left, and -1 for one on the right. The x scale of the ledge's marker has the same sign.
    bool HasCliffOn(int side)
    {
        RemoveNullCliff();
        foreach (var marker in cliffTriggers)
            if (marker.LocalScale.X * side > 0) return true;
        return false;
    }

    public void Clear() => cliffTriggers.Clear();

    public void RemoveNullCliff()
    {
        for (int i = cliffTriggers.Count - 1; i >= 0; i--)
            if (cliffTriggers[i] == null || !cliffTriggers[i].Object.ActiveInHierarchy) cliffTriggers.RemoveAt(i);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Tag == GroundTags.CliffCorner) cliffTriggers.AddUniqueList(contact.Other.Transform);
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Tag == GroundTags.CliffCorner) cliffTriggers.Remove(contact.Other.Transform);
    }
}
