namespace Brondelix.Engine;

/// Values that every shader can read. If a material has its own value of the same name, that one is used.
public static class ShaderGlobals
{
    static readonly ShaderValues values = new();

    internal static ShaderValues All => values;

    public static bool Has(int property) => values.Has(property);
    public static bool Has(string property) => values.Has(Shader.PropertyId(property));

    public static float GetFloat(int property) => values.GetFloat(property);
    public static Vector4 GetVector(int property) => values.GetVector(property);
    public static Color GetColor(int property) => values.GetColor(property);
    public static Texture? GetTexture(int property) => values.GetTexture(property);
    public static float GetFloat(string property) => values.GetFloat(Shader.PropertyId(property));
    public static Vector4 GetVector(string property) => values.GetVector(Shader.PropertyId(property));
    public static Color GetColor(string property) => values.GetColor(Shader.PropertyId(property));
    public static Texture? GetTexture(string property) => values.GetTexture(Shader.PropertyId(property));

    public static void Set(int property, float value) => values.Set(property, value);
    public static void Set(int property, Vector4 value) => values.Set(property, value);
    public static void Set(int property, Color value) => values.Set(property, value);
    public static void Set(int property, Texture? value) => values.Set(property, value);
    public static void Set(string property, float value) => values.Set(Shader.PropertyId(property), value);
    public static void Set(string property, Vector4 value) => values.Set(Shader.PropertyId(property), value);
    public static void Set(string property, Color value) => values.Set(Shader.PropertyId(property), value);
    public static void Set(string property, Texture? value) => values.Set(Shader.PropertyId(property), value);
}
