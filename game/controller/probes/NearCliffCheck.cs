/// Knows the ledges near a character.
public class NearCliffCheck : Behaviour
{
    public List<Transform> cliffTriggers = new();

    public bool AnyCliff => throw new NotImplementedException();
    public bool CliffLeft => throw new NotImplementedException();
    public bool CliffRight => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public void RemoveNullCliff() => throw new NotImplementedException();
}
