namespace Brondelix.Engine;

/// A shader with its values: what a surface looks like. Shared by renderers until one asks for its own copy.
public sealed class Material : Asset
{
    static readonly int colorId = Shader.Property("_Color"), textureId = Shader.Property("_MainTex");

    /// What sprites and texts are painted with when they have no material.
    public static readonly Material Default = new("Sprite") { Name = "Default" };

    /// Passes pictures on as they are.
    internal static readonly Material Copy = new("Copy") { Name = "Copy" };

    [Stored] string shaderName = "Sprite";
    [Stored] readonly ShaderValues values = new();
    [Runtime] Shader? shader;

    public Material() { }

    public Material(Shader shader) => Shader = shader;

    public Material(string shader) => shaderName = shader;

    /// A copy of its own.
    public Material(Material other)
    {
        Name = other.Name;
        (shaderName, shader) = (other.shaderName, other.shader);
        values.CopyFrom(other.values);
    }

    public Shader Shader
    {
        get
        {
            if (shader == null) shader = Shader.Find(shaderName);
            if (shader != null) return shader;
            Log.Error("{0}: there is no shader \"{1}\"", Name, shaderName);
            return shader = Shader.Find("Sprite")!;
        }
        set => (shader, shaderName) = (value, value.Name);
    }

    internal ShaderValues Values => values;

    /// "_Color": multiplies everything that is drawn with it.
    public Color Color
    {
        get => values.Has(colorId) ? values.GetColor(colorId) : Color.White;
        set => values.Set(colorId, value);
    }

    /// "_MainTex". Sprites and texts bring their own.
    public Texture? Texture { get => values.GetTexture(textureId); set => values.Set(textureId, value); }

    /// Whether the shader reads the property or a value was set for it.
    public bool Has(int property) => values.Has(property) || Shader.Has(property);
    public bool Has(string property) => Has(Shader.Property(property));

    public float GetFloat(int property) => values.GetFloat(property);
    public Vector4 GetVector(int property) => values.GetVector(property);
    public Color GetColor(int property) => values.GetColor(property);
    public Texture? GetTexture(int property) => values.GetTexture(property);
    public float GetFloat(string property) => values.GetFloat(Shader.Property(property));
    public Vector4 GetVector(string property) => values.GetVector(Shader.Property(property));
    public Color GetColor(string property) => values.GetColor(Shader.Property(property));
    public Texture? GetTexture(string property) => values.GetTexture(Shader.Property(property));

    public void Set(int property, float value) => values.Set(property, value);
    public void Set(int property, Vector4 value) => values.Set(property, value);
    public void Set(int property, Color value) => values.Set(property, value);
    public void Set(int property, Texture? value) => values.Set(property, value);
    public void Set(string property, float value) => values.Set(Shader.Property(property), value);
    public void Set(string property, Vector4 value) => values.Set(Shader.Property(property), value);
    public void Set(string property, Color value) => values.Set(Shader.Property(property), value);
    public void Set(string property, Texture? value) => values.Set(Shader.Property(property), value);
}
