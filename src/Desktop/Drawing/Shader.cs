using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>A pair of GLSL programs and their named settings.</summary>
public sealed unsafe class Shader
{
    /// <summary>Matrices of the standard library put depth into 0 to 1, OpenGL wants -1 to 1.</summary>
    public static readonly Matrix4x4 DepthForGl = new(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    private readonly GL _gl;
    private readonly uint _program;
    private readonly Dictionary<string, int> _places = [];

    public Shader(GL gl, string vertex, string fragment, string defines = "")
    {
        _gl = gl;
        _program = gl.CreateProgram();
        foreach (var (type, code) in new[] { (ShaderType.VertexShader, vertex), (ShaderType.FragmentShader, fragment) })
        {
            uint part = gl.CreateShader(type);
            gl.ShaderSource(part, "#version 330 core\n" + defines + "\n" + code);
            gl.CompileShader(part);
            if (gl.GetShader(part, ShaderParameterName.CompileStatus) == 0) throw new InvalidOperationException(type + ": " + gl.GetShaderInfoLog(part));
            gl.AttachShader(_program, part);
            gl.DeleteShader(part); // lives on until the program goes
        }
        gl.LinkProgram(_program);
        if (gl.GetProgram(_program, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidOperationException(gl.GetProgramInfoLog(_program));
    }

    public void Dispose() => _gl.DeleteProgram(_program);

    public Shader Use()
    {
        _gl.UseProgram(_program);
        return this;
    }

    public Shader Set(string name, float v) { _gl.Uniform1(Place(name), v); return this; }
    public Shader Set(string name, int v) { _gl.Uniform1(Place(name), v); return this; }
    public Shader Set(string name, Vector2 v) { _gl.Uniform2(Place(name), v); return this; }
    public Shader Set(string name, Vector3 v) { _gl.Uniform3(Place(name), v); return this; }
    public Shader Set(string name, Matrix4x4 v) { _gl.UniformMatrix4(Place(name), 1, false, (float*)&v); return this; }

    private int Place(string name) => _places.TryGetValue(name, out int at) ? at : _places[name] = _gl.GetUniformLocation(_program, name);
}
