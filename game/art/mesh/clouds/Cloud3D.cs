namespace Tavik.Visual;

/// A cloud of small pictures that face the camera.
// later: its figures, and how it draws them.
public partial class Cloud3D : Behaviour { }
