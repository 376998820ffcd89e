namespace Brondelix.Engine;

/// A set of drawings for the slots of a skeleton.
public class Skin
{
    public string name = "";
    public List<Attachment> attachments = new();
}
