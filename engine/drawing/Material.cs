namespace Brondelix.Engine;

/// A shader and its values: the look of a surface. Renderers share it until one asks for its own copy.
public sealed class Material : Asset
{
    static readonly int colorId = Shader.PropertyId("_Color"), textureId = Shader.PropertyId("_MainTex");

    /// For sprites and texts without a material.
    public static readonly Material Default = new("Sprite") { Name = "Default" };

    /// Copies pictures unchanged.
    internal static readonly Material Copy = new("Copy") { Name = "Copy" };

    [Stored] string shaderName = "Sprite";
    [Stored] readonly ShaderValues values = new();
    [NotStored] Shader? shader;

    public Material() { }

    public Material(Shader shader) => Shader = shader;

    public Material(string shader) => shaderName = shader;

    /// Makes a separate copy of another material.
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

    /// "_Color": multiplies everything that is drawn with this material.
    public Color Color
    {
        get => values.Has(colorId) ? values.GetColor(colorId) : Color.White;
        set => values.Set(colorId, value);
    }

    /// The shader's main texture, "_MainTex". Sprites and texts use their own texture instead.
    public Texture? Texture { get => values.GetTexture(textureId); set => values.Set(textureId, value); }

    /// Whether the shader reads this property, or a value has been set for it.
    public bool Has(int property) => values.Has(property) || Shader.Has(property);
    public bool Has(string property) => Has(Shader.PropertyId(property));

    public override void OnLoaded() => Painter.Current.Prepare(this);

    public float GetFloat(int property) => values.GetFloat(property);
    public Vector4 GetVector(int property) => values.GetVector(property);
    public Color GetColor(int property) => values.GetColor(property);
    public Texture? GetTexture(int property) => values.GetTexture(property);
    public float GetFloat(string property) => values.GetFloat(Shader.PropertyId(property));
    public Vector4 GetVector(string property) => values.GetVector(Shader.PropertyId(property));
    public Color GetColor(string property) => values.GetColor(Shader.PropertyId(property));
    public Texture? GetTexture(string property) => values.GetTexture(Shader.PropertyId(property));

    public void Set(int property, float value) => values.Set(property, value);
    public void Set(int property, Vector4 value) => values.Set(property, value);
    public void Set(int property, Color value) => values.Set(property, value);
    public void Set(int property, Texture? value) => values.Set(property, value);
    public void Set(string property, float value) => values.Set(Shader.PropertyId(property), value);
    public void Set(string property, Vector4 value) => values.Set(Shader.PropertyId(property), value);
    public void Set(string property, Color value) => values.Set(Shader.PropertyId(property), value);
    public void Set(string property, Texture? value) => values.Set(Shader.PropertyId(property), value);
}
