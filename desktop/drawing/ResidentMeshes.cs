using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// The large meshes that have stopped changing, each in memory of its own on the graphics card.
sealed class ResidentMeshes(GL gl)
{
    const int CalmFrames = 30;              // how long a mesh must stay as it is

    sealed class Watched
    {
        public int Version, Since;
        public ResidentMesh? Resident;
    }

    readonly ConditionalWeakTable<Mesh, Watched> watched = new();
    readonly List<(WeakReference<Mesh> mesh, ResidentMesh resident)> made = new();
    int swept;

    /// Null for a mesh that still changes.
    public ResidentMesh? Get(Mesh mesh)
    {
        var state = watched.GetOrCreateValue(mesh);
        if (state.Version != mesh.Version || state.Since == 0)
        {
            Release(state);
            (state.Version, state.Since) = (mesh.Version, Clock.Frame);
        }
        if (state.Resident is null && Clock.Frame - state.Since >= CalmFrames)
        {
            state.Resident = new ResidentMesh(gl, mesh);
            made.Add((new(mesh), state.Resident));
        }
        return state.Resident;
    }

    void Release(Watched state)
    {
        if (state.Resident is not { } resident) return;
        resident.Free();
        made.RemoveAll(each => each.resident == resident);
        state.Resident = null;
    }

    public void Free(Mesh mesh)
    {
        if (watched.TryGetValue(mesh, out var state)) Release(state);
    }

    /// Memory of meshes that nobody holds any more goes, one a frame.
    public void Sweep()
    {
        if (made.Count == 0) return;
        swept = (swept + 1) % made.Count;
        if (made[swept].mesh.TryGetTarget(out _)) return;
        made[swept].resident.Free();
        made.RemoveAt(swept);
    }
}
