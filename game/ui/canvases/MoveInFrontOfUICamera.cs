/// Keeps a part of the HUD over something in the level.
public class MoveInFrontOfUICamera : Behaviour
{
    public Transform worldPosition, toMove;
    public bool moveZ;

    public override void OnLateFrame()
    {
        if (toMove == null || worldPosition == null || PlayerUI.Current == null || !PlayerCamera.singleton.Is(out var rig) || rig.cameraCompPlayground == null) return;
        var point = ViewToHud(rig.cameraCompPlayground.WorldToView(worldPosition.Position));
        toMove.Position = moveZ ? point : point with { Z = toMove.Position.Z };
    }

    /// The place on the HUD that covers this point of the level. The point's Z stays.
    public static Vector3 GetUIPos(Vector3 worldPos)
    {
        if (PlayerUI.Current == null || !PlayerCamera.singleton.Is(out var rig) || rig.cameraComp == null) return worldPos;
        return ViewToHud(rig.cameraComp.WorldToView(worldPos)) with { Z = worldPos.Z };
    }

    // A HUD without a camera of its own lies over the screen, and is measured in pixels.
    static Vector3 ViewToHud(Vector3 view) =>
        PlayerUI.Current.uiCamera.Is(out var camera) ? camera.ViewToWorld(view) : (view.Flat() * Screen.Size).WithZ(0);
}
