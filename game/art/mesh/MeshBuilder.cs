namespace Tavik.Visual;

/// The mesh component from before `MeshBuilderV3`.
// later: all that it builds.
public partial class MeshBuilder : Behaviour { }
