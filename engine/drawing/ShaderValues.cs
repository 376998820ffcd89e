namespace Brondelix.Engine;

/// Numbers, colours, vectors and textures that shaders read, by name or by id (see `Shader.PropertyId`).
public sealed class ShaderValues
{
    [Stored] string[] names = [];       // names are stored, because the ids differ from run to run
    [Stored] Vector4[] numbers = [];
    [Stored] Texture?[] textures = [];
    [NotStored] int[]? ids;

    /// Rises with every change.
    public int Version { get; private set; }

    internal ReadOnlySpan<int> Ids => ids ??= Array.ConvertAll(names, Shader.PropertyId);

    public bool Has(int id) => Ids.IndexOf(id) >= 0;

    public Vector4 GetVector(int id) => Ids.IndexOf(id) is >= 0 and var at ? numbers[at] : default;
    public float GetFloat(int id) => GetVector(id).X;
    public Color GetColor(int id) => GetVector(id);
    public Texture? GetTexture(int id) => Ids.IndexOf(id) is >= 0 and var at && textures[at] != null ? textures[at] : null;

    public void Set(int id, Vector4 value)
    {
        int at = GetOrAddIndex(id);
        if (numbers[at] == value) return;
        numbers[at] = value;
        Version++;
    }

    public void Set(int id, float value) => Set(id, new Vector4(value, 0, 0, 0));
    public void Set(int id, Color value) => Set(id, (Vector4)value);

    public void Set(int id, Texture? value)
    {
        int at = GetOrAddIndex(id);
        if (ReferenceEquals(textures[at], value)) return;
        textures[at] = value;
        Version++;
    }

    int GetOrAddIndex(int id)
    {
        int at = Ids.IndexOf(id);
        if (at >= 0) return at;
        at = names.Length;
        names = [.. names, Shader.NameOf(id)];
        ids = [.. ids!, id];
        Array.Resize(ref numbers, at + 1);
        Array.Resize(ref textures, at + 1);
        Version++;
        return at;
    }

    internal void CopyFrom(ShaderValues other)
    {
        (names, numbers, textures, ids) = ([.. other.names], [.. other.numbers], [.. other.textures], null);
        Version++;
    }
}
