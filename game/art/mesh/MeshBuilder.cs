namespace Tavik.Visual;

/// The mesh component from before `MeshBuilderV3`.
// later: all that it builds.
public partial class MeshBuilder : Behaviour, IColor
{
    public Color color = Color.White;

    /// Setting it shows with the next build.
    public virtual Color myColor { get => color; set => color = value; }

    public void CompleteBuildMesh() { }
}
