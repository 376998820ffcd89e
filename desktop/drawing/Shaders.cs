using System.Text.RegularExpressions;
using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// All compiled shaders. After materials have been read, their shaders are compiled one in each frame. For most of a level's, that is while the loading screen
/// still covers it. Materials that are read during play, such as those of foes to come, also get theirs then, because a delay would be worse in the middle of a blow.
/// Any other shader is compiled when it is first drawn. A broken one is reported, and the plain shader takes its place.
/// Code between `#ifdef HAS_Rim` and `#endif` is left out for materials whose `_Rim` is 0 or not set.
/// An `if` would save no time without a graphics card, because both of its branches are computed there.
sealed partial class Shaders(GL gl)
{
    sealed record Variants(int[] Switches)
    {
        public readonly Dictionary<int, ShaderProgram> Programs = new();

        /// Returns a number with one bit for each switch that is on.
        public int VariantOf(Material material)
        {
            int which = 0;
            for (int i = 0; i < Switches.Length; i++)
            {
                var values = material.Values.Has(Switches[i]) ? material.Values : ShaderGlobals.All;
                if (values.GetVector(Switches[i]) != default) which |= 1 << i;
            }
            return which;
        }
    }

    const string VertexShader = """
        #version 330 core
        layout(location = 0) in vec3 corner;
        layout(location = 1) in vec4 cornerNormal;
        layout(location = 2) in vec2 cornerUv;
        layout(location = 3) in vec4 cornerColor;
        uniform mat4 projection, own;
        uniform vec4 tint;
        uniform vec3 eye;
        out vec2 uv;
        out vec4 color;
        out vec3 place, normal;
        void main()
        {
            vec4 seen = own * vec4(corner, 1);
            gl_Position = projection * seen;
            place = seen.xyz + eye;
            normal = mat3(own) * cornerNormal.xyz;
            uv = cornerUv;
            color = cornerColor * tint;
        }
        """;

    // Every shader file can read these: the pixel's place in the texture, the colour to tint it with (multiplied by alpha), and its place in the world.
    const string FragmentHeader = """
        #version 330 core
        in vec2 uv;
        in vec4 color;
        in vec3 place, normal;
        out vec4 result;
        uniform vec4 _Time;         // the game's seconds, real seconds
        uniform vec4 _Pixels;       // the target's width and height, and one over them
        #line 1

        """;

    readonly Dictionary<Shader, Variants> all = new();
    readonly Queue<Material> waiting = new();

    [GeneratedRegex(@"\bHAS(_\w+)")]
    private static partial Regex SwitchPattern();

    public int CompiledCount { get; private set; }

    public void Prepare(Material material) => waiting.Enqueue(material);

    /// Compiles the shader of the next waiting material whose shader is new.
    public void CompileNext()
    {
        for (int before = CompiledCount; CompiledCount == before && waiting.TryDequeue(out var material);) Get(material);
    }

    public void ForgetLast()
    {
        foreach (var variants in all.Values)
            foreach (var program in variants.Programs.Values) program.ForgetLast();
    }

    public ShaderProgram Get(Material material)
    {
        var shader = material.Shader;
        if (!all.TryGetValue(shader, out var variants))
            all.Add(shader, variants = new([.. SwitchPattern().Matches(shader.Text).Select(each => Shader.PropertyId(each.Groups[1].Value)).Distinct()]));
        int which = variants.VariantOf(material);
        return variants.Programs.TryGetValue(which, out var program) ? program : variants.Programs[which] = Make(shader, variants, which);
    }

    ShaderProgram Make(Shader shader, Variants variants, int which)
    {
        CompiledCount++;
        try { return Build(shader, [.. variants.Switches.Where((_, place) => (which >> place & 1) > 0)]); }
        catch (InvalidDataException error) when (shader.Name != "Sprite")
        {
            Log.Error(error.Message);
            return Get(Material.Default);
        }
    }

    ShaderProgram Build(Shader shader, int[] on)
    {
        uint id = gl.CreateProgram();
        string heads = string.Concat(on.Select(each => $"#define HAS{Shader.NameOf(each)}\n"));
        uint corners = Compile(ShaderType.VertexShader, VertexShader, shader.Name), pixels = Compile(ShaderType.FragmentShader, FragmentHeader.Replace("#line 1", heads + "#line 1") + shader.Text, shader.Name);
        gl.AttachShader(id, corners);
        gl.AttachShader(id, pixels);
        gl.LinkProgram(id);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidDataException($"The shader {shader.Name} can't be linked: {gl.GetProgramInfoLog(id)}");
        gl.DeleteShader(corners);
        gl.DeleteShader(pixels);
        return new ShaderProgram(gl, id, shader.Text);
    }

    uint Compile(ShaderType type, string text, string name)
    {
        uint id = gl.CreateShader(type);
        gl.ShaderSource(id, text);
        gl.CompileShader(id);
        if (gl.GetShader(id, ShaderParameterName.CompileStatus) == 0) throw new InvalidDataException($"The shader {name} can't be compiled: {gl.GetShaderInfoLog(id)}");
        return id;
    }
}
