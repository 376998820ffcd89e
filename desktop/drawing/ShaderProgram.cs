using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// One compiled shader. It remembers the values it was last given, so that only changes go to the driver.
sealed unsafe class ShaderProgram
{
    struct Uniform
    {
        public int Property, Location, Unit;        // unit: where the texture is bound, -1 for numbers
        public UniformType Type;
        public Vector4 Default, Last;
    }

    enum Blend { Normal, Add, Multiply, Screen, Lighten, None }

    readonly GL gl;
    readonly uint id;
    readonly Uniform[] values;
    readonly Blend blend;
    readonly int projection, own, tint, eye;
    Material? lastMaterial;
    int lastVersion, lastGlobalsVersion;
    Texture? lastTexture;

    static readonly int mainTextureId = Shader.PropertyId("_MainTex");

    public ShaderProgram(GL gl, uint id, string text)
    {
        (this.gl, this.id) = (gl, id);
        blend = Blend.Normal;
        foreach (var kind in Enum.GetValues<Blend>())
            if (text.Contains($"// blend: {kind}", StringComparison.OrdinalIgnoreCase)) blend = kind;
        (projection, own, tint, eye) = (Locate("projection"), Locate("own"), Locate("tint"), Locate("eye"));
        values = FindUniforms();
    }

    /// Lets go of what was drawn last. Otherwise, its texture would stay in memory, even in other levels.
    public void ForgetLast() => (lastMaterial, lastTexture) = (null, null);

    int Locate(string name) => gl.GetUniformLocation(id, name);

    Uniform[] FindUniforms()
    {
        var found = new List<Uniform>();
        int units = 0;
        gl.UseProgram(id);
        gl.GetProgram(id, ProgramPropertyARB.ActiveUniforms, out int count);
        for (uint i = 0; i < count; i++)
        {
            var name = gl.GetActiveUniform(id, i, out _, out UniformType type);
            if (name is "projection" or "own" or "tint" or "eye") continue;
            var value = new Uniform { Property = Shader.PropertyId(name), Location = Locate(name), Type = type, Unit = -1 };
            if (type == UniformType.Sampler2D)
            {
                value.Unit = units++;
                gl.Uniform1(value.Location, value.Unit);
            }
            else
            {
                Vector4 unset = default;
                gl.GetUniform(id, value.Location, (float*)&unset);
                value.Default = value.Last = unset;
            }
            found.Add(value);
        }
        return found.ToArray();
    }

    /// Makes the graphics card paint with this shader and material from now on.
    public void Use(Material material, Texture? texture, Textures textures)
    {
        gl.UseProgram(id);
        SetBlend();
        var globals = ShaderGlobals.All;
        if (ReferenceEquals(material, lastMaterial) && material.Values.Version == lastVersion && globals.Version == lastGlobalsVersion)
        {
            if (!ReferenceEquals(texture, lastTexture) || !textures.AreBoundFor(this)) BindTextures(material, texture, textures);
            lastTexture = texture;
            return;
        }
        (lastMaterial, lastVersion, lastGlobalsVersion, lastTexture) = (material, material.Values.Version, globals.Version, texture);
        for (int i = 0; i < values.Length; i++)
        {
            ref var value = ref values[i];
            if (value.Unit >= 0) continue;
            var wanted = material.Values.Has(value.Property) ? material.Values.GetVector(value.Property)
                : globals.Has(value.Property) ? globals.GetVector(value.Property) : value.Default;
            if (wanted == value.Last) continue;
            value.Last = wanted;
            switch (value.Type)
            {
                case UniformType.Float: gl.Uniform1(value.Location, wanted.X); break;
                case UniformType.FloatVec2: gl.Uniform2(value.Location, wanted.X, wanted.Y); break;
                case UniformType.FloatVec3: gl.Uniform3(value.Location, wanted.X, wanted.Y, wanted.Z); break;
                case UniformType.FloatVec4: gl.Uniform4(value.Location, wanted.X, wanted.Y, wanted.Z, wanted.W); break;
                case UniformType.Int or UniformType.Bool: gl.Uniform1(value.Location, (int)wanted.X); break;
            }
        }
        BindTextures(material, texture, textures);
    }

    void BindTextures(Material material, Texture? texture, Textures textures)
    {
        textures.BoundProgram = this;
        foreach (ref var value in values.AsSpan())
        {
            if (value.Unit < 0) continue;
            var wanted = value.Property == mainTextureId && texture != null ? texture : material.GetTexture(value.Property);
            textures.Bind(value.Unit, wanted != null ? wanted : ShaderGlobals.GetTexture(value.Property));
        }
    }

    void SetBlend()
    {
        if (blend == Blend.None)
        {
            gl.Disable(EnableCap.Blend);
            return;
        }
        gl.Enable(EnableCap.Blend);
        gl.BlendEquation(blend == Blend.Lighten ? BlendEquationModeEXT.Max : BlendEquationModeEXT.FuncAdd);
        switch (blend)
        {
            case Blend.Add: gl.BlendFunc(BlendingFactor.One, BlendingFactor.One); break;
            case Blend.Multiply: gl.BlendFunc(BlendingFactor.DstColor, BlendingFactor.OneMinusSrcAlpha); break;
            case Blend.Screen: gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcColor); break;
            default: gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha); break;
        }
    }

    public void SetView(in Matrix4x4 camera, Vector3 eyePlace)
    {
        fixed (Matrix4x4* matrix = &camera) gl.UniformMatrix4(projection, 1, false, (float*)matrix);
        if (eye >= 0) gl.Uniform3(eye, eyePlace.X, eyePlace.Y, eyePlace.Z);
    }

    public void SetPlaceAndTint(in Matrix4x4 place, Vector4 color)
    {
        fixed (Matrix4x4* matrix = &place) gl.UniformMatrix4(own, 1, false, (float*)matrix);
        gl.Uniform4(tint, color.X, color.Y, color.Z, color.W);
    }
}
