using System.Text.RegularExpressions;

namespace Brondelix.Engine;

/// Paints a surface. Its code is the pixel shader `shaders/NAME.glsl` of any project, in GLSL 330.
/// Without a window, only the names of its properties matter.
public sealed partial class Shader : Asset
{
    [KeepOnReset] static readonly Dictionary<string, int> propertyIds = new() { [""] = 0 };
    [KeepOnReset] static readonly List<string> propertyNames = new() { "" };
    [KeepOnReset] static readonly Dictionary<string, Shader?> found = new();

    readonly HashSet<int> properties = new();

    Shader(string name, string text)
    {
        Name = name;
        Text = text;
        foreach (Match uniforms in UniformsPattern().Matches(text))
            foreach (Match property in PropertyNamePattern().Matches(uniforms.Value)) properties.Add(PropertyId(property.Value));
    }

    internal string Text { get; }

    [GeneratedRegex(@"^\s*uniform\s[^;]+;", RegexOptions.Multiline)]
    private static partial Regex UniformsPattern();

    [GeneratedRegex(@"\b_\w+")]
    private static partial Regex PropertyNamePattern();

    /// Finds a shader by name; null if there is none.
    public static Shader? Find(string name)
    {
        if (!found.TryGetValue(name, out var shader)) found[name] = shader = Load(name);
        return shader;
    }

    static Shader? Load(string name)
    {
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (assembly.IsDynamic || assembly.GetManifestResourceStream($"shaders/{name}") is not { } stream) continue;
            using var reader = new StreamReader(stream);
            return new Shader(name, reader.ReadToEnd());
        }
        return null;
    }

    /// Whether the shader reads this property.
    public bool Has(int property) => properties.Contains(property);

    /// The number that stands for a property's name, for quick reading and writing. Only the empty name has 0.
    public static int PropertyId(string name)
    {
        lock (propertyIds)
        {
            if (propertyIds.TryGetValue(name, out int id)) return id;
            propertyNames.Add(name);
            return propertyIds[name] = propertyNames.Count - 1;
        }
    }

    public static string NameOf(int property)
    {
        lock (propertyIds) return propertyNames[property];
    }
}
