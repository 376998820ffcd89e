namespace Tavik.Visual;

/// A group of decorations whose meshes a building tool has put together into a few.
public class CombineMeshBuilder : Behaviour
{
    const string CombinedPrefix = "Combined_";

    /// How the original meshes were hidden after they were combined.
    public enum eHideMode { Build = 0, DestroyGO = 1, DestroyRenderer = 2 }

    public eHideMode hideMode = eHideMode.DestroyGO;
    public float OrderingOffset;                // a setting of the building tool; the game doesn't use it
    public Vector3 scale = Vector3.One;         // size of the group alone: its children keep theirs
    public bool isDestroyed;                    // if on, `BuildCombine` takes the combined meshes apart, but only in the content builder

    public override void OnStart() => ToggleCombined();

    public void BuildCombine()
    {
        if (isDestroyed) ToggleCombined();
    }

    void ToggleCombined()
    {
        Transform.SetLocalscaleWithoutAffectingChildrens(scale);
        if (isDestroyed && !App.IsPlaying) TakeApart();
        isDestroyed = !isDestroyed;
    }

    void TakeApart()
    {
        if (Get<MeshRenderer>().Is(out var own))
        {
            DestroyNow(own.SharedMesh);
            DestroyNow(own);
        }
        foreach (var each in Object.GetAllBelow<MeshRenderer>(true))
        {
            if (each == null || each.Name.Length <= CombinedPrefix.Length || !each.Name.StartsWith(CombinedPrefix)) continue;
            DestroyNow(each.SharedMesh);
            DestroyNow(each.Object);
        }
        foreach (var source in Object.GetAllBelow<MeshRenderer>(true))
        {
            if (hideMode == eHideMode.DestroyGO) source.Object.Active = true;
            else if (hideMode == eHideMode.DestroyRenderer) source.Enabled = true;
        }
    }
}
