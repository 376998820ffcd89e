/// The descriptions of all levels, by scene name.
public class GlobalLevelDescriptor : Asset
{
    public List<DescriptorLinker> levels = new();

    /// Returns the first level of that name; null if there is none.
    public DescriptorLinker Find(string scene) => levels.Find(level => level.name == scene);

    /// Replaces the first entry of the same name.
    public void ReplaceDescriptor(DescriptorLinker toReplace)
    {
        int index = levels.FindIndex(level => level.name == toReplace.name);
        if (index >= 0) levels[index] = toReplace;
    }
}

/// A scene's name and what describes it.
public class DescriptorLinker
{
    public string name;
    public LevelDescriptor descriptor;

    public DescriptorLinker() { }
    public DescriptorLinker(string name) => this.name = name;
    public DescriptorLinker(string name, LevelDescriptor descriptor) => (this.name, this.descriptor) = (name, descriptor);
}
