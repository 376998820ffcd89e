namespace Tavik.Visual;

/// A textured band along an open line.
// later: the band.
public partial class MeshCreator_SnakeFreize : MeshCreator
{
    public override MeshBuilderV3.MyMesh BuildMesh(MeshBuilderGenericParameters meshBuilderGenericParameters, bool isBuild) => null;
}
