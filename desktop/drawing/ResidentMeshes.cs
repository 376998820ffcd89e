using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// The large meshes that have stopped changing, each in memory of its own on the graphics card.
sealed class ResidentMeshes(GL gl)
{
    const int CalmFrames = 30;              // frames that a changed mesh must stay the same before it gets memory of its own

    sealed class Watched(ResidentMeshes by)
    {
        public readonly ResidentMeshes By = by;
        public int Version, Since;
        public ResidentMesh? Resident;
    }

    /// Returns null for a mesh that still changes.
    public ResidentMesh? Get(Mesh mesh)
    {
        if (mesh.Kept is not Watched state || state.By != this) mesh.Kept = state = new(this) { Version = mesh.Version, Since = Clock.Frame - CalmFrames };
        if (state.Version != mesh.Version)
        {
            Free(mesh);
            (state.Version, state.Since) = (mesh.Version, Clock.Frame);
        }
        if (state.Resident is null && Clock.Frame - state.Since >= CalmFrames) state.Resident = new ResidentMesh(gl, mesh);
        return state.Resident;
    }

    public void Free(Mesh mesh)
    {
        if (mesh.Kept is not Watched { Resident: { } resident } state || state.By != this) return;
        resident.Free();
        state.Resident = null;
    }
}
