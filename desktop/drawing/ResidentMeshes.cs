using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// The large meshes that have stopped changing, each in memory of its own on the graphics card.
sealed class ResidentMeshes(GL gl)
{
    const int CalmFrames = 30;              // frames that a changed mesh must stay the same before it gets memory of its own

    sealed class WatchedMesh(ResidentMeshes by)
    {
        public readonly ResidentMeshes Owner = by;
        public int Version, ChangedInFrame;
        public ResidentMesh? Resident;
    }

    /// Returns null for a mesh that still changes.
    public ResidentMesh? Get(Mesh mesh)
    {
        if (mesh.PainterData is not WatchedMesh state || state.Owner != this) mesh.PainterData = state = new(this) { Version = mesh.Version, ChangedInFrame = Clock.Frame - CalmFrames };
        if (state.Version != mesh.Version)
        {
            Free(mesh);
            (state.Version, state.ChangedInFrame) = (mesh.Version, Clock.Frame);
        }
        if (state.Resident is null && Clock.Frame - state.ChangedInFrame >= CalmFrames) state.Resident = new ResidentMesh(gl, mesh);
        return state.Resident;
    }

    public void Free(Mesh mesh)
    {
        if (mesh.PainterData is not WatchedMesh { Resident: { } resident } state || state.Owner != this) return;
        resident.Free();
        state.Resident = null;
    }
}
