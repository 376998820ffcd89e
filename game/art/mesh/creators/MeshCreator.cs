namespace Tavik.Visual;

/// Draws the mesh that the `MeshBuilderV3` on the same object shows.
public abstract class MeshCreator : Behaviour
{
    /// Returns null when there is nothing to draw. `isBuild` is set when a tool builds many meshes at once.
    public abstract MeshBuilderV3.MyMesh BuildMesh(MeshBuilderGenericParameters meshBuilderGenericParameters, bool isBuild);
}

/// Something that shows a sprite, which may be changed.
public interface ISprite
{
    Sprite Sprite { get; set; }
}
