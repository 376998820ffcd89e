using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// Compiled shaders, made when first drawn with. A broken one is reported, and the plain one takes its place.
sealed class Shaders(GL gl)
{
    const string Corners = """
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

    // What every shader file can read: its place in the texture, the colour multiplied by alpha, the place in the world.
    const string Pixels = """
        #version 330 core
        in vec2 uv;
        in vec4 color;
        in vec3 place, normal;
        out vec4 result;
        uniform vec4 _Time;         // the game's seconds, real seconds
        uniform vec4 _Pixels;       // the target's width and height, and one over them
        #line 1

        """;

    readonly Dictionary<Shader, ShaderProgram> programs = new();

    public ShaderProgram Get(Shader shader)
    {
        if (programs.TryGetValue(shader, out var program)) return program;
        try { program = Build(shader); }
        catch (InvalidDataException error) when (shader.Name != "Sprite")
        {
            Log.Error(error.Message);
            program = Get(Shader.Find("Sprite")!);
        }
        return programs[shader] = program;
    }

    ShaderProgram Build(Shader shader)
    {
        uint id = gl.CreateProgram();
        uint corners = Compile(ShaderType.VertexShader, Corners, shader.Name), pixels = Compile(ShaderType.FragmentShader, Pixels + shader.Text, shader.Name);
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
