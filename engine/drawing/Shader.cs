namespace Brondelix.Engine;

/// How a surface is painted, by the name of its file. The text is GLSL 330; without a window only its properties count.
public sealed class Shader : Asset
{
    [Lasting] static readonly Dictionary<string, int> ids = new() { [""] = 0 };
    [Lasting] static readonly List<string> names = new() { "" };

    internal Shader(string name, string text)
    {
        Name = name;
        Text = text;
    }

    internal string Text { get; }

    /// The shader of that name; null when there is none.
    public static Shader? Find(string name) => throw new NotImplementedException();

    /// Whether the shader reads a value of that name.
    public bool Has(int property) => throw new NotImplementedException();

    /// The number under which a property can be written and read quickly. The empty name has 0, no other has.
    public static int Property(string name)
    {
        lock (ids)
        {
            if (ids.TryGetValue(name, out int id)) return id;
            names.Add(name);
            return ids[name] = names.Count - 1;
        }
    }

    public static string NameOf(int property)
    {
        lock (ids) return names[property];
    }
}
